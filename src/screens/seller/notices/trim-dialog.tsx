/*
 * Runs the dialog about a corrected trim in two views within one frame. Explanation compares the
 * trims and their prices, and offers a price change or a way to disagree; disagreeing switches to
 * ChangeView, where the seller picks a trim and sends it. TrimDialog holds only which view is
 * shown, and ChangeView holds the choice and the sending. Both views read the ad from the store
 * themselves.
 */
import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { VerticalDivider } from '@/components/layout/dividers';
import { GlobalStyles } from '@/components/layout/global-styles';
import { faces } from '@/components/texts/faces';
import { InlineLink } from '@/components/texts/inline-link';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { translateWithAmounts } from '@/helpers/amounts';
import { formatNumber } from '@/helpers/numbers';
import { isIOS } from '@/helpers/system';
import { fillTokens, titleCase } from '@/helpers/text';
import { ApiService } from '@/network/api-service';
import { usePublishedAd } from '@/store/use-published-ad';
import { NoticeDialog, type NoticeDialogProps, noticeStyles, SendOrCancel } from './notice-dialog';
import { dialogEndings, useAnswer } from './use-answer';

const { colors, typography } = AppTheme;

/** Explains a corrected trim, and takes the seller's objection to it. */
export function TrimDialog({ onUpdatePrice, ...dialog }: NoticeDialogProps & { onUpdatePrice(): void }) {
  const translate = useTranslate();
  // This state lives in the dialog and not in its content, so it would survive a closing if
  // nothing reset it.
  const [isChanging, setChanging] = useState(false);

  // Makes a closing function that first returns to the explanation. Without the reset, a seller
  // who cancelled in ChangeView would find that view again at the next opening. onUpdatePrice
  // needs no such wrapping, as it is offered only where isChanging is already false.
  const leaving = (leave: () => void) => () => {
    setChanging(false);
    leave();
  };
  const onClose = leaving(dialog.onClose);
  // The title follows the view, and it is translated here because the frame takes finished text.
  const title = isChanging ? titleCase(translate('change_trim')) : translate('trim_change_heading');

  return (
    <NoticeDialog visible={dialog.visible} title={title} onClose={onClose}>
      {isChanging ? (
        <ChangeView onClose={onClose} onAnswered={dialog.onAnswered} />
      ) : (
        <Explanation onUpdatePrice={onUpdatePrice} onDisagree={() => setChanging(true)} />
      )}
    </NoticeDialog>
  );
}

function Explanation({ onUpdatePrice, onDisagree }: { onUpdatePrice(): void; onDisagree(): void }) {
  const translate = useTranslate();
  const { ad } = usePublishedAd();
  const { originalTrim = '', customerTrim = '' } = ad;
  // Looks up the key specs_ plus the name, and shows the raw name if the translation comes back
  // empty. A missing name counts as an empty one.
  const specsOf = (name = '') => translate(`specs_${name}`) || name;
  // The property names are what fillTokens gets to fill the text with, so they must match the
  // tokens in the translations.
  const trims = {
    originalRegionalSpec: specsOf(ad.originalRegionalSpec),
    originalTrim,
    regionalSpec: specsOf(ad.regionalSpec),
    customerTrim,
  };

  // Heads and prices are matched by position alone: the corrected trim's price comes first and the
  // original's second. Swap both rows together or not at all. The corrected trim's price is also
  // the amount in the sentence below the table.
  return (
    <>
      <Text style={noticeStyles.text}>
        {fillTokens(translate('original_trim_customer_trim_diff'), trims)}
      </Text>
      <View style={styles.prices}>
        <Text isDynamic role="heading" style={[noticeStyles.heading, faces.bold]}>
          recommended_ad_price
        </Text>
        <View style={GlobalStyles.outlinedCard}>
          <View style={styles.row}>
            <Text isDynamic style={[styles.cell, styles.columnHead]}>
              sell_flow_27
            </Text>
            <Text isDynamic style={[styles.cell, styles.columnHead]}>
              orgl_trim
            </Text>
          </View>
          <VerticalDivider />
          <View style={styles.row}>
            <Text style={[styles.cell, faces.bold]}>{formatNumber(ad.customerTrimPrice)}</Text>
            <Text style={[styles.cell, faces.bold]}>{formatNumber(ad.originalTrimPrice)}</Text>
          </View>
        </View>
      </View>
      <Text style={noticeStyles.text}>
        {translateWithAmounts('attention_seeking_price', { amount: ad.customerTrimPrice })}
      </Text>
      <QZButton
        isDynamic
        title="change_price_label"
        onPress={onUpdatePrice}
        containerStyle={noticeStyles.button}
      />
      <Text style={[noticeStyles.text, styles.centred]}>
        {`${translate('disagree_trim_selection')} `}
        <InlineLink isDynamic onPress={onDisagree} style={[noticeStyles.text, noticeStyles.link]}>
          click_here
        </InlineLink>
      </Text>
    </>
  );
}

/**
 * Mounted only while the seller is changing the trim, so each visit starts with a fresh choice.
 */
function ChangeView({ onClose, onAnswered }: Omit<NoticeDialogProps, 'visible'>) {
  const translate = useTranslate();
  const { ad, authToken } = usePublishedAd();
  const { carId = 0, trims = [] } = ad;
  // The first trim is preselected, so confirming at once sends that one; with no trims it is an
  // empty string.
  const [trim, setTrim] = useState(trims[0] ?? '');
  // A constant true stands where the offer's dialog passes its visibility, since this view exists
  // only while it is in use.
  const { isSending, send } = useAnswer('trim', dialogEndings(true, onClose));
  const placeholder = translate('trim_placeholder');

  const onTrimChangeConfirmed = () =>
    send(() => ApiService.sharedInstance.sendTrimEmail(authToken, carId, trim), onAnswered);

  // The list gets an empty entry in front as its placeholder. With trims A and B the entries are
  // empty, A and B, and A is selected; picking the empty one is ignored and A stays. The names
  // serve as keys, so they have to be distinct. The picker is disabled during sending, which keeps
  // the shown choice equal to the one sent.
  return (
    <>
      <View style={[styles.row, styles.choice]}>
        <Text style={[noticeStyles.text, faces.medium]}>{`${translate('my_car_trim')} `}</Text>
        {/* An iPhone's picker is a wheel, as high as it likes. */}
        <View style={[styles.field, !isIOS() && GlobalStyles.outlinedField]}>
          <Picker
            mode="dropdown"
            accessibilityLabel={placeholder}
            enabled={!isSending}
            selectedValue={trim}
            onValueChange={(chosen) => chosen && setTrim(chosen)}
            style={!isIOS() && [styles.picker, faces.regular]}
          >
            {['', ...trims].map((name) => (
              <Picker.Item key={name} value={name} label={name || placeholder} />
            ))}
          </Picker>
        </View>
      </View>
      <Text isDynamic style={noticeStyles.text}>
        trim_confirmation_message
      </Text>
      <SendOrCancel
        title="confirm_label"
        isSending={isSending}
        onPress={onTrimChangeConfirmed}
        onCancel={onClose}
      />
    </>
  );
}

/**
 * Equal flex in the cells keeps the heads above their prices. The picker has neither border nor
 * background of its own, so the outlined field around it shows instead.
 */
const styles = StyleSheet.create({
  prices: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1, paddingVertical: 12, fontSize: typography.lg, textAlign: 'center' },
  columnHead: { color: colors.gray_700, fontSize: typography.md },
  centred: { textAlign: 'center' },
  choice: { gap: 12 },
  field: { flex: 1, paddingHorizontal: 8 },
  picker: {
    height: 52,
    borderWidth: 0,
    color: colors.black,
    fontSize: typography.md,
    backgroundColor: colors.transparent,
  },
});
