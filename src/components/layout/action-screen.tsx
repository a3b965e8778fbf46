import { useNavigation } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppTheme } from '@/constants/app-theme';
import { CustomHeader } from '../headers/custom-header';
import { FocusAwareStatusBar } from '../headers/focus-aware-status-bar';
import { AbsoluteSpinner } from '../progress/spinners';
import { useTranslation } from '../texts/use-translation';
import { useInsets } from './use-insets';

type Props = {
  /** The scrolling column. */
  column?: Ref<KeyboardAwareScrollViewRef>;
  title?: TranslationKey;
  /** In place of `title`, and the same in both languages. */
  fixedTitle?: string;
  headerRight?: ReactNode;
  /** In place of going back one screen. */
  onBackPress?: () => void;
  /** The buttons of the bar at the bottom, side by side. */
  footer: ReactNode;
  /** A spinner covers all but the header: one can still go back. */
  isBusy?: boolean;
  children: ReactNode;
};

const { colors, styleConstants } = AppTheme;

export const MARGIN = styleConstants.universal_margin;

/** A field in use stays this far above the keyboard: clear of the bar, with a line to spare. */
const FIELD_CLEARANCE = styleConstants.button_height + 2 * MARGIN + 40;

/** A header, a scrolling column whose rows keep `MARGIN` to the sides, and a bar that rides on the keyboard. */
export function ActionScreen({
  column,
  title,
  fixedTitle,
  headerRight,
  onBackPress,
  footer,
  isBusy,
  children,
}: Props) {
  const navigation = useNavigation();
  const { bottom } = useInsets();

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        title={useTranslation(fixedTitle ?? title, !fixedTitle)}
        onBackPress={onBackPress ?? navigation.goBack}
        customRightButtonComponent={() => headerRight}
      />
      <View style={styles.screen}>
        <KeyboardAwareScrollView
          ref={column}
          bottomOffset={FIELD_CLEARANCE}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.column}
        >
          {children}
        </KeyboardAwareScrollView>
        <KeyboardStickyView
          offset={{ opened: bottom }}
          style={[styles.bar, { paddingBottom: MARGIN + bottom }]}
        >
          {footer}
        </KeyboardStickyView>
        <AbsoluteSpinner isVisible={isBusy} />
      </View>
    </View>
  );
}

/** For a row that reaches the screen's edges, or brings margins of its own. */
export const fullWidth = { marginHorizontal: -MARGIN };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  column: { gap: 20, paddingHorizontal: MARGIN, paddingTop: 20, paddingBottom: 24 },
  bar: {
    flexDirection: 'row',
    gap: 12,
    padding: MARGIN,
    borderTopWidth: styleConstants.border_width,
    borderTopColor: colors.gray_200,
    backgroundColor: colors.white,
  },
});
