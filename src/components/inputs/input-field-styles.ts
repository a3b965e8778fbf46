/*
 * Holds styles that input fields share, as a plain object whose values stay literal types, so that
 * a weight or size can be spread into other styles.
 */
import { AppTheme } from '@/constants/app-theme';

const { colors, font_weights, typography } = AppTheme;

export const InputFieldStyles = {
  inputLeftIconContainerStyle: { paddingStart: 15, paddingEnd: 10 },
  sectionHeading: {
    marginTop: 10,
    marginBottom: 15,
    color: colors.black,
    fontSize: typography.xlg,
    fontWeight: font_weights.fw_700,
  },
  fieldIcon: { width: 20, height: 20 },
  editProfileContainerStyle: { marginTop: 10, paddingHorizontal: 10, backgroundColor: colors.white },
} as const;
