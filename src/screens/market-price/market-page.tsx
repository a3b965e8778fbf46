/*
 * Frames a page with a status bar, a header that goes back, and content below. `MarketPageBody` is
 * the scrolling content meant to go inside. The two divide the insets between them: the frame
 * handles left and right, the body the bottom.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { useInsets } from '@/components/layout/use-insets';
import { AppTheme } from '@/constants/app-theme';

/** The frame of every page about the market. */
export function MarketPage({ title, children }: { title: string; children: ReactNode }) {
  const navigation = useNavigation();

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader whiteback title={title} onBackPress={navigation.goBack} />
      <ScreenWrapper edges={['left', 'right']} style={styles.screen}>
        {children}
      </ScreenWrapper>
    </View>
  );
}

/**
 * The bottom inset is padding inside the scroll view, so content scrolls behind the system bar yet
 * its end clears it: an inset of 34 gives 54.
 */
export function MarketPageBody(props: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  const insets = useInsets();

  // `props` come last and win. A caller's own `contentContainerStyle` replaces this one whole,
  // bottom inset included.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.body, { paddingBottom: insets.bottom + 20 }]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.colors.white },
  body: { paddingHorizontal: 16, paddingTop: 24 },
});
