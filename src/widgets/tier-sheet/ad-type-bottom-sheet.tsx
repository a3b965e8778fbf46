/*
 * Shows a bottom sheet with an optional dealer text, an optional description and an optional
 * picture. Its height is reckoned from the texts and from the picture size that the parent passes
 * in, so that size should be known before the sheet opens. An effect turns the `visible` prop into
 * calls on the sheet's handle. What scrolls inside is drawn from the same values that the height
 * is reckoned from.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { useHomeBar } from '@/components/sheets/use-home-bar';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { isRTL } from '@/config/language';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { Size } from '@/constants/dimensions';
import { getSheetHeight, isPictureOnly } from './rules';

export type Dealer = {
  /** The dealer's own logo. */
  imageUrl?: string;
  /** 1 adds the partner's logo. */
  drevonDealerCar?: number;
};

type AdTypeBottomSheetProps = Dealer & {
  /**
   * The sheet acts on changes of this value, so the parent has to set it back to false before true
   * can open the sheet again.
   */
  visible: boolean;
  /**
   * Has to be the translation key, not the translated text, because `isPictureOnly` compares it
   * with a key.
   */
  title: string;
  descriptionText?: string;
  isDealer?: boolean;
  /**
   * Null leaves the picture out.
   */
  bottomSheetImageUrl: string | null;
  /**
   * The height counts twice, for the picture itself and for the sheet around it.
   */
  mainImageDimensions: Size;
  onClose?: () => void;
};

export function AdTypeBottomSheet({
  visible,
  title,
  descriptionText,
  isDealer = false,
  bottomSheetImageUrl,
  mainImageDimensions: { width, height },
  onClose,
  ...dealer
}: AdTypeBottomSheetProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  // A hook may not be skipped, so the condition sits in its argument. A sheet with just a picture
  // gets no description, and the text is then missing both from the height and from the content.
  const description = useTranslation(isPictureOnly(title) ? undefined : descriptionText);
  const homeBar = useHomeBar();

  // Effects run after the sheet is mounted, so the handle is there by then. The first run with
  // `visible` false asks an unopened sheet to close.
  useEffect(() => {
    if (visible) sheet.current?.openBottomSheet();
    else sheet.current?.closeBottomSheet();
  }, [visible]);

  // `getSheetHeight` leaves the home bar out, so it is added here and given back as padding below
  // the content. That padding is at least 8, for devices without a home bar.
  return (
    <BottomSheet
      ref={sheet}
      canGrow
      enableHeader
      headerText={title}
      height={getSheetHeight({ title, description, isDealer, pictureHeight: height }) + homeBar}
      onClose={onClose}
    >
      <ScrollView
        bounces={false}
        style={styles.body}
        contentContainerStyle={[styles.content, { paddingBottom: Math.max(homeBar, 8) }]}
      >
        {isDealer && <DealerText {...dealer} />}
        {!!description && <Text style={[styles.paragraph, textLook()]}>{description}</Text>}
        {bottomSheetImageUrl !== null && (
          <Icon
            avoidTransform
            source={bottomSheetImageUrl}
            size={width}
            height={height}
            style={styles.picture}
          />
        )}
      </ScrollView>
    </BottomSheet>
  );
}

const LOGO_HEIGHT = 35;

function DealerText({ imageUrl, drevonDealerCar }: Dealer) {
  // A provisional width, in use until the logo has loaded and its proportions are known.
  const [logoWidth, setLogoWidth] = useState(100);

  // The loaded logo gets 0.7 of the width that its proportions would give at full height: a
  // picture of 200 by 100 becomes 0.7 × 35 × 2 = 49 wide. The partner's logo sits inside the same
  // block, so it appears only next to a dealer's own logo, and only for the number 1.
  return (
    <View style={styles.paragraph}>
      <Text isDynamic style={textLook()}>
        dealer_badge_description_1
      </Text>
      {!!imageUrl && (
        <View style={styles.dealer}>
          <Text isDynamic style={textLook()}>
            dealer_badge_description_2
          </Text>
          <Icon
            avoidTransform
            source={imageUrl}
            size={logoWidth}
            height={LOGO_HEIGHT}
            onLoad={({ source }) => setLogoWidth((0.7 * LOGO_HEIGHT * source.width) / source.height)}
            style={styles.logo}
          />
          {drevonDealerCar === 1 && (
            <Icon avoidTransform source={AppImages.ROVENDIX_DREVON_DEALER_LOGO} size={80} height={30} />
          )}
        </View>
      )}
    </View>
  );
}

const { styleConstants, typography } = AppTheme;

/**
 * A function, not a constant, so that the language is read at each render and not once when the
 * module loads.
 */
const textLook = () => ({ ...faces.medium, fontSize: typography.md, lineHeight: isRTL() ? 20 : 18 });

/**
 * The content grows to fill the sheet, and the automatic top margin then pushes the picture to the
 * bottom, whatever the length of the text above it.
 */
const styles = StyleSheet.create({
  body: { alignSelf: 'stretch' },
  content: { flexGrow: 1 },
  paragraph: { paddingHorizontal: styleConstants.universal_padding, paddingTop: 4, paddingBottom: 14 },
  dealer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: 16 },
  logo: { marginHorizontal: 5 },
  picture: { marginTop: 'auto', alignSelf: 'center' },
});
