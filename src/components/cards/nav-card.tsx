/*
 * Shows a pressable row with an optional icon, a heading, an optional sub text and a chevron, in
 * one of three layouts. NavCard picks the layout from `source` and hands over all the props, and
 * each layout reads those it has a use for. Heading, Chevron and `subTextSize` hold what the
 * layouts share. The order inside each style array decides whether the caller or the layout wins,
 * and it differs between them.
 */
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { PressArea } from '../buttons/press-area';
import { GlobalStyles } from '../layout/global-styles';
import type { ImageSource } from '../pictures/custom-image';
import { Icon } from '../pictures/icon';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';

export type NavCardProps = {
  /** "DetailScreen" and "SellerAdList" have layouts of their own. */
  source?: string;
  icon?: ImageSource;
  heading?: string;
  subText?: string;
  /**
   * Makes the heading a translation key, and the sub text too, except in ActionRow, where
   * `reserveCar` alone decides that.
   */
  isDynamic?: boolean;
  /**
   * Without it the row is a plain view, yet the chevron is still drawn unless `hideArrow` is set.
   */
  onPress?: () => void;
  hideArrow?: boolean;
  /** Makes the sub text the larger of the two lines. */
  isSellerPortal?: boolean;
  /** "DetailScreen" only, like the next two. */
  bottomText?: string;
  enableTintColor?: boolean;
  /** The sub text is an amount, not a translation key. */
  reserveCar?: boolean;
  /** "SellerAdList" only: the space under the heading. */
  bottomMargin?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  subTextStyle?: StyleProp<TextStyle>;
  /**
   * Styles the box around the sub text. BorderedCard has no such box and does not read it.
   */
  subTextContainer?: StyleProp<ViewStyle>;
  leftIconStyle?: StyleProp<ImageStyle>;
  rightIconStyle?: StyleProp<ImageStyle>;
};

const { colors, styleConstants, typography } = AppTheme;

/**
 * The match is exact, and every other value, or none, gives the plain card.
 */
export function NavCard(props: NavCardProps) {
  if (props.source === 'DetailScreen') return <ActionRow {...props} />;
  if (props.source === 'SellerAdList') return <BorderedCard {...props} />;
  return <PlainCard {...props} />;
}

/**
 * The bottom text lies outside the row, below it. Its start margin of 32 is the icon's 24 plus the
 * 8 beside it, which lines it up with the heading when there is an icon.
 */
function ActionRow(props: NavCardProps) {
  // The tint is on unless switched off, and comes after `leftIconStyle`, so an icon keeps its own
  // colours only with `enableTintColor={false}`.
  const { icon, subText, bottomText, enableTintColor = true } = props;
  return (
    <PressArea onPress={props.onPress} style={[styles.action, props.containerStyle]}>
      <View style={styles.row}>
        {!!icon && (
          <Icon
            avoidTransform
            source={icon}
            size={24}
            style={[styles.actionIcon, props.leftIconStyle, enableTintColor && { tintColor: colors.black }]}
          />
        )}
        <View style={[styles.texts, props.textContainerStyle]}>
          <Heading {...props} />
        </View>
        {!!subText && (
          <View style={[styles.aside, props.subTextContainer]}>
            <Text isDynamic={!props.reserveCar} style={[styles.subText, faces.medium]}>
              {subText}
            </Text>
          </View>
        )}
        {!props.hideArrow && <Chevron style={props.rightIconStyle} />}
      </View>
      {!!bottomText && <Text style={styles.bottomText}>{bottomText}</Text>}
    </PressArea>
  );
}

/**
 * The space under the heading travels inside `headingStyle`, ahead of the caller's, so a
 * `marginBottom` given there beats `bottomMargin`. The spread of the props must come first, or it
 * would put the caller's bare `headingStyle` back. The height is fixed at 65, whatever the texts
 * need.
 */
function BorderedCard(props: NavCardProps) {
  const { icon, subText, bottomMargin = 5 } = props;
  return (
    <PressArea
      onPress={props.onPress}
      style={[GlobalStyles.newCardShadow, styles.row, styles.bordered, props.containerStyle]}
    >
      {!!icon && (
        <Icon avoidTransform source={icon} size={24} style={[styles.borderedIcon, props.leftIconStyle]} />
      )}
      <View style={[styles.texts, props.textContainerStyle]}>
        <Heading {...props} headingStyle={[{ marginBottom: bottomMargin }, props.headingStyle]} />
        {!!subText && (
          <Text isDynamic={props.isDynamic} style={[styles.subText, subTextSize(props), props.subTextStyle]}>
            {subText}
          </Text>
        )}
      </View>
      {!props.hideArrow && (
        <Icon
          source={AppIcons.CHEVRON_RIGHT}
          size={12}
          style={[styles.borderedChevron, props.rightIconStyle]}
        />
      )}
    </PressArea>
  );
}

/**
 * Here the sub text's size comes after `subTextStyle` and wins over a `fontSize` in it. In
 * BorderedCard the order is the reverse, and the caller's size wins.
 */
function PlainCard(props: NavCardProps) {
  const { icon, subText } = props;
  return (
    <PressArea
      onPress={props.onPress}
      style={[GlobalStyles.card, styles.row, styles.plain, props.containerStyle]}
    >
      {!!icon && (
        <Icon avoidTransform source={icon} size={20} style={[styles.plainIcon, props.leftIconStyle]} />
      )}
      <View style={[styles.texts, props.textContainerStyle]}>
        <Heading {...props} />
        {!!subText && (
          <View style={[styles.row, styles.plainSubText, props.subTextContainer]}>
            <Text
              isDynamic={props.isDynamic}
              style={[styles.subText, props.subTextStyle, subTextSize(props)]}
            >
              {subText}
            </Text>
          </View>
        )}
      </View>
      {!props.hideArrow && <Chevron />}
    </PressArea>
  );
}

/**
 * Layouts spread all their props into it, and it picks out the four it needs. With
 * `isSellerPortal` the heading takes `sm` and the sub text `md`; otherwise it is the other way
 * round.
 */
function Heading({ heading, isDynamic, isSellerPortal, headingStyle }: NavCardProps) {
  const fontSize = isSellerPortal ? typography.sm : typography.md;
  return (
    <Text isDynamic={isDynamic} style={[faces.medium, { fontSize }, headingStyle]}>
      {heading}
    </Text>
  );
}

/**
 * The caller's style follows the gray tint, so it can recolour the arrow.
 */
function Chevron({ style }: { style?: StyleProp<ImageStyle> }) {
  return <Icon source={AppIcons.CHEVRON_RIGHT} size={18} style={[{ tintColor: colors.gray_500 }, style]} />;
}

/**
 * The counterpart of the size in Heading: change the two together, or both lines may end up the
 * same size.
 */
const subTextSize = ({ isSellerPortal }: NavCardProps) => ({
  fontSize: isSellerPortal ? typography.md : typography.sm,
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  subText: { flexShrink: 1, color: colors.gray_700 },

  action: { paddingVertical: 14 },
  actionIcon: { marginEnd: 8 },
  aside: { alignSelf: 'stretch', justifyContent: 'center', marginHorizontal: 8 },
  bottomText: { marginStart: 32, color: colors.gray_700 },

  bordered: {
    height: 65,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_200,
  },
  borderedIcon: { marginEnd: 16 },
  borderedChevron: { marginStart: 16 },

  plain: { paddingHorizontal: styleConstants.universal_padding, paddingVertical: 12 },
  plainIcon: { marginEnd: 12 },
  plainSubText: { marginVertical: 3 },
});
