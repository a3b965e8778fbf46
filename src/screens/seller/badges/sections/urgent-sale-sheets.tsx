/*
 * The two sheets around an urgent sale: one asks before the badge is activated, the other confirms
 * it and suggests a lower price. The section opens them through the refs it passes in. Their
 * buttons go through choose from useSheetChoice, which ties an action to the answer, so the sheets
 * themselves hold no state. Both share the heading and the line that offers a call.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { FirebaseManager } from '@/config/firebase-manager';
import type { TranslationKey } from '@/config/texts/translation-key';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';
import { translateWithAmounts } from '@/helpers/amounts';
import { onCallBtnTapped } from '@/helpers/device-actions';
import { leftToRight } from '@/helpers/phone';
import { fillTokens } from '@/helpers/text';
import type { Numeric } from '@/network/wire';
import { ChoiceButtons } from '../../parts/choice-buttons';
import { SellerSheet } from '../../parts/seller-sheet';
import { useSheetChoice } from '../../parts/use-sheet-choice';
import { badgeStyles } from '../styles';

/**
 * The ref is an ordinary prop here and is handed on to useSheetChoice, which supplies the props
 * for the sheet.
 */
type SheetProps = { ref: Ref<BottomSheetHandle> };

const HEIGHT = 320;

/**
 * The sheet does not check the days again. It expects a value that the form has accepted.
 */
export function UrgentSaleConfirmationSheet({
  ref,
  days,
  onConfirm,
}: SheetProps & { days: Numeric; onConfirm: () => void }) {
  const translate = useTranslate();
  const { sheet, choose } = useSheetChoice(ref);

  // Confirming passes the section's callback to choose, while declining calls it without one: that
  // answer has no action to run. The days replace the xxx token, so the translated text must keep
  // it.
  return (
    <SellerSheet {...sheet} height={HEIGHT} headerText="urgent_sale_confirmation" isDynamic>
      <Heading icon={AppIcons.STEPS_WARNING_ICON} text="urgent_sale_confirmation" />
      <Text style={badgeStyles.sentence}>
        {`${translate('full_automatically')} `}
        <Text style={[badgeStyles.sentence, badgeStyles.warning, faces.bold]}>{translate('removed')}</Text>
        {` ${fillTokens(translate('after_dash_days'), { xxx: days })}`}
      </Text>
      <ChoiceButtons
        isSecondMuted
        first={{ title: translate('confirm_active_badge'), onPress: choose(onConfirm) }}
        second={{ title: translate('don_not_active_badge'), onPress: choose() }}
      />
      <CallLine onPress={choose(onCallBtnTapped)} />
    </SellerSheet>
  );
}

/**
 * Unlike the confirmation, this sheet is marked as needing an answer, and both of its answers lead
 * away from the badge form.
 */
export function UrgentSaleSuccessSheet({ ref, recommendedPrice }: SheetProps & { recommendedPrice: number }) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const { sheet, choose } = useSheetChoice(ref);
  // Rounded to whole units, so 61,999.6 is advised as 62,000.
  const advice = translateWithAmounts('reduce_price', { xxx: Math.round(recommendedPrice) });
  // Replaces the badge screen instead of pushing on top of it, so Back from the pricing screen
  // does not return to a form whose badge is already active.
  const onGotoPricePressed = () =>
    navigation.dispatch(StackActions.replace(appScreens.pricing_component_screen));

  // Refusing the advice leaves the screen with goBack. The call line is not wrapped in choose
  // here, as it is in the confirmation: a call does not count as the answer, and the seller can
  // still pick one afterwards.
  return (
    <SellerSheet {...sheet} needsAnswer height={HEIGHT} headerText="urgent_sale_enabled" isDynamic>
      <Heading icon={AppIcons.STEPS_TICK_ICON} text="urgent_sale_enabled" />
      <Text style={badgeStyles.sentence}>
        {`${translate('recommend_you')} `}
        <Text style={[badgeStyles.sentence, faces.bold]}>{advice}</Text>
        {translate('less_time')}
      </Text>
      <ChoiceButtons
        isSecondMuted
        first={{ title: translate('go_ad_pricing'), onPress: choose(onGotoPricePressed) }}
        second={{ title: translate('do_not_change_price'), onPress: choose(navigation.goBack) }}
      />
      <CallLine onPress={onCallBtnTapped} />
    </SellerSheet>
  );
}

/**
 * The text is a key, passed to Text as it is with isDynamic, not translated here.
 */
function Heading({ icon, text }: { icon: ImageAsset; text: TranslationKey }) {
  return (
    <View style={styles.heading}>
      <Icon avoidTransform source={icon} size={26} />
      <Text isDynamic role="heading" style={[styles.title, faces.bold]}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The caller decides what a press does, which lets one sheet treat it as a choice and the other
 * not.
 */
function CallLine({ onPress }: { onPress: () => void }) {
  const translate = useTranslate();
  // May be absent. The line then shows its label without a number.
  const number = FirebaseManager.sharedInstance.getRovendixSellContactNumber();

  return (
    <View style={styles.callLine}>
      <Text>{translate('not_sure')}</Text>
      <PressArea hitSlop={12} onPress={onPress}>
        <Text style={styles.link}>{`${translate('Call_at_no')} ${leftToRight(number ?? '')}`}</Text>
      </PressArea>
    </View>
  );
}

/**
 * These constants stand below the components that use them, which works because components run
 * after the module has loaded. The theme's values must still come before the styles, which read
 * them at once.
 */
const { colors, typography } = AppTheme;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 16 },
  title: { flexShrink: 1, fontSize: typography.lg },
  callLine: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  link: { color: colors.primary_500, textDecorationLine: 'underline' },
});
