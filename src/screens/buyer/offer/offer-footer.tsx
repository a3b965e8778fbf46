/*
 * Draws the button or buttons under the offer form. The rules choose the kind of button from the
 * price and the seller's last answer, and this code turns that into a submit button, a test drive,
 * or a test drive next to a reservation. Submitting goes to the hook, whereas the other two call
 * back to the page that opened the form.
 */
import { StyleSheet } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { formatPrice } from '@/helpers/amounts';
import { capitalizeFirstLetter } from '@/helpers/text';
import type { MakeOfferParams } from './params';
import { bottomButton } from './rules';
import type { MakeOfferState } from './use-make-offer';

const { colors } = AppTheme;

export function OfferFooter({ offer, params }: { offer: MakeOfferState; params: MakeOfferParams }) {
  const translate = useTranslate();
  // The hook's result serves as the first argument because it carries both price and maxPrice.
  const button = bottomButton(offer, offer.earlier, offer.standing);
  // The callback is optional; without it a press does nothing.
  const testDrive = () => params.testDrivePressed?.();

  // An accepted offer is not enough: the car itself must allow a reservation. If it does not, the
  // next branch shows the test drive alone.
  if (button.kind === 'testDriveAndReserve' && params.data.reserve_car) {
    return (
      <MakeOfferBottomButtons
        onPressTestDrive={testDrive}
        onPressReserve={() => params.onPressReserveCar?.()}
      />
    );
  }
  // Takes both remaining kinds without a submit, and so narrows the type for the reads of title
  // and isDisabled below.
  if (button.kind !== 'submit')
    return <QZButton isDynamic title="bj_test_drive_the_car" onPress={testDrive} />;

  // A button without a title names the amount: the word for an offer, then the formatted price.
  // With a title, the translated title stands alone.
  const words = capitalizeFirstLetter(translate(button.title ?? 'offer'));
  return (
    <QZButton
      title={button.title ? words : `${words} ${formatPrice(offer.price)}`}
      icon={
        <Icon
          avoidTransform
          source={AppIcons.IC_MAKE_AN_OFFER}
          size={20}
          tintColor={button.isDisabled ? colors.gray_600 : colors.white}
          style={styles.icon}
        />
      }
      loading={offer.loading}
      disabled={button.isDisabled}
      onPress={offer.submit}
    />
  );
}

function MakeOfferBottomButtons(props: { onPressTestDrive: () => void; onPressReserve: () => void }) {
  return (
    <>
      <QZButton isDynamic type="outline" title="test_drive" onPress={props.onPressTestDrive} />
      <QZButton isDynamic title="bullet_4" onPress={props.onPressReserve} />
    </>
  );
}

const styles = StyleSheet.create({ icon: { marginEnd: 8 } });
