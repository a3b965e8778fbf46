/*
 * Shows the photos of a step as a grid, or a box to press while there are none, and lets the
 * seller add, retry and remove them. The photos and the actions on them come from the uploads
 * prop; the component itself holds only a ref to the chooser sheet. Adding goes from the box or
 * the grid's last tile to the chooser, and from there to add with 'camera' or 'gallery'. With
 * inspectionApproved the ways to add and the guidance are left out, and without photos a message
 * stands alone.
 */
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useScreenChangeOnLoss } from '@/components/buttons/double-tap';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { UploadedImage } from '@/helpers/market/seller';
import { Question } from '../question';
import { ChooserBottomSheet, type ChooserHandle } from './chooser-bottom-sheet';
import { AddMoreItem, ImageItem } from './image-item';
import { columnsFor } from './rules';
import type { Uploads } from './use-uploads';

type UploaderProps = {
  uploads: Uploads;
  title: string;
  /** The agent supplies the photos, and none can be added. */
  inspectionApproved?: boolean;
};

/**
 * randId goes first because the same picture can be picked twice and then has the same path. Only
 * null or undefined falls back to the path, so a randId of 0 would still count.
 */
const keyOf = ({ randId, path }: UploadedImage) => randId ?? path;

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

export function ImagesUploaderComponent({ uploads, title, inspectionApproved }: UploaderProps) {
  const { images, maxImages, add, retry, removeImage } = uploads;
  const chooser = useRef<ChooserHandle>(null);
  // The cells share the row evenly: four columns make each 25% wide. The width is read through a
  // hook, so the grid is laid out again when the window changes.
  const cell = [styles.cell, { width: `${100 / columnsFor(useWindowDimensions().width)}%` } as const];
  const openChooser = () => chooser.current?.openPicker();
  // Has to stay above the early return, since hooks must run in the same order on each render.
  useScreenChangeOnLoss(images.map(keyOf));

  if (inspectionApproved && images.length === 0) {
    return (
      <Question>
        Your images will be uploaded by the agent. You go on and provide the rest of details.
      </Question>
    );
  }

  // The tile for adding goes once the limit is reached: with 15 allowed it is there at 14 photos
  // and gone at 15. Photos are numbered by their place in the list, so removing one renumbers
  // those after it.
  return (
    <>
      <Question>{inspectionApproved ? 'Uploaded car images' : title}</Question>
      {images.length === 0 ? (
        <PressArea onPress={openChooser} style={styles.dropBox}>
          <Icon source={AppIcons.IC_IMAGE_UPLOAD_CONTAINER} size={44} />
          <Text style={[styles.addPhotos, faces.bold]}>+ Add photos</Text>
        </PressArea>
      ) : (
        <View style={styles.grid}>
          {images.map((image, place) => (
            <View key={keyOf(image)} style={cell}>
              <ImageItem image={image} number={place + 1} retry={retry} removeImage={removeImage} />
            </View>
          ))}
          {!inspectionApproved && images.length < maxImages && (
            <View style={cell}>
              <AddMoreItem onPress={openChooser} />
            </View>
          )}
        </View>
      )}
      {!inspectionApproved && <Guidance maxImages={maxImages} />}
      <ChooserBottomSheet
        ref={chooser}
        heading="Add Photos"
        options={[
          { label: 'Take a photo', source: AppIcons.IC_CAMERA, callback: () => add('camera') },
          { label: 'Upload from gallery', source: AppIcons.IC_GALLERY, callback: () => add('gallery') },
        ]}
      />
    </>
  );
}

/**
 * Only the number of images follows the prop; size and formats are fixed text and have to be
 * changed here by hand. Each line is its own key, so no two may be equal.
 */
function Guidance({ maxImages }: { maxImages: number }) {
  const lines = [
    `- Add up to ${maxImages} images`,
    '- Max limit: 10 MB per image',
    '- Only jpeg, jpg, png, gif formats are allowed',
  ];
  return (
    <View style={styles.guidance}>
      {lines.map((line) => (
        <Text key={line} style={styles.guidanceLine}>
          {line}
        </Text>
      ))}
    </View>
  );
}

/**
 * The grid has no gap, because the cells' widths already add up to the full row and a gap would
 * push the last one onto the next line. The space between photos comes from the smaller tile being
 * centred in its square cell.
 */
const styles = StyleSheet.create({
  dropBox: {
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginHorizontal: MARGIN,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: colors.primary_400,
    backgroundColor: colors.primary_100,
  },
  addPhotos: { color: colors.primary_400, fontSize: typography.lg },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 6 },
  cell: { aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  guidance: { gap: 4, margin: MARGIN },
  guidanceLine: { color: colors.gray_700, fontSize: typography.sm, lineHeight: 18 },
});
