/*
 * Draws the form that marks an ad as an urgent sale for a number of days. The days are one piece
 * of state, read by the field, its check, the preview, the confirmation sheet and the request. The
 * button opens the confirmation if the days are valid, confirming sends the request, and its
 * success opens the second sheet. No price is changed here, so this form uses useBusy directly and
 * has no price step.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { InputFieldWithLabel } from '@/components/inputs/input-field-with-label';
import { Icon } from '@/components/pictures/icon';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { StaticTexts } from '@/constants/static-texts';
import { BadgeType, URGENT_SALE_DAYS } from '@/helpers/market/seller-badges';
import { getRecommendedReducedPriceForBadges } from '@/helpers/market/seller-pricing';
import { digitsOf } from '@/helpers/numbers';
import type { Numeric } from '@/network/wire';
import { activateBadge } from '@/store/seller-actions/badges';
import { usePublishedAd } from '@/store/use-published-ad';
import { useBusy } from '../../parts/use-busy';
import { FormColumn } from '../../price-forms/published-ad-screen';
import { AdPreview } from '../ad-preview';
import { InfoPoint } from '../info-point';
import { getDaysError } from '../rules';
import { badgeStyles } from '../styles';
import { UrgentSaleConfirmationSheet, UrgentSaleSuccessSheet } from './urgent-sale-sheets';

export function UrgentSaleSection() {
  const translate = useTranslate();
  const { ad, authToken, reload } = usePublishedAd();
  const confirmation = useRef<BottomSheetHandle>(null);
  const success = useRef<BottomSheetHandle>(null);
  // The success sheet opens from onDone, and the message that the work returns is not used by this
  // callback.
  const { isBusy, whileBusy } = useBusy('urgent sale', {
    onDone: () => success.current?.openBottomSheet(),
  });
  // Numeric and not number, because a cleared field has to stay empty: as a 0 it would be reported
  // as too few days.
  const [urgentSaleDays, setUrgentSaleDays] = useState<Numeric>(URGENT_SALE_DAYS.usual);
  // The check runs on every render, but its message waits until the field has been left or the
  // button pressed.
  const [isTouched, setTouched] = useState(false);
  // An empty field gives empty_days_error, 2 gives days_cannot_less_3, 3 to 10 give nothing, and
  // 11 gives days_cannot_greater_10.
  const error = getDaysError(urgentSaleDays);

  // Marking the field as touched comes before the check, so that a refused press shows its reason.
  function onUrgentSaleDaysUpdate() {
    setTouched(true);
    if (error) return;
    // The keyboard goes first, as it would otherwise share the screen with the sheet.
    Keyboard.dismiss();
    confirmation.current?.openBottomSheet();
  }

  // Reached through the confirmation sheet alone, which opens after the days have passed the
  // check.
  const onActivateBadgePressed = () =>
    whileBusy(async () => {
      // If this call rejects, neither the reload nor the message is reached.
      await activateBadge(authToken, ad.carId, BadgeType.urgentSale, urgentSaleDays);
      // Not awaited, so the success sheet does not have to wait for fresh data.
      void reload();
      return translate('badge_applied_success');
    });

  // Input is reduced to its digits before it is stored. Two characters still allow values such as
  // 99, so the length limit does not replace the range check. Both sheets stay mounted beside the
  // form, since they are opened through their refs. The advised price is worked out from the
  // dealer's offer and the current price of the ad, and follows a reload.
  return (
    <>
      <FormColumn>
        <View style={badgeStyles.points}>
          <InfoPoint>{translate(StaticTexts.URGENT_SALE_BADGE_INF0_POINTS[0])}</InfoPoint>
          <InfoPoint>
            {`${translate('full_ad_automatically')} `}
            <Text style={[badgeStyles.sentence, badgeStyles.warning]}>{translate('removed')}</Text>
            {` ${translate('once_days_end')}`}
          </InfoPoint>
        </View>
        <View style={[badgeStyles.card, styles.form]}>
          <Text style={[badgeStyles.sentence, faces.medium]}>{translate('days_left')}</Text>
          <InputFieldWithLabel
            placeholder={translate('enter_days')}
            keyboardType="number-pad"
            maxLength={2}
            height={48}
            value={String(urgentSaleDays)}
            leftIcon={<Icon source={AppIcons.IC_CALENDER_OUTLINE_NEW} size={20} />}
            rightIcon={<Text style={styles.unit}>{translate('days')}</Text>}
            errorMessage={isTouched ? translate(error) : undefined}
            containerStyle={styles.field}
            onChangeText={(text) => setUrgentSaleDays(digitsOf(text))}
            onBlur={() => setTouched(true)}
          />
          <QZButton
            title={translate('enable_badge')}
            containerStyle={badgeStyles.button}
            onPress={onUrgentSaleDaysUpdate}
          />
        </View>
        <AdPreview hasCaption badgeType={BadgeType.urgentSale} days={urgentSaleDays} />
      </FormColumn>
      <AbsoluteSpinner isVisible={isBusy} />
      <UrgentSaleConfirmationSheet
        ref={confirmation}
        days={urgentSaleDays}
        onConfirm={onActivateBadgePressed}
      />
      <UrgentSaleSuccessSheet
        ref={success}
        recommendedPrice={getRecommendedReducedPriceForBadges(Number(ad.dealerOffer), Number(ad.price))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: 14 },
  field: { marginBottom: 0 },
  unit: { color: AppTheme.colors.gray_700 },
});
