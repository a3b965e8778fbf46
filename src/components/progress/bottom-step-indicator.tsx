import { StyleSheet, View } from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { UIConstants } from '@/constants/ui-constants';
import { Pressable } from '../buttons/pressable';
import { useInsets } from '../layout/use-insets';
import { Icon } from '../pictures/icon';
import { Text } from '../texts/text';

export type BottomStepIndicatorProps = {
  /** The name of the next step, shown as given. */
  label: string;
  /** The step may be left. */
  isChanged: boolean;
  handleSubmit: () => void;
  /** The tab bar below keeps clear of the screen's edge already. */
  isAboveTabs?: boolean;
};

const { kBackgroundWhiteColor, kNewSilverColor } = UIConstants;
const { colors, styleConstants, typography } = AppTheme;

/** The bar lies over the end of its screen, which has to leave this much room. */
export const STEP_BAR_HEIGHT = 60;

export function BottomStepIndicator({
  label,
  isChanged,
  handleSubmit,
  isAboveTabs,
}: BottomStepIndicatorProps) {
  const color = isChanged ? colors.primary_500 : kNewSilverColor;
  const insets = useInsets();
  const bottom = isAboveTabs ? 0 : insets.bottom;
  return (
    <View style={[styles.bar, { height: STEP_BAR_HEIGHT + bottom, paddingBottom: bottom }]}>
      <Pressable
        role="button"
        disabled={!isChanged}
        hitSlop={12}
        onPress={() => handleSubmit()}
        style={({ pressed }) => [styles.next, pressed && styles.dimmed]}
      >
        <Text style={{ color, fontSize: typography.lg }}>{label}</Text>
        <Icon source={AppIcons.IC_MOVE_FORWARD} size={18} height={15} tintColor={color} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: styleConstants.universal_padding,
    borderTopWidth: styleConstants.border_width,
    borderColor: kNewSilverColor,
    backgroundColor: kBackgroundWhiteColor,
  },
  next: { height: 35, flexDirection: 'row', alignItems: 'center', gap: 8 },
  dimmed: { opacity: 0.4 },
});
