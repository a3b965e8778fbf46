/*
 * Draws one ad as a card: a pressable row with photo, name, price, year and mileage, and below it
 * a row of outlined buttons. The name and figures come from a text generator built from `data` on
 * each render. The card holds no state and passes every press to a callback of its parent. The ad
 * type decides whether the remove and share buttons join the edit button, which is drawn for every
 * ad.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import { DotSeprator } from '@/components/layout/separators';
import { CustomImage, type ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { AdDetails } from '@/network/operations/seller-portal-data';
import { sellerPortalTextGenerator } from '@/search/car/text-generators';

/**
 * The remove and share buttons depend on `adType`, not on their callbacks, so a parent that passes
 * "post" should pass both callbacks too.
 */
export type CarInfoProps = {
  /**
   * Goes to the text generator as it is, even when undefined, so the wording for missing fields is
   * decided there.
   */
  data?: Partial<AdDetails>;
  /**
   * A complete address, used unchanged as the `uri`. Undefined or empty shows the placeholder
   * picture.
   */
  bannerImage?: string;
  /** A published ad, "post", can also be removed and shared. */
  adType?: string;
  displayTrim?: boolean;
  /**
   * Covers the upper row only. The buttons stand outside that press area, so pressing one does not
   * open the detail screen as well.
   */
  navigateToDetailScreen?: () => void;
  onEditAdPressed: () => void;
  onShareAdPressed?: () => void;
  onRemoveAdPressed?: () => void;
  /**
   * Comes last in the style list, so it can override the card's own look and shadow.
   */
  style?: StyleProp<ViewStyle>;
};

const { colors, styleConstants, tempConstant, typography } = AppTheme;

/** The seller's own ad, at the top of its portal. */
export function CarInfo({
  data,
  bannerImage,
  adType,
  displayTrim,
  navigateToDetailScreen,
  onEditAdPressed,
  onShareAdPressed,
  onRemoveAdPressed,
  style,
}: CarInfoProps) {
  const texts = sellerPortalTextGenerator(data);
  // An exact match: another type, or none, leaves just the edit button.
  const isPublished = adType === 'post';

  // The flexible blank view between remove and share takes up the free width, so remove stands at
  // the start and share and edit at the end. Without it, `justifyContent` on the row keeps the
  // lone edit button at the end.
  return (
    <View style={[GlobalStyles.newCardShadow, styles.card, style]}>
      <PressArea onPress={navigateToDetailScreen} style={styles.car}>
        <CustomImage
          avoidTransform
          source={bannerImage ? { uri: bannerImage } : AppImages.PLACE_HOLDER_IMAGE}
          style={styles.photo}
        />
        <Text numberOfLines={3} style={[styles.name, faces.bold]}>
          {texts.carName(displayTrim).trim()}
        </Text>
        <View style={styles.figures}>
          <CurrencyText amountToShow={texts.price()} style={[styles.price, faces.bold]} />
          <View style={styles.facts}>
            <Text style={styles.fact}>{texts.year()}</Text>
            <DotSeprator containerStyle={styles.dot} />
            <Text style={styles.fact}>{texts.mileage()}</Text>
          </View>
        </View>
      </PressArea>
      <View style={styles.actions}>
        {isPublished && (
          <>
            <Pill
              label="remove"
              icon={AppIcons.NEW_DELETE_ICON}
              color={tempConstant.red}
              onPress={onRemoveAdPressed}
            />
            <View style={GlobalStyles.flex1} />
            <Pill label="share" icon={AppIcons.IC_SHARE_WHITE} onPress={onShareAdPressed} />
          </>
        )}
        <Pill label="edit_ad" icon={AppIcons.EDIT_AD_ICON} onPress={onEditAdPressed} />
      </View>
    </View>
  );
}

type PillProps = { label: TranslationKey; icon: ImageSource; color?: string; onPress?: () => void };

/**
 * One colour paints border, icon and label, so a caller recolours the whole button with a single
 * value. The button is 32 high and `hitSlop` adds 8 above and 8 below, which makes a touch height
 * of 48. The sides get nothing extra, as neighbouring buttons can stand just 8 apart.
 */
function Pill({ label, icon, color = colors.primary_500, onPress }: PillProps) {
  return (
    <PressArea
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={[styles.pill, { borderColor: color }]}
    >
      <Icon avoidTransform source={icon} size={14} tintColor={color} />
      <Text isDynamic addFontPadding style={[faces.bold, { color }]}>
        {label}
      </Text>
    </PressArea>
  );
}

/**
 * A 40 high photo, 32 high buttons, the gap of 14 and twice the padding of 14 add up to 114 before
 * borders, so `minHeight` settles the height of a card with a short name. A name of three lines
 * takes 60 instead of 40 and makes the card grow.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 120,
    justifyContent: 'space-between',
    gap: 14,
    padding: 14,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_200,
  },
  car: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  photo: { width: 56, height: 40, borderRadius: 10, backgroundColor: colors.gray_200 },
  name: { flex: 1, fontSize: typography.md, lineHeight: 20 },
  figures: { alignItems: 'flex-end', gap: 4 },
  price: { color: colors.primary_500, fontSize: typography.md },
  facts: { flexDirection: 'row', alignItems: 'center' },
  fact: { color: colors.gray_700 },
  dot: { width: 3, height: 3, marginTop: 0, marginHorizontal: 5, backgroundColor: colors.gray_700 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    borderRadius: 16,
    borderWidth: styleConstants.border_width,
  },
});
