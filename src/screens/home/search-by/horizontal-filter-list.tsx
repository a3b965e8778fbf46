/*
 * Renders one titled row of cards that scrolls sideways, each card a ready-made search. A tap
 * first reports to the analytics services, then turns the entry into filters and opens a search
 * with them. The list's kind chooses between a wide icon in one colour and a small icon in a
 * circle.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { searchFor } from '../open-search';
import { SectionTitle } from '../sections/section-title';
import { filtersOf } from './rules';
import type { Entry } from './tables';

export type FilterList = {
  title: TranslationKey;
  data: readonly Entry[];
  /** The list's kind. */
  filterKey: string;
  /** What the names of its taps begin with. */
  eventKey: string;
  /** The event that carries a tapped card's English label. */
  engagement: { event: string; parameter: string };
};

/**
 * Firebase gets two events for a tap. The first has the card in its name: an `eventKey` of `x` and
 * the label `van` give `x_van`. The second has a fixed name with the label as a parameter, and
 * MoEngage gets that one too.
 */
function logAnalyticsEvent({ eventKey, engagement }: FilterList, label: string) {
  const analytics = AnalyticsManager.sharedInstance;
  // The language is fixed, so a card reports the same value whichever language the app is shown
  // in.
  const parameters = { [engagement.parameter]: translate(label, null, 'en') };
  analytics.logFirebaseEvent(`${eventKey}_${label}`);
  MoEngageManager.sharedInstance.trackEvent(engagement.event, parameters);
  analytics.logFirebaseEvent(engagement.event, parameters);
}

/**
 * `memo` compares the props one by one. A row is spared a render as long as `data` and
 * `engagement` stay the same objects, so they should not be built anew inside a parent's render.
 */
export const HorizontalFilterList = memo(function HorizontalFilterList(list: FilterList) {
  function onPress(entry: Entry) {
    logAnalyticsEvent(list, entry.label);
    searchFor(filtersOf(entry));
  }

  // The label is the card's React key, so it may occur only once in a list.
  return (
    <View style={styles.section}>
      <SectionTitle>{list.title}</SectionTitle>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {list.data.map((entry) => (
          <PressArea key={entry.label} style={styles.card} onPress={() => onPress(entry)}>
            {list.filterKey === AppConstants.BODY_TYPE_FILTER ? (
              <Icon avoidTransform source={entry.icon} size={75} height={39} tintColor={colors.primary_500} />
            ) : (
              <View style={styles.circle}>
                <Icon avoidTransform source={entry.icon} size={28} tintColor={entry.tintColor} />
              </View>
            )}
            <Text isDynamic style={[styles.label, faces.bold]}>
              {entry.label}
            </Text>
          </PressArea>
        ))}
      </ScrollView>
    </View>
  );
});

/**
 * Runs when the module loads, after the component is defined but before it can render, so the
 * component may use `colors` and `styles` above this point.
 */
const { colors, styleConstants } = AppTheme;

const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  row: { gap: 10, paddingHorizontal: styleConstants.universal_padding },
  card: {
    width: 156,
    minHeight: 88,
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 10,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: colors.primary_100,
  },
  circle: {
    width: 39,
    height: 39,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
    backgroundColor: colors.white,
  },
  label: { color: colors.primary, lineHeight: 18, textAlign: 'center' },
});
