/*
 * Shows the tiles that tilesOf works out from the published ad and joins each one to its action. A
 * tile names its destination in leadsTo, and the actions here turn that name into a navigation.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { toTitleCase } from '@/helpers/text';
import type { ScreenProps } from '@/navigation/route-params';
import { usePublishedAd } from '@/store/use-published-ad';
import { FormColumn, PublishedAdScreen } from '../price-forms/published-ad-screen';
import { AdPerformanceItem } from './ad-performance-item';
import { tilesOf } from './rules';

/** How the ad does. The screens it leads to take its place, so Back from them is the portal. */
export function AdPerformance({ navigation, route }: ScreenProps<'ad_performance_component_screen'>) {
  const translate = useTranslate();
  const { ad } = usePublishedAd();
  // Kept from the first render, so a later change of the route's params does not swap the tiles.
  const [isAutarko] = useState(route.params?.isAutarko);
  // The keys must match the values of leadsTo in Tile. The memo keeps the functions the same
  // between renders, which the memoised tiles need to skip theirs.
  const actions = useMemo(
    () => ({
      watchers: () => navigation.replace(appScreens.price_watchers_component_screen, { isAutarko }),
      offers: () => navigation.replace(appScreens.offers_component_screen),
    }),
    [navigation, isAutarko],
  );

  return (
    <PublishedAdScreen title={translate('sell_widget_item_5')}>
      <FormColumn>
        <View style={styles.tiles}>
          {tilesOf(ad, isAutarko).map(({ leadsTo, ...tile }, place) => (
            <AdPerformanceItem
              key={place}
              {...tile}
              action={leadsTo && actions[leadsTo]}
              ctaTitle={toTitleCase(translate('take_action'))}
            />
          ))}
        </View>
      </FormColumn>
    </PublishedAdScreen>
  );
}

const styles = StyleSheet.create({ tiles: { gap: 12 } });
