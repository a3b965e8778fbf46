/*
 * Draws one saved or recent search as a card that runs the search when pressed. The rules module
 * supplies the top line, the detail texts and the number of further filters, and the card decides
 * which chips and corner buttons go with them. The cross is there for saved searches only, and the
 * bell's icon and label follow the search's alert.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { DotSeprator } from '@/components/layout/separators';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { isNumeric } from '@/helpers/numbers';
import { isAndroid } from '@/helpers/system';
import type { SavedSearch } from '@/search/saved-search';
import { getDetailLine, getRemainingFiltersCount, getTopLine } from './rules';

type Props = { search: SavedSearch; onPress: () => void; onBellPress: () => void; onDelete: () => void };

/**
 * The bell is left out when the top line is a bare number, as for a make tag whose label is just
 * its id, 50031. A dot is drawn only before a second detail text.
 */
export function SearchCard({ search, onPress, onBellPress, onDelete }: Props) {
  const translate = useTranslate();
  // The card is narrower than the window, which leaves part of the next one in view: a width of
  // 390 gives about 279, and 420 gives 280.
  const { width } = useWindowDimensions();
  const topLine = getTopLine(search);
  // The top line names the first tag alone, so three tags add a chip with +2. Capitals are applied
  // to make names, not to the sentence about used cars.
  const tags = search.makeModelTags?.length ?? 0;
  // At 0 the foot with its chip is left out. Above 1 the plural label is used.
  const filters = getRemainingFiltersCount(search);

  // The cross and the bell lie over the button, not inside it.
  return (
    <View role="listitem" style={[styles.card, { width: width / (width > 400 ? 1.5 : 1.4) }]}>
      <PressArea style={styles.summary} onPress={onPress}>
        <View style={[styles.line, search.isSaved && styles.beforeCross]}>
          <Text numberOfLines={1} style={[styles.topLine, faces.bold, tags > 0 && styles.name]}>
            {topLine}
          </Text>
          {tags > 1 && <Chip text={`+${tags - 1}`} />}
        </View>
        <View style={styles.line}>
          {getDetailLine(search).map((text, place) => (
            <Fragment key={text}>
              {place > 0 && <DotSeprator containerStyle={styles.dot} />}
              <Text numberOfLines={1} style={styles.detail}>
                {text}
              </Text>
            </Fragment>
          ))}
        </View>
        {filters > 0 && (
          <View style={[styles.line, styles.foot]}>
            <Chip text={`+${filters} ${translate(filters > 1 ? 'filter_label_1' : 'filter_label')}`} />
          </View>
        )}
      </PressArea>
      {!!search.isSaved && (
        <PressArea
          aria-label={translate('delete_search')}
          style={[styles.corner, styles.cross]}
          onPress={onDelete}
        >
          <Icon avoidTransform source={AppIcons.IC_CROSS_ROUND} size={20} />
        </PressArea>
      )}
      {!isNumeric(topLine) && (
        <PressArea
          aria-label={translate(search.alert ? 'disable_alerts_label' : 'set_up_alert_label')}
          style={[styles.corner, styles.bell]}
          onPress={onBellPress}
        >
          <View style={!search.alert && styles.bellChip}>
            <Icon
              avoidTransform
              source={search.alert ? AppIcons.NOTIFICATION_BELL_ICON : AppIcons.NOTIFICATION_BELL_ACTIVE_ICON}
              size={24}
            />
          </View>
        </PressArea>
      )}
    </View>
  );
}

/**
 * A height of 24 with a radius of 12 gives fully round ends, so the two must change together.
 */
function Chip({ text }: { text: string }) {
  return (
    <View style={styles.chip}>
      <Text style={faces.medium}>{text}</Text>
    </View>
  );
}

/**
 * Must stand before the styles, which read these values as soon as the module loads.
 */
const { colors, typography } = AppTheme;

/**
 * The corner buttons are 48 wide for an easy press, though the cross itself is 20 and so lies 16
 * to 36 from the card's end. The summary's padding of 14 and beforeCross's 28 end the top line at
 * 42, clear of it. The bell's chip is a circle: 24 plus twice 4 makes 32, with a radius of 16. The
 * foot's automatic margin pushes it to the bottom of the fixed height.
 */
const styles = StyleSheet.create({
  card: { height: isAndroid() ? 120 : 110, borderRadius: 12, backgroundColor: colors.white },
  summary: { flex: 1, gap: 4, padding: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  beforeCross: { marginEnd: 28 },
  topLine: { flexShrink: 1, fontSize: typography.md, lineHeight: 24 },
  name: { textTransform: 'capitalize' },
  detail: { flexShrink: 1, color: colors.gray_700, lineHeight: 20 },
  dot: { marginTop: 0, marginHorizontal: 0, backgroundColor: colors.gray_500 },
  foot: { marginTop: 'auto' },
  chip: {
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 9,
    borderRadius: 12,
    backgroundColor: colors.gray_100,
  },
  corner: {
    position: 'absolute',
    end: 2,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { top: 2 },
  bell: { bottom: 2 },
  bellChip: {
    padding: 4,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 1px 5px rgba(20, 22, 82, 0.2)',
  },
});
