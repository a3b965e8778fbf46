/*
 * Wraps a bottom sheet with one text about home delivery in a check of the region. The sheet has
 * no open or closed prop here: the owner drives it through the ref, which goes straight to the
 * sheet.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { RegionBasedAccess } from '@/components/layout/region-based-access';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { Text } from '@/components/texts/text';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';

const { styleConstants, typography } = AppTheme;

export function HomeDeliverySheet({ ref }: { ref: Ref<BottomSheetHandle> }) {
  // The ref is filled by the sheet and not by the wrapper, so while the wrapper draws no children
  // there is no handle, and a caller has to allow for null.
  return (
    <RegionBasedAccess slug={AppConstants.HOME_DELIVERY_ENABLED}>
      <BottomSheet ref={ref} canGrow height={190} enableHeader headerText="home_delivery_text_5">
        <Text isDynamic style={styles.text}>
          home_delivery_text_4
        </Text>
      </BottomSheet>
    </RegionBasedAccess>
  );
}

const styles = StyleSheet.create({
  text: {
    alignSelf: 'stretch',
    marginBottom: 'auto',
    paddingHorizontal: styleConstants.universal_padding,
    paddingTop: 6,
    paddingBottom: 24,
    fontSize: typography.md,
    lineHeight: 22,
  },
});
