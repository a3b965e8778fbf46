/*
 * Draws the card that invites the viewer to sell a car, in one of two forms. Beside an ordinary
 * car it is a single invitation that can be pressed as a whole; beside a partner's car it holds
 * two, for private sellers and for dealers, with a button each. The top component prepares titles
 * and actions as invitations, and the two forms only lay them out. Both share the same frame and
 * the same call to action row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { VerticalDivider } from '@/components/layout/dividers';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { ImageBackground } from '@/components/pictures/image-background';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { breakLines } from '@/helpers/text';
import { WebLinking } from '@/helpers/web-linking';
import type { KnownCar } from '@/search/car/known-car';
import { isDrevonDealerCar } from '@/search/car/record-rules';
import { useAppSelector } from '@/store/hooks';

/**
 * Titles arrive here already translated, so the cards below print them as they are.
 */
type Invitation = { title: string; ctaTitle: string; ctaAction: () => void };

const { colors, styleConstants, typography } = AppTheme;
/**
 * Shared by the frame and its background picture, whose corners have to follow each other.
 */
const RADIUS = 12;

/** Invites the viewer to sell a car of their own; beside a partner's car, dealers too. */
export function SellCard({ car }: { car: KnownCar }) {
  const translate = useTranslate();
  // Selected from the store rather than read at the press, so the card is drawn again with the new
  // token when it changes.
  const token = useAppSelector((state) => state.authReducer.authUserObject.token);

  // The make follows the language of the app; a car without that name puts nothing in its place.
  const make = (isRTL() ? car.make_ar : car.make) ?? '';
  // The make is put in by a function because a plain replacement string would give signs such as
  // $& a special meaning. Only the first <make> in the text is replaced.
  const toSellers = {
    title: breakLines(translate('sell_my_car').replace('<make>', () => make)),
    ctaTitle: translate('let_rovendix_take_over'),
    ctaAction: () => WebLinking.goToSellerWeb(token),
  };
  if (!isDrevonDealerCar(car)) return <SellInspectionCard {...toSellers} />;

  // The seller's action needs the token and so is wrapped in a function; the dealer form is handed
  // over as it is.
  const toDealers = {
    title: translate('sell_page_6'),
    ctaTitle: translate('get_an_ad_package'),
    ctaAction: WebLinking.goToDealerForm,
  };
  return <SellInspectionCardDrevona primary={toSellers} secondary={toDealers} />;
}

/**
 * The press area around the frame carries the action, so the call to action inside is given none
 * of its own.
 */
function SellInspectionCard({ title, ctaTitle, ctaAction }: Invitation) {
  return (
    <PressArea onPress={ctaAction} style={styles.place}>
      <Frame height={80}>
        <View style={styles.texts}>
          <Text style={[styles.title, faces.bold]}>{title}</Text>
          <CallToAction title={ctaTitle} />
        </View>
        <CustomImage source={AppImages.SELL_CAR_IMAGE} resizeMode="contain" style={styles.picture} />
      </Frame>
    </PressArea>
  );
}

/**
 * With two different actions the card as a whole cannot be pressed. The picture has its own
 * version for right-to-left languages. It comes before the texts and is positioned absolutely, so
 * the texts are drawn over it and keep the full width.
 */
function SellInspectionCardDrevona({ primary, secondary }: Record<'primary' | 'secondary', Invitation>) {
  return (
    <View style={styles.place}>
      <Frame height={150}>
        <CustomImage
          avoidTransform
          source={isRTL() ? AppImages.SELL_CAR_IMAGE_DREVON_AR : AppImages.SELL_CAR_IMAGE_DREVON}
          resizeMode="contain"
          style={styles.liftedPicture}
        />
        <View style={styles.texts}>
          <Text style={[styles.title, faces.bold]}>{primary.title}</Text>
          <CallToAction title={primary.ctaTitle} onPress={primary.ctaAction} />
          <VerticalDivider containerStyle={styles.divider} />
          <Text style={[styles.title, faces.bold]}>{secondary.title}</Text>
          <CallToAction title={secondary.ctaTitle} onPress={secondary.ctaAction}>
            <Icon
              avoidTransform
              source={{ uri: AppImages.ROVENDIX_DREVON_DEALER_LOGO_SMALL }}
              size={72}
              height={20}
            />
          </CallToAction>
        </View>
      </Frame>
    </View>
  );
}

/**
 * The height is a minimum, so a long translation makes the card grow instead of being cut off.
 */
function Frame({ height, children }: { height: number; children: ReactNode }) {
  return (
    <ImageBackground
      source={isRTL() ? AppImages.SELL_INSPECTION_BACKGROUND_RTL : AppImages.SELL_INSPECTION_BACKGROUND}
      imageStyle={styles.background}
      style={[styles.frame, { minHeight: height }]}
    >
      {children}
    </ImageBackground>
  );
}

function CallToAction({
  title,
  onPress,
  children,
}: {
  title: string;
  /**
   * Left out when the surrounding card handles the press.
   */
  onPress?: () => void;
  /**
   * Shown between the title and the arrow, as with the dealer logo.
   */
  children?: ReactNode;
}) {
  // The hit slop widens the touch area by 8 on each side without moving the layout.
  return (
    <PressArea hitSlop={8} onPress={onPress} style={styles.action}>
      <Text style={[styles.actionText, faces.medium]}>{title}</Text>
      {children}
      <Icon source={AppIcons.ARROW_LEFT_BLUE} size={14} tintColor={colors.primary_500} />
    </PressArea>
  );
}

/**
 * The background's radius is smaller by the border's width, so that it fits inside the border. The
 * second card's picture is lifted 20 above the frame. Start and end are used instead of left and
 * right, so the sides swap in right-to-left languages.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: styleConstants.universal_margin, marginTop: 20 },
  frame: {
    flexDirection: 'row',
    borderRadius: RADIUS,
    borderWidth: styleConstants.border_width,
    borderColor: colors.primary_200,
  },
  background: { borderRadius: RADIUS - styleConstants.border_width },
  texts: { flex: 1, justifyContent: 'space-between', paddingStart: 14, paddingEnd: 6, paddingVertical: 13 },
  title: { fontSize: typography.md },
  action: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, maxWidth: '100%' },
  actionText: { flexShrink: 1, color: colors.primary_500 },
  divider: { width: '40%', marginVertical: 4, backgroundColor: colors.primary_200 },
  picture: { width: '36%', marginEnd: 6 },
  liftedPicture: { position: 'absolute', top: -20, end: 0, width: '45%', height: 106 },
});
