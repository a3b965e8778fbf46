/*
 * Shows a sheet that lists what a featured ad brings and lets the seller call to arrange the
 * inspection. Its owner opens it through the ref, and the button closes it through the same one.
 * The fee line depends on the ad having an admin fee.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useLateTexts } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { beforeVat, formatPrice, translateWithAmounts } from '@/helpers/amounts';
import { openCallDialog } from '@/helpers/device-actions';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { SellerSheet } from '../parts/seller-sheet';
import { logInspectionCall } from './events';

type Props = { ref: RefObject<BottomSheetHandle | null>; ad: Partial<SellerPortalData> };

const { typography } = AppTheme;

/** In place of the featured-ad page, for an ad that we have to inspect first. */
export function FeaturedAdCreationSheet({ ref, ad }: Props) {
  useLateTexts();
  // The tap is logged first, and the sheet is closed before the call dialog comes up, so it is not
  // left open behind the dialog.
  function scheduleInspection() {
    logInspectionCall(ad);
    ref.current?.closeBottomSheet();
    openCallDialog(ad.inspectionPhoneNumber);
  }

  // The bullets' translation keys are built from the numbers, from featured_ad_inspected_bullet1
  // to featured_ad_inspected_bullet4, so a search for a full key won't lead here. The double
  // negation before the fee matters for a fee of 0: the bare number would be rendered outside a
  // Text, which React Native does not allow.
  return (
    <SellerSheet ref={ref} enableHeader closeOnDragDown height={350} headerText="featured_ad">
      <View style={styles.lines}>
        <Text isDynamic style={[styles.text, faces.bold]}>
          featured_ad_inspected_headline
        </Text>
        {[1, 2, 3, 4].map((line) => (
          <View key={line} style={styles.line}>
            <Icon avoidTransform source={AppIcons.FEATURED_AD_CHECK_MARK} size={20} />
            <Text isDynamic style={styles.text}>{`featured_ad_inspected_bullet${line}`}</Text>
          </View>
        ))}
        {!!ad.adminFee && (
          <Text style={[styles.text, styles.fee, faces.medium]}>
            {translateWithAmounts(
              'featured_ad_inspected_bottom_subtitle',
              { admin_fee: ad.adminFee },
              (fee) => beforeVat(formatPrice(fee)),
            )}
          </Text>
        )}
      </View>
      <QZButton isDynamic title="schedule_inspection" containerStyle={{}} onPress={scheduleInspection} />
    </SellerSheet>
  );
}

/**
 * Shrinking lets a long bullet wrap beside its check mark instead of running out of the row.
 */
const styles = StyleSheet.create({
  text: { flexShrink: 1, fontSize: typography.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  lines: { gap: 12 },
  fee: { marginTop: 4 },
});
