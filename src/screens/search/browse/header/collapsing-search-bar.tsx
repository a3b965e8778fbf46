import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useInsets } from '@/components/layout/use-insets';
import { useNativeDriver } from '@/components/motion';
import { AppTheme } from '@/constants/app-theme';
import { SearchBar, type SearchBarProps } from './search-bar';

/** Stays under the status bar, whose light text would vanish over the white cards. */
export function StatusBarStrip() {
  return <View style={[styles.top, styles.strip, { height: useInsets().top }]} />;
}

/** A second search bar, which springs in once the first has been scrolled away. */
export function CollapsingSearchBar(props: SearchBarProps) {
  const [translateY] = useState(() => new Animated.Value(-70));

  useEffect(() => {
    const spring = Animated.spring(translateY, { toValue: 0, bounciness: 2, useNativeDriver });
    spring.start();
    return () => spring.stop();
  }, [translateY]);

  return (
    <Animated.View style={[styles.top, { transform: [{ translateY }] }]}>
      <SearchBar {...props} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, start: 0, end: 0 },
  strip: { backgroundColor: AppTheme.colors.primary },
});
