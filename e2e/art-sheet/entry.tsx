/*
 * Lays the app's animations, icons and images out as small named cells on one wrapping sheet, and
 * registers that as the root. The picture tables are merged and filtered once on load, then
 * ArtSheet puts each source into a Cell above its name. The art sheet test counts the results, so
 * adding a picture or an animation changes its numbers.
 */
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppAnimations } from '@/constants/app-animations';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AnimationPlayer } from '@/platform/animation-player';

/**
 * A name found in both tables shows once below, with the AppImages source.
 */
const { newOverView: _, ...icons } = AppIcons;
// The entries that are addresses belong to the backend.
const pictures = Object.entries({ ...icons, ...AppImages }).filter(
  ([, source]) => typeof source !== 'string',
);

/** Every animation, icon and image on one page, over a tone that shows white and dark ones alike. */
function ArtSheet() {
  // Eager loading matters: an image left to load lazily below the visible part could keep a
  // naturalWidth of 0, which the test reports as broken.
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      {Object.entries(AppAnimations).map(([name, source]) => (
        <Cell key={name} name={name}>
          <AnimationPlayer source={source} loop style={styles.picture} />
        </Cell>
      ))}
      {pictures.map(([name, source]) => (
        <Cell key={name} name={name}>
          <Image
            source={source}
            accessibilityLabel={name}
            contentFit="contain"
            loading="eager"
            style={styles.picture}
          />
        </Cell>
      ))}
    </ScrollView>
  );
}

function Cell({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.cell}>
      {children}
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 8, backgroundColor: '#C5CADB' },
  cell: { width: 84 },
  picture: { width: 84, height: 64 },
  name: { fontSize: 8, textAlign: 'center' },
});

registerRootComponent(ArtSheet);
