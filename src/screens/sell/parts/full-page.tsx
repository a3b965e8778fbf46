import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/dialogs/overlay';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { AppTheme } from '@/constants/app-theme';

type Props = { visible: boolean; label: string; children: ReactNode };

/** A white page that slides over the screen. Back does nothing: it is left by a button of its own. */
export function FullPage({ visible, label, children }: Props) {
  const { top, bottom } = useInsets();

  return (
    <Overlay visible={visible} label={label} transparent={false} animationType="slide">
      <FocusAwareStatusBar barStyle="dark-content" />
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>{children}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppTheme.colors.white } });
