/*
 * Draws the scratches card: a strip of small round photos, one row per area, and a photo browser
 * that opens from a row. The photos arrive already ordered and counted, so this code turns names
 * into addresses and remembers whether the card is expanded. Without rows the card gets no toggle
 * and shows a picture and a text instead. The same server prefix goes to the strip, the rows and
 * the browser.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TitleImageRow } from '@/components/cards/title-image-row';
import { VerticalDivider } from '@/components/layout/dividers';
import { animateNextLayout } from '@/components/motion';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { IMAGE_TYPE } from '@/constants/image-types';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import { NavigationService } from '@/navigation/navigation-service';
import { InspectionCard } from '@/widgets/inspection/inspection-card';
import type { ScratchesData } from './rules';

type ScratchesCardProps = { scratches: ScratchesData; imagesServerName: string | undefined };

const { colors, tempConstant } = AppTheme;

export function ScratchesCard({ scratches, imagesServerName }: ScratchesCardProps) {
  const title = useTranslation('scratches_defects');
  // Starts expanded and, without rows, stays so, because the card is then given no toggle.
  const [isExpanded, setExpanded] = useState(true);
  const hasRows = scratches.rows.length > 0;

  function onToggle() {
    // Comes before setExpanded, since it concerns the layout that this state change brings about.
    animateNextLayout();
    setExpanded(!isExpanded);
  }

  function onScratchImageTap(photos: string[]) {
    // Read at the tap and not at render, so the browser gets the dimensions that are configured at
    // that moment.
    const dimensions = FirebaseManager.sharedInstance.remoteConfig.detail_screen_images_dimensions;
    const media = photos.map((name) => ({
      url: PhotoImageURL.photoInstance.getImageURL({
        type: IMAGE_TYPE.IMAGE,
        name,
        prefix: imagesServerName,
        dimensions,
      }),
    }));
    // The browser gets the photos of the tapped row alone and starts at the first.
    NavigationService.navigate(appScreens.photo_browser, { media, index: 0 });
  }

  // The key joins heading and first photo, so two areas with the same heading can still be told
  // apart. A row without photos gets no press handler, which keeps the browser from opening on an
  // empty list. Dividers stand between rows, none above the first.
  return (
    <InspectionCard
      title={title}
      iconLabel="scratches"
      expanded={isExpanded}
      toggle={hasRows ? onToggle : undefined}
      showRightArrow={hasRows}
      subView={hasRows && <Strip scratches={scratches} imagesServerName={imagesServerName} />}
    >
      {scratches.rows.map((row, place) => (
        <Fragment key={`${row.title}${row.displayPhoto}`}>
          {place > 0 && <VerticalDivider />}
          <TitleImageRow
            data={row}
            imagesServerName={imagesServerName}
            onImagePress={row.photos.length > 0 ? onScratchImageTap : undefined}
          />
        </Fragment>
      ))}
      {!hasRows && (
        <View style={styles.clean}>
          <Icon avoidTransform source={AppIcons.NO_SCRATCHES} size={140} height={90} />
          <Text isDynamic style={styles.cleanText}>
            detail_page_text_8
          </Text>
        </View>
      )}
    </InspectionCard>
  );
}

/**
 * Photo names serve as keys, so they must differ within the strip. With 9 photos in all, six are
 * drawn and '+3' follows.
 */
function Strip({ scratches: { strip, beyondStrip }, imagesServerName }: ScratchesCardProps) {
  return (
    <View style={styles.strip}>
      {strip.map((photo) => (
        <SingleScrachHeaderItem key={photo} photo={photo} server={imagesServerName} />
      ))}
      {beyondStrip > 0 && <Text style={[styles.beyond, faces.bold]}>{`+${beyondStrip}`}</Text>}
    </View>
  );
}

/** Grey until the photo covers it. */
function SingleScrachHeaderItem({ photo, server }: { photo: string; server: string | undefined }) {
  // Asks for the scratches image type and passes no dimensions, unlike the addresses made for the
  // browser.
  const uri = PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.SCRATCHES_IMAGE,
    name: photo,
    prefix: server,
  });

  return (
    <View style={styles.rim}>
      <CustomImage avoidTransform source={{ uri }} style={styles.photo} />
    </View>
  );
}

/**
 * The negative margin lets neighbouring photos overlap, and the white rim keeps them apart to the
 * eye. A photo of 22 with a rim of 1 on each side is 24 wide, so radii of 11 and 12 make both
 * round.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center' },
  rim: { marginEnd: -4, padding: 1, borderRadius: 12, backgroundColor: colors.white },
  photo: { width: 22, height: 22, borderRadius: 11, backgroundColor: tempConstant.greyBG },
  beyond: { marginStart: 10, color: colors.gray_700 },
  clean: { alignItems: 'center', gap: 10, paddingTop: 16 },
  cleanText: { color: colors.gray_700, lineHeight: 18, textAlign: 'center' },
});
