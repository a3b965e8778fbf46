/*
 * Draws one offer as a card: its price and time, up to two status lines, a button to answer it and
 * a fold with its history. The card sends nothing itself. Its button hands the offer's id to the
 * list's handler, and the list tells the card in return whether its own answer or another's is
 * under way. The only state kept here is whether the history is open.
 */
import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { VerticalDivider } from '@/components/layout/dividers';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { formatPrice } from '@/helpers/amounts';
import { formatNumber } from '@/helpers/numbers';
import type { SellerOffer } from '@/network/operations/seller-portal-data';
import type { Id } from '@/network/wire';
import { FoldRow } from '../parts/fold-row';
import { HistoryItem } from './history-item';
import { getDuration } from './rules';
import { statusIconOf } from './status-icons';

type Props = {
  item: SellerOffer;
  isActive: boolean;
  /** Its answer is under way. */
  isBusy: boolean;
  /** Another's is. */
  disabled: boolean;
  /**
   * It takes the id, so one function can serve all the cards without a new closure for each, which
   * would defeat the memo.
   */
  onActionPress(offerId: Id): void;
};

const { colors, typography } = AppTheme;

/**
 * The memo compares the props by identity, so the list's renders reach a card only when its offer
 * object, a flag or the handler differs. An offer must therefore be replaced, not changed in
 * place, for its card to follow.
 */
export const SellerOfferItem = memo(function SellerOfferItem({
  item,
  isActive,
  isBusy,
  disabled,
  onActionPress,
}: Props) {
  const translate = useTranslate();
  // This lives as long as the card is mounted; a card that is taken out and put back starts with
  // its history closed.
  const [isHistoryOpen, setHistoryOpen] = useState(false);
  // The label is a snapshot, worked out anew when the timestamp or isActive changes and not as the
  // hours go by.
  const duration = useMemo(() => getDuration(item.timestamp, isActive), [item.timestamp, isActive]);

  // An inactive offer gets no button. Where there is one, its accessible label adds the price,
  // because the visible title is the same on every card. The history entries are built only while
  // the fold is open, and an offer without a history opens to an empty space.
  return (
    <View style={[GlobalStyles.outlinedCard, styles.card]}>
      <View style={styles.summary}>
        <View style={styles.top}>
          <CurrencyText amountToShow={formatNumber(item.price)} style={[styles.price, faces.bold]} />
          <Text style={styles.time}>{duration}</Text>
        </View>
        <Status icon={item.offerStatusIcon} text={item.offerStatus} tintColor={colors.black} />
        <Status icon={item.dealStatusIcon} text={item.dealStatus} />
        {isActive && (
          <QZButton
            title={translate('action')}
            aria-label={`${translate('action')}: ${formatPrice(item.price)}`}
            loading={isBusy}
            disabled={disabled}
            onPress={() => onActionPress(item.offerId)}
            containerStyle={styles.action}
            buttonStyles={styles.button}
          />
        )}
      </View>
      <VerticalDivider />
      <FoldRow
        title={translate('history')}
        fontSize={typography.md}
        isOpen={isHistoryOpen}
        onPress={() => setHistoryOpen(!isHistoryOpen)}
      />
      {isHistoryOpen && (
        <View style={styles.history}>
          {item.history?.map(({ groupBy, historyItems }, index) => (
            <HistoryItem key={index} index={index} groupBy={groupBy} historySubItems={historyItems} />
          ))}
        </View>
      )}
    </View>
  );
});

/**
 * Without a text there is no row, even if an icon is given. The offer's status passes black as its
 * tint, while the deal's passes none.
 */
function Status({ icon, text, tintColor }: { icon: string; text?: string; tintColor?: string }) {
  if (!text) return null;
  return (
    <View style={styles.status}>
      <Icon avoidTransform source={statusIconOf(icon)} size={20} tintColor={tintColor} />
      <Text style={styles.statusText}>{text}</Text>
    </View>
  );
}

/**
 * The summary's gap of 10 adds up with the margins: 12 below the price line and 16 above the
 * button.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 12, paddingHorizontal: 16 },
  summary: { gap: 10, paddingVertical: 16 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 2,
  },
  price: { fontSize: typography.xlg20 },
  time: { color: colors.gray_700 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  statusText: { flex: 1, fontSize: typography.md, lineHeight: 20 },
  action: { marginTop: 6 },
  button: { height: 44 },
  history: { paddingBottom: 16 },
});
