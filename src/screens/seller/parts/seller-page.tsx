/*
 * Wraps a seller screen in a common frame: light status bar, header with a back button, and white
 * ground below. The children come straight after the header and bring their own scrolling and
 * padding.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { AppTheme } from '@/constants/app-theme';

/** The frame of a screen that the portal opens. The title is shown as given. */
export function SellerPage({ title, children }: { title: string; children: ReactNode }) {
  const navigation = useNavigation();
  // Only the bottom safe-area edge is asked for here; the top is left to the header.
  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader whiteback title={title} onBackPress={navigation.goBack} />
      {children}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppTheme.colors.white } });
