/*
 * Draws the shared frame of the selling screens: a header, the caller's content beneath it and, if
 * one is given, a bar at the bottom. It holds no state. The back arrow uses the navigation of the
 * surrounding screen, so the frame has to be rendered inside a navigator. The heading is fixed,
 * and only the line below it varies with `step`.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { onCallBtnTappedPrePublishing } from '@/helpers/device-actions';

type Props = {
  /** The header's second line. */
  step?: string;
  /** At the header's end; the helpline's icon unless given. */
  action?: ReactNode;
  /** Stands in a bar at the bottom. */
  footer?: ReactNode;
  /**
   * Placed straight in the column, with no wrapper and no scrolling, so the content has to bring
   * its own.
   */
  children: ReactNode;
};

const { colors, styleConstants, typography } = AppTheme;

/**
 * Exported so that the payment's processing screen, which does without this frame, can pad its
 * buttons like the bar here.
 */
export const MARGIN = styleConstants.universal_margin;

/** The frame of the wizard, the booking and the payment. */
export function SellScreen({ step, action = <HelplineIcon />, footer, children }: Props) {
  const navigation = useNavigation();
  // Padding the whole screen by this inset keeps the bar, or the content where there is no bar,
  // above it.
  const { bottom } = useInsets();

  // The header takes functions that render, hence the arrows around `Title` and `action`. The
  // helpline's icon replaces only an undefined `action`; null leaves the place empty.
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        onBackPress={navigation.goBack}
        customTitleComponent={() => <Title step={step} />}
        customRightButtonComponent={() => action}
      />
      {children}
      {!!footer && <View style={styles.bar}>{footer}</View>}
    </View>
  );
}

function Title({ step }: { step?: string }) {
  return (
    <View style={styles.title}>
      <Text role="heading" numberOfLines={1} style={[styles.firstLine, faces.bold]}>
        Sell my car
      </Text>
      {!!step && (
        <Text numberOfLines={1} style={styles.secondLine}>
          {step}
        </Text>
      )}
    </View>
  );
}

function HelplineIcon() {
  return (
    <PressArea aria-label="Call helpline" onPress={onCallBtnTappedPrePublishing} style={styles.call}>
      <Icon avoidTransform source={AppIcons.CALL_NEW_ICON} size={18} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  title: { flexShrink: 1 },
  firstLine: { color: colors.white, fontSize: typography.lg, lineHeight: 21 },
  secondLine: { color: colors.white_500, fontSize: typography.md, lineHeight: 19 },
  call: { width: 52, height: 48, alignItems: 'center', justifyContent: 'center' },
  bar: {
    flexDirection: 'row',
    padding: MARGIN,
    borderTopWidth: styleConstants.border_width,
    borderTopColor: colors.gray_200,
  },
});
