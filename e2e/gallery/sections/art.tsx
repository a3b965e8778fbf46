/*
 * Lays out the app's animation, icon and image tables as captioned cells. It reads the tables with
 * `Object.entries`, so a new entry in one of them shows up here without a change to this code.
 * Animations need their own player, while icons and images share one path through `Pictures`; both
 * end in the same `Cell`.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/texts/text';
import { AppAnimations } from '@/constants/app-animations';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';
import { AnimationPlayer } from '@/platform/views/animation-player';
import { Specimen } from '../specimen';

/**
 * The rest pattern copies the table without `newOverView`, so that entry gets no cell; `_` merely
 * receives the value left out.
 */
const { newOverView: _, ...icons } = AppIcons;

/** Every animation, icon and image, over a tone that shows white and dark ones alike. */
export function Art() {
  return (
    <>
      <Specimen name="AppAnimations" inRow>
        {Object.entries(AppAnimations).map(([name, source]) => (
          <Cell key={name} name={name}>
            <AnimationPlayer source={source} loop style={styles.picture} />
          </Cell>
        ))}
      </Specimen>
      <Pictures name="AppIcons" table={icons} />
      <Pictures name="AppImages" table={AppImages} />
    </>
  );
}

/**
 * Takes either kind of source, an asset or a string, and hands it unchanged to `Image`. Eager
 * loading fetches pictures that are still below the visible part of the page, so they need not be
 * scrolled to first.
 */
function Pictures({ name, table }: { name: string; table: Record<string, ImageAsset | string> }) {
  return (
    <Specimen name={name} inRow>
      {Object.entries(table).map(([entry, source]) => (
        <Cell key={entry} name={entry}>
          <Image
            source={source}
            accessibilityLabel={entry}
            contentFit="contain"
            loading="eager"
            style={styles.picture}
          />
        </Cell>
      ))}
    </Specimen>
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

/**
 * The picture width follows from the cell: 82 less 4 of padding on both sides is 74. Change them
 * together. `stretch` gives the cells of one row equal height even when a long name wraps in one
 * of them.
 */
const styles = StyleSheet.create({
  cell: { width: 82, alignSelf: 'stretch', padding: 4, borderRadius: 6, backgroundColor: '#C5CADB' },
  picture: { width: 74, height: 56 },
  name: { fontSize: AppTheme.typography.xxs, textAlign: 'center' },
});
