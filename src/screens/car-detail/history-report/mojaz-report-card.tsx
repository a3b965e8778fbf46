/*
 * Draws a card that offers the vehicle history report: a title and a button on one side, a picture
 * on the other and a coloured strip along the bottom. It holds no state and hands the press to its
 * caller. The colours come mostly from the service's own palette, not from the app theme.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { isKSA } from '@/constants/edition';

const { colors, typography } = AppTheme;

/** The history service's own colours. */
const MOJAZ = { red: '#D21F2F', violet: '#201258', grey: '#F6F7F8' };

/**
 * Both conditions are tested here, so a caller can mount the card without a check of its own: it
 * draws nothing outside the KSA edition, nor when enable is false.
 */
export function MojazReportCard({ enable, onPress }: { enable: boolean; onPress: () => void }) {
  if (!isKSA() || !enable) return null;

  // Right-to-left languages get a picture of their own. The title and button column takes the
  // width that the picture's 123 leaves over.
  return (
    <View style={styles.card}>
      <View style={styles.content}>
        <View style={styles.offer}>
          <Text isDynamic style={[styles.title, faces.bold]}>
            mojaz_card_title
          </Text>
          <PressArea hitSlop={10} onPress={onPress} style={styles.button}>
            <Text isDynamic style={[styles.buttonText, faces.bold]}>
              view_mojz_report
            </Text>
          </PressArea>
        </View>
        <CustomImage
          avoidTransform
          source={isRTL() ? AppImages.MOJAZ_TOP_RIGHT_IMAGE_RTL : AppImages.MOJAZ_TOP_RIGHT_IMAGE}
          style={styles.picture}
        />
      </View>
      <View style={styles.edge} />
    </View>
  );
}

/**
 * The height is fixed at 116 and the strip takes 5 of it, so the content row, with flex 1, gets
 * the remaining 111. The hidden overflow clips the strip to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    height: 116,
    marginHorizontal: 15,
    marginVertical: 10,
    overflow: 'hidden',
    borderRadius: 13,
    backgroundColor: MOJAZ.grey,
  },
  content: { flex: 1, flexDirection: 'row' },
  offer: { flex: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 11.25 },
  title: { width: '90%', color: MOJAZ.violet, fontSize: typography.md, lineHeight: 18 },
  button: {
    width: 180,
    maxWidth: '100%',
    height: 27,
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: MOJAZ.violet,
  },
  buttonText: { color: colors.white, lineHeight: 14, textAlign: 'center' },
  picture: { width: 123 },
  edge: { height: 5, backgroundColor: MOJAZ.red },
});
