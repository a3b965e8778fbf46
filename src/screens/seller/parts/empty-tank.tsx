/*
 * Shows a picture and a message of at most two lines where a list has no entries. It is centred in
 * a block whose height depends on whether anything follows it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';

type Props = {
  message: TranslationKey;
  /** Nothing stands below it. */
  isAlone: boolean;
};

/** Stands in the place of a list without entries. */
export function EmptyTank({ message, isAlone }: Props) {
  // The hook renders again when the window changes size. Alone in a window 800 high, the block is
  // at least 520 high; otherwise the 180 from the styles holds.
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.view, isAlone && { minHeight: height * 0.65 }]}>
      <Icon avoidTransform source={AppImages.FUEL_EMPTY_IMAGE} size={140} height={100} />
      <Text isDynamic numberOfLines={2} style={styles.message}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { minHeight: 180, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  message: { fontSize: AppTheme.typography.md, lineHeight: 21, textAlign: 'center' },
});
