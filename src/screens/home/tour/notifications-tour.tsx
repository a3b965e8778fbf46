/*
 * Fills `AppTour` with a round hole near the bottom corner where the last tab lies, plus a
 * heading, a line of text, an arrow and a dismiss link. `holeFromBottom` places both the hole and
 * the words, so they move together. The link, a tap on the veil and Back all end in `onDismiss`;
 * the caller owns `visible`.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { Size } from '@/constants/dimensions';
import { isAndroid } from '@/helpers/system';
import { AppTour } from './app-tour';

const DIAMETER = 200;
const HOLE_FROM_SIDE = 125;

/**
 * Distance from the layer's bottom to the hole's top edge: 100, or about 167 on Android.
 */
const holeFromBottom = () => 100 + (isAndroid() ? DIAMETER / 3 : 0);

/**
 * `x` counts from the left in both writing directions, so RTL needs its own value. In a layer 390
 * wide, LTR gives x 265 and the circle reaches 465, which leaves 125 in view; RTL gives about -77,
 * which leaves about 123 in view at the left.
 */
const overLastTab = ({ width, height }: Size) => ({
  width: DIAMETER,
  height: DIAMETER,
  borderRadius: DIAMETER / 2,
  x: isRTL() ? -1000 / 13 : width - HOLE_FROM_SIDE,
  y: height - holeFromBottom(),
});

type Props = { visible: boolean; onDismiss: () => void };

/** Points at the Notifications tab. */
export function NotificationsTour({ visible, onDismiss }: Props) {
  const { bottom } = useInsets();

  // The words end 10 above the hole's top edge. The link sits at the start side, opposite the
  // hole, and the inset lifts it above the system's bottom bar.
  const explanation = (
    <>
      <View style={[styles.words, { bottom: holeFromBottom() + 10 }]}>
        <Text isDynamic role="heading" style={[styles.line, styles.title, faces.bold]}>
          a_new_home_for_your_notifications
        </Text>
        <Text isDynamic style={styles.line}>
          {"so_you_don't_miss_any_updates"}
        </Text>
        <Icon source={AppIcons.notification_menu_arrow_tour} size={66} height={90} style={styles.arrow} />
      </View>
      <PressArea onPress={onDismiss} style={[styles.dismiss, { bottom: bottom + 24 }]}>
        <Text isDynamic style={[styles.line, styles.link]}>
          dismiss
        </Text>
      </PressArea>
    </>
  );

  return (
    <AppTour visible={visible} holeObject={overLastTab} innerContent={explanation} onPress={onDismiss} />
  );
}

const { colors, typography } = AppTheme;

const styles = StyleSheet.create({
  words: { position: 'absolute', start: 24, end: 24, gap: 6 },
  line: { color: colors.white, fontSize: typography.lg, textAlign: 'center' },
  title: { fontSize: typography.lg + 2 },
  arrow: { alignSelf: 'flex-end', marginTop: 10, marginEnd: 80 },
  dismiss: { position: 'absolute', start: 24, padding: 12 },
  link: { textDecorationLine: 'underline' },
});
