/*
 * Draws the strip with the single button that a sold car's page offers, and keeps it clear of the
 * device's bottom inset.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { useInsets } from '@/components/layout/use-insets';
import { AppTheme } from '@/constants/app-theme';

const { colors, tempConstant } = AppTheme;
const PADDING = 16;

/** All that a sold car's page has to offer: the way to the others. */
export function SoldStrip({ onBrowseMoreCars }: { onBrowseMoreCars: () => void }) {
  const { bottom } = useInsets();
  // The larger of the two wins instead of their sum: an inset of 34 gives 34, and none at all
  // gives 16. It overrides the bottom part of the style's general padding.
  return (
    <View style={[styles.strip, { paddingBottom: Math.max(bottom, PADDING) }]}>
      <QZButton isDynamic title="callback_success_16" onPress={onBrowseMoreCars} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    padding: PADDING,
    backgroundColor: colors.white,
    boxShadow: `0 -2px 8px ${tempConstant.blackWithFiveOpacity}`,
  },
});
