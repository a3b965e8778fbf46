/*
 * Lists the archived offers below the active ones, under a row that starts folded and carries
 * their number in its title. It reuses the watcher card in its archived look and gives it no press
 * handler, so an old offer cannot change the price being tried. With no archived offers nothing is
 * shown, not even the divider.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VerticalDivider } from '@/components/layout/dividers';
import { animateNextLayout } from '@/components/motion';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import type { PriceWatcherOffer } from '@/network/operations/seller-portal-data';
import { FoldRow } from '../parts/fold-row';
import { archivedStatusOf } from './rules';
import { SinglePriceWatcherComponent, WatcherStrip } from './single-price-watcher-component';

const { colors, typography } = AppTheme;

export function ArchivedSection({ archived }: { archived: PriceWatcherOffer[] }) {
  const title = useTranslation('archived_offers');
  const [isExpanded, setExpanded] = useState(false);
  // This return has to stay below the hooks, since React needs them to run in the same order when
  // the list goes from empty to filled.
  if (archived.length === 0) return null;

  function toggle() {
    // Called before the state changes, so that the layout this change causes is the one animated.
    animateNextLayout();
    setExpanded(!isExpanded);
  }

  // An empty offeredPrice is turned into undefined, because the card takes only undefined to mean
  // any price drop.
  return (
    <View>
      <VerticalDivider containerStyle={styles.divider} />
      <FoldRow title={`${title} (${archived.length})`} isOpen={isExpanded} onPress={toggle} />
      {isExpanded && (
        <>
          <Text isDynamic style={styles.description}>
            price_watcher_2
          </Text>
          <WatcherStrip>
            {archived.map((watcher) => (
              <SinglePriceWatcherComponent
                isArchived
                key={watcher.id}
                target={watcher.offeredPrice || undefined}
                caption={archivedStatusOf(watcher)}
              />
            ))}
          </WatcherStrip>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { marginBottom: 8 },
  description: { marginBottom: 16, color: colors.gray_700, fontSize: typography.md, lineHeight: 21 },
});
