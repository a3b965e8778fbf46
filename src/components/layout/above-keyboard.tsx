import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { AppTheme } from '@/constants/app-theme';
import { useInsets } from './use-insets';

/** A screen that an open keyboard makes shorter. What stands at its end keeps the bottom inset itself. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { bottom } = useInsets();
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.screen}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppTheme.colors.white } });
