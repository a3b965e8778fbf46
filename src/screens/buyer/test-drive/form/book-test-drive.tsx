/*
 * Builds the form that requests a test drive: the car, the arrangements, the payment choice where
 * finance is enabled, and a note. The route params are first brought up to date with the car's
 * place, and what is shown and submitted then rests on the result. useBookTestDrive owns the
 * answers and the submission, and the components here report changes back to it. The simplified
 * variant swaps the slot and contact cards for plain lines and changes some labels. A finance
 * shortfall opens FinanacePinView, scrolls the form to the payment block and blocks the submit
 * button.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { QZButton } from '@/components/buttons/qz-button';
import { TextField } from '@/components/inputs/text-field';
import { ActionScreen, MARGIN } from '@/components/layout/action-screen';
import { GlobalStyles } from '@/components/layout/global-styles';
import { isFinanceEnabled } from '@/components/layout/region-based-access';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { formatThousands } from '@/helpers/amounts';
import { fillTokens } from '@/helpers/text';
import type { ScreenProps } from '@/navigation/route-params';
import { ContactInfoCard } from '@/widgets/contact-info-card/contact-info-card';
import { SmallAdCard } from '@/widgets/small-ad-card/small-ad-card';
import { getTopBannerDetails } from '@/widgets/small-ad-card/top-banner-details';
import { PaymentButtons } from '../../parts/payment-buttons';
import { useNewerCar } from '../use-newer-car';
import { ArrangementLines, DateCard } from './arrangement';
import { atStandingPlace } from './enquiry';
import { FinanacePinView } from './finanace-pin-view';
import { useBookTestDrive } from './use-book-test-drive';
import type { FinanceChoiceState } from './use-finance-choice';

const { colors, typography } = AppTheme;
/**
 * The field's limit and the counter's total share this number, so an empty note shows 0/200.
 */
const LONGEST_NOTE = 200;

export function BookTestDrive({ navigation, route }: ScreenProps<'book_test_drive'>) {
  // atStandingPlace has to come second, since it looks for the address in the location of the car
  // that useNewerCar returns. The result goes to both DateCard and useBookTestDrive, so the place
  // shown is the place submitted.
  const params = atStandingPlace(useNewerCar(route.params));
  const { data, bookingData } = params;
  const { finance, note, setNote, isLoading, submit, updatePrompt } = useBookTestDrive(params);
  const isSimplified = Boolean(bookingData.simplified_test_drive);
  const column = useRef<KeyboardAwareScrollViewRef>(null);

  // The button stays disabled while there is a shortfall, and the ways on are then those in the
  // pin view. If the payment block lies at 420 and MARGIN is 16, opening the pin scrolls to 404,
  // which leaves a margin above the block.
  return (
    <>
      <ActionScreen
        column={column}
        title="bj_free_test_drive"
        footer={
          <QZButton
            isDynamic
            title="sell_flow_50"
            loading={isLoading}
            disabled={finance.shortfall !== undefined}
            onPress={submit}
          />
        }
      >
        <SmallAdCard item={getTopBannerDetails(data)} />
        {isSimplified ? (
          <ArrangementLines addresses={data.car?.location?.test_drive_addresses} />
        ) : (
          <>
            <DateCard bookingData={bookingData} onEdit={navigation.goBack} />
            <ContactInfoCard />
          </>
        )}
        {isFinanceEnabled() && (
          <PaymentBlock
            finance={finance}
            isSimplified={isSimplified}
            onPinOpened={(y) => column.current?.scrollTo({ y: y - MARGIN })}
          />
        )}
        <Note value={note} onChange={setNote} isSimplified={isSimplified} />
      </ActionScreen>
      {updatePrompt}
    </>
  );
}

type PaymentProps = {
  finance: FinanceChoiceState;
  isSimplified: boolean;
  /** Given the block's place in the column: most of what opens in it lies below the fold. */
  onPinOpened: (y: number) => void;
};

function PaymentBlock({ finance, isSimplified, onPinOpened }: PaymentProps) {
  const { shortfall, downPaymentPaying } = finance;
  const translate = useTranslate();
  // A ref and not state, since the position matters only once the pin is laid out and noting it
  // need not render again.
  const top = useRef(0);
  // A down payment of 45,500 goes to formatThousands as '45.5', in thousands with one decimal.
  // Undefined or 0 gives no note.
  const financeNote = downPaymentPaying
    ? fillTokens(translate('finance_paid_down'), {
        amount: formatThousands((downPaymentPaying / 1000).toFixed(1)),
      })
    : undefined;

  return (
    <View
      style={styles.block}
      onLayout={({ nativeEvent }) => {
        // y is measured from the direct parent, so with another View around this block the form
        // would scroll to the wrong place. The pin's own layout event would give only its offset
        // within the block, which is why the block's position is kept.
        top.current = nativeEvent.layout.y;
      }}
    >
      {isSimplified && (
        <Text isDynamic style={[styles.heading, faces.bold]}>
          how_to_pay_for_car
        </Text>
      )}
      <PaymentButtons
        labels={
          isSimplified
            ? { cash: 'filter_label_6', finance: 'filter_label_7' }
            : { cash: 'pay_by_cash', finance: 'pay_by_finance' }
        }
        paymentMode={finance.paymentMode}
        isFinanceUnavailable={finance.isFinanceUnavailable}
        financeNote={financeNote}
        onChange={finance.setPaymentMode}
      />
      {shortfall && (
        <FinanacePinView
          shortfall={shortfall}
          onLayout={() => onPinOpened(top.current)}
          currentCarEMI={finance.currentCarEMI}
          recheck={finance.recheck}
          handleDownpayment={finance.handleDownpayment}
          switchToCash={finance.switchToCash}
          navigateToListing={finance.navigateToListing}
        />
      )}
    </View>
  );
}

type NoteProps = { value: string; onChange: (note: string) => void; isSimplified: boolean };

function Note({ value, onChange, isSimplified }: NoteProps) {
  const translate = useTranslate();
  // One label serves as heading in the simplified form and as placeholder in the other. It is the
  // field's accessible name in both, because a placeholder is gone once something is typed.
  const label = translate(isSimplified ? 'anything_else_want_to_mention' : 'additional_information');

  return (
    <View style={styles.block}>
      {isSimplified && <Text style={[styles.heading, faces.bold]}>{label}</Text>}
      <TextField
        multiline
        aria-label={label}
        placeholder={isSimplified ? translate('type_here') : label}
        maxLength={LONGEST_NOTE}
        value={value}
        onChangeText={onChange}
        style={styles.note}
      />
      <Text style={styles.counter}>{`${value.length}/${LONGEST_NOTE}`}</Text>
    </View>
  );
}

/**
 * The counter's negative margin takes 6 off the block's gap of 12, which draws it closer to its
 * field. textAlignVertical makes a short note start at the top of the field on Android.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  heading: { fontSize: typography.md, lineHeight: 20 },
  note: {
    ...GlobalStyles.outlinedField,
    height: 76,
    padding: 14,
    textAlignVertical: 'top',
  },
  counter: { alignSelf: 'flex-end', marginTop: -6, color: colors.gray_700 },
});
