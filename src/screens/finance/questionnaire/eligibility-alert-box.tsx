/*
 * Shows a notice from the questionnaire as a coloured box that springs up into place when it
 * mounts. The variant picks the icon, the fill and the button, while the texts come in as
 * translation keys. Whatever the variant, a press goes to the one `onPress`, so the parent decides
 * what follows.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/components/motion';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Pill } from './pill';
import type { Notice } from './rules';

const { colors, typography } = AppTheme;
/**
 * The icon is 6 smaller, 42, which leaves a white rim of 3 on each side. The badge is pulled up by
 * half its size, 24, and the box's margin of 24 leaves room for it.
 */
const BADGE = 48;

/**
 * Each variant that a notice can have needs an entry, as the box reads the icon and fill from it
 * without a fallback.
 */
const VARIANTS = {
  warning: { icon: AppIcons.IC_WARNING_CIRCLE, fill: colors.badge_urgent_sale },
  error: { icon: AppIcons.IC_ERROR_STATE_CIRCLE, fill: colors.accent_200 },
  lightWarning: { icon: AppIcons.IC_LIGHT_WARNING, fill: colors.primary_200 },
};

export function EligibilityAlertBox({
  variant,
  message,
  messageDes,
  onPress,
}: Notice & { onPress: () => void }) {
  const { icon, fill } = VARIANTS[variant];
  // Kept in state so that redraws go on with the same value; a new one would put the box back at
  // 400 below its place.
  const [translateY] = useState(() => new Animated.Value(400));
  useEffect(() => {
    const bounce = Animated.spring(translateY, { toValue: 0, speed: 10, bounciness: 7, useNativeDriver });
    bounce.start();
    // Stops the spring if the box goes away before it has settled.
    return () => bounce.stop();
  }, [translateY]);

  // `lightWarning` differs in its button as well, with another label and a forward arrow. An empty
  // `messageDes` is left out, and with it the gap it would take.
  return (
    <Animated.View role="alert" style={[styles.box, { backgroundColor: fill, transform: [{ translateY }] }]}>
      <View style={styles.badge}>
        <Icon avoidTransform source={icon} size={BADGE - 6} />
      </View>
      <Text isDynamic style={[faces.bold, styles.message]}>
        {message}
      </Text>
      {!!messageDes && (
        <Text isDynamic style={[faces.medium, styles.description]}>
          {messageDes}
        </Text>
      )}
      {variant === 'lightWarning' ? (
        <Pill
          look="white"
          label="finance_eligibility_21"
          icon={<Icon source={AppIcons.IC_FORWARD_BLACK_ARROW} size={16} />}
          onPress={onPress}
        />
      ) : (
        <Pill look="white" label="finance_eligibility_14" onPress={onPress} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 16,
    margin: 24,
    paddingHorizontal: 20,
    paddingBottom: 24,
    borderRadius: 16,
  },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -BADGE / 2,
    borderRadius: BADGE / 2,
    backgroundColor: colors.white,
  },
  message: { fontSize: typography.md, lineHeight: 21, textAlign: 'center' },
  description: { fontSize: typography.md + 1, lineHeight: 22, textAlign: 'center' },
});
