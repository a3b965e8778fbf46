/*
 * Fills the page with a picture, a notice, the car's name and a button that leads on to other
 * cars. It keeps no state: the name and the handler come from the section table, which trims the
 * name first.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';

type GoneCarProps = { name: string; onBrowse: () => void };

/** The whole page of a car whose ad was removed. */
export function GoneCar({ name, onBrowse }: GoneCarProps) {
  // A minimum rather than a fixed height: in a window 800 high the view takes at least 640, which
  // centres its content, and longer text can still stretch it. The hook keeps this right when the
  // window is resized.
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.view, { minHeight: height * 0.8 }]}>
      <Icon avoidTransform source={AppImages.FUEL_EMPTY_IMAGE} size={140} height={100} />
      <View role="alert" style={styles.words}>
        <Text isDynamic style={[styles.title, faces.bold]}>
          car_not_on_sale
        </Text>
        {name !== '' && <Text style={styles.name}>{name}</Text>}
      </View>
      <QZButton isDynamic title="callback_success_16" containerStyle={styles.button} onPress={onBrowse} />
    </View>
  );
}

/**
 * Has to stand above the styles, which read these values as the module loads. The component above
 * reads the styles only when it is drawn.
 */
const { colors, styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  words: { gap: 6 },
  title: { fontSize: typography.xlg, lineHeight: 28, textAlign: 'center' },
  name: { color: colors.gray_700, fontSize: typography.md, lineHeight: 21, textAlign: 'center' },
  button: { width: styleConstants.buttton_width },
});
