/*
 * Draws a round heart button whose fill follows the favourites store, and toggles the car there on
 * a tap. The tap asks the manager whether the car is a favourite now, then adds it, with its event
 * parameters and optional listing, or removes it. The new look comes back through `useIsFavorite`,
 * not from the tap handler, which itself only bounces the icon and tells `onChange`.
 */
import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { FBAppEventParameters } from '@/analytics/event-parameters';
import { PressArea } from '@/components/buttons/press-area';
import { useNativeDriver } from '@/components/motion';
import { Icon } from '@/components/pictures/icon';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ListingHit } from '@/search/listing-hit';
import type { CarId } from '@/store/lists/car-id';
import { FavoritesManager } from '@/store/lists/favorites-manager';
import { useIsFavorite } from '@/store/lists/use-is-favorite';
import { favoriteAddedHolder } from './favorite-heart-holder';

type FavoriteHeartProps = {
  carId: CarId | undefined;
  /** Saves asking the search service for the car when it joins the favourites. */
  listing?: ListingHit;
  /** Asked for only when the heart is filled. */
  eventParameters: () => FBAppEventParameters;
  onChange?: (isFavorite: boolean) => void;
  size?: number;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** It keeps no state of its own, so every heart of a car shows the same. */
export function FavoriteHeart({
  carId,
  listing,
  eventParameters,
  onChange,
  size = 32,
  iconSize = 20,
  style,
}: FavoriteHeartProps) {
  const isFavorite = useIsFavorite(carId);
  const label = useTranslation('filter_my_favourites');
  // The lazy initialiser makes one animated value per mounted heart, and redraws keep it, so a
  // spring under way is not reset.
  const [scale] = useState(() => new Animated.Value(1));

  function toggle() {
    // Without an id the tap ends here, before the holder, the store or `onChange` hears of it.
    if (!carId) return;
    const favorites = FavoritesManager.sharedInstance;
    // Read at the moment of the tap, since the `isFavorite` of the last render may be older.
    const isAdding = !favorites.isCarFavorited(carId);
    if (isAdding) {
      favoriteAddedHolder.current();
      void favorites.addCarToFavorites(carId, eventParameters(), listing);
      // The icon jumps to 60% and springs back. Without the jump the value would already rest at
      // its target of 1 and nothing would move.
      scale.setValue(0.6);
      Animated.spring(scale, { toValue: 1, friction: 4, tension: 220, useNativeDriver }).start();
    } else {
      void favorites.removeCarFromFavorites(carId);
    }
    // Neither store call is awaited, so this reports the state asked for, not a finished save.
    onChange?.(isAdding);
  }

  return (
    <PressArea
      aria-label={label}
      // The browser announces the first, the phones the second.
      aria-pressed={isFavorite}
      accessibilityState={{ selected: isFavorite }}
      hitSlop={6}
      onPress={toggle}
      style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <Icon size={iconSize} source={isFavorite ? AppIcons.IC_HEART_FILLED : AppIcons.IC_HEART_OUTLINE} />
      </Animated.View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.colors.black_400,
  },
});
