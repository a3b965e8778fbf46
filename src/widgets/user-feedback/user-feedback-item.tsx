/*
 * Draws the buyer's entries for one car as a strip of cards that scrolls sideways. Each entry goes
 * by its `itemType` to the offer rows or the appointment rows, which get their texts from the
 * describe functions and draw them through the shared Row. While loading, a skeleton takes the
 * strip's place; for a sold car or an empty list nothing is drawn.
 */
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { Loader } from '@/components/progress/loader';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { Appointment, PriceOffer } from '@/network/operations/buyer-actions';
import type { OwnEntry } from '@/search/car/buyer-action-params';
import { describeAppointment, describeOffer } from './rules';

export type UserFeedbackItemProps = {
  /**
   * `itemType` serves as the React key of a card, so the list may hold at most one entry of each
   * type.
   */
  data: readonly OwnEntry[];
  loading?: boolean;
  isSoldCar?: boolean;
  disabled?: boolean;
  onPressItem?: (entry: OwnEntry) => void;
  itemStyle?: StyleProp<ViewStyle>;
};

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

/** The buyer's own appointment and offer on a car, side by side. */
export function UserFeedbackItem({
  data,
  loading,
  isSoldCar,
  disabled,
  onPressItem,
  itemStyle,
}: UserFeedbackItemProps) {
  // Read above the early returns, because React needs the same hooks in the same order at every
  // render.
  const { width } = useWindowDimensions();
  // The skeleton and the cards share this height, so the content below moves little or not at all
  // when the data arrives.
  const minHeight = isRTL() ? 112 : 106;

  if (loading) {
    return (
      <View style={styles.skeleton}>
        <Loader height={minHeight} />
      </View>
    );
  }
  if (isSoldCar || data.length === 0) return null;

  // A lone card fills the window less the strip's padding on both sides, which leaves nothing to
  // scroll. With two cards on a window 400 wide, each is 324, and the rest of the width hints at
  // the neighbour. `itemStyle` comes after this size in the style list and can override it.
  const size = { minHeight, width: data.length === 1 ? width - 2 * MARGIN : width * 0.81 };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {data.map((entry) => (
        <PressArea
          key={entry.itemType}
          disabled={disabled}
          onPress={onPressItem && (() => onPressItem(entry))}
          style={[styles.card, size, itemStyle]}
        >
          {entry.itemType === 'offer' ? <OfferRows offer={entry} /> : <AppointmentRows appointment={entry} />}
        </PressArea>
      ))}
    </ScrollView>
  );
}

/**
 * An unreadable time or a missing address drops its row, while the heading is drawn in any case.
 */
function AppointmentRows({ appointment }: { appointment: Appointment }) {
  const { heading, when, address } = describeAppointment(appointment);

  return (
    <>
      <Text numberOfLines={1} style={[styles.heading, faces.bold]}>
        {heading}
      </Text>
      <Row icon={AppIcons.IC_DETAIL_CALENDER} text={when} lines={1} />
      <Row icon={AppIcons.IC_DETAIL_LOCATION} text={address} lines={1} />
    </>
  );
}

function OfferRows({ offer }: { offer: PriceOffer }) {
  const { buyer, seller } = describeOffer(offer);

  return (
    <>
      <Row {...buyer} />
      <Row {...seller} />
    </>
  );
}

type RowProps = { icon: ImageSource; text: string; since?: string; lines?: number };

/**
 * An empty text removes the whole row, icon included, so callers can pass on what they have
 * without checking it.
 */
function Row({ icon, text, since, lines = 2 }: RowProps) {
  if (!text) return null;

  // `!!since` turns an empty string into false, since React Native does not accept a bare string
  // outside a Text.
  return (
    <View style={styles.row}>
      {/* The arrows turn with the language; a tick does not. */}
      <Icon avoidTransform={icon === AppIcons.IC_SMALL_TICK} source={icon} size={20} />
      <View style={styles.words}>
        <Text numberOfLines={lines} style={[styles.text, faces.medium]}>
          {text}
        </Text>
        {!!since && <Text style={styles.since}>{since}</Text>}
      </View>
    </View>
  );
}

/**
 * `flexShrink` on `words` makes a long text wrap beside its icon; without it the text could run
 * past the card's edge.
 */
const styles = StyleSheet.create({
  skeleton: { marginTop: MARGIN, marginHorizontal: MARGIN },
  strip: { gap: 20, paddingHorizontal: MARGIN },
  card: {
    justifyContent: 'center',
    gap: 8,
    marginTop: MARGIN,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.primary_200,
    backgroundColor: colors.primary_100,
  },
  heading: { fontSize: typography.md, lineHeight: 20 },
  row: { flexDirection: 'row', gap: 10 },
  words: { flexShrink: 1, alignItems: 'flex-start' },
  text: { fontSize: 13, lineHeight: 20 },
  since: { color: colors.gray_700, fontSize: typography.sm, lineHeight: 16 },
});
