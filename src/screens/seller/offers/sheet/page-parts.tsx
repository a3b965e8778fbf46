/*
 * Gives the sheet's pages their shared parts: the button, a centred message and two ways to speak
 * of the fee. Both fee parts read the published ad themselves, so a page passes a price at most,
 * and both stay empty for the ads that isAutarkoAd picks out.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton, type QZButtonProps } from '@/components/buttons/qz-button';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { isAutarkoAd } from '@/helpers/market/seller';
import { usePublishedAd } from '@/store/use-published-ad';
import { sellingPriceFeeLine } from '@/widgets/success-fee/rules';
import { SuccessFeeView, successFeeText } from '@/widgets/success-fee/success-fee-view';

/**
 * Callers can set these four props only, so the spacing above the button is the same on each page.
 */
export function AnswerButton(props: Pick<QZButtonProps, 'title' | 'loading' | 'disabled' | 'onPress'>) {
  return <QZButton isDynamic containerStyle={styles.button} {...props} />;
}

export function PageMessage({ children }: { children: string }) {
  return <Text style={styles.message}>{children}</Text>;
}

/** What the seller keeps of this price. */
export function FeeLine({ price }: { price: number }) {
  // The price is passed after the ad's own fields, so it wins over the price among them.
  const { ad } = usePublishedAd();
  if (isAutarkoAd(ad)) return null;
  return <SuccessFeeView {...ad} price={price} />;
}

export function FeeFootnote() {
  const { ad } = usePublishedAd();
  // Without a line nothing is drawn, or the asterisk would stand alone.
  const line = sellingPriceFeeLine(ad);
  if (isAutarkoAd(ad) || !line) return null;
  return (
    <View style={styles.footnote}>
      <Text style={successFeeText}>{`*${line}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: 20 },
  message: { fontSize: AppTheme.typography.md, lineHeight: 21, textAlign: 'center' },
  footnote: { marginTop: 12 },
});
