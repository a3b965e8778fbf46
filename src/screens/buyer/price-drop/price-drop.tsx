/*
 * Draws the form for following a car's price, and gives its place to `SuccessView` once
 * `usePriceDrop` reports success. The car comes from the route until its page loads a newer
 * record; from then on that record feeds both the card and the hook, so the slider's limits follow
 * the current price. Choosing an option or moving the slider goes to the hook, whose state decides
 * what is shown and whether the button can be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { QZButtonGroup } from '@/components/buttons/qz-button-group';
import { ActionScreen, fullWidth } from '@/components/layout/action-screen';
import type { ScreenProps } from '@/navigation/route-params';
import { createCarInfoObject } from '@/search/car/car-info-object';
import { ContactInfoCard } from '@/widgets/contact-info-card/contact-info-card';
import { SmallAdCard } from '@/widgets/small-ad-card/small-ad-card';
import { getTopBannerDetails } from '@/widgets/small-ad-card/top-banner-details';
import { DottedSliderLine } from '../parts/dotted-slider-line';
import { SuccessView } from '../parts/outcome-view';
import { useNewerRecord } from '../parts/use-newer-record';
import { usePriceDrop } from './use-price-drop';

/**
 * The order counts: the position is what `selectOption` receives, so the first must match
 * `ANY_DROP`, 0, and the second `BELOW_AMOUNT`, 1.
 */
const OPTIONS = ['any_price_drop', 'price_drop_below'];

export function PriceDrop({ route: { params } }: ScreenProps<'price_drop_screen'>) {
  const record = useNewerRecord(params.data.carId);
  const data = record ? createCarInfoObject(record) : params.data;
  // `data` comes after the spread so that it replaces the one in `params`; the other way round the
  // older car would win.
  const alert = usePriceDrop({ ...params, data });
  // Has to stay below the hooks: a return above one of them would change their number between
  // renders, which React does not allow.
  if (alert.showSuccess) return <SuccessView message="subscribe_to_alerts_success" trigger="track_price" />;

  // The contact card comes and goes with the slider, as an alert for any drop is sent without the
  // buyer's name and phone.
  return (
    <>
      <ActionScreen
        title="track_price_label_2"
        footer={
          <QZButton
            isDynamic
            title="subscribe_to_alerts_3"
            loading={alert.loading}
            disabled={!alert.canSubmit}
            onPress={alert.submit}
          />
        }
      >
        <SmallAdCard item={getTopBannerDetails(data)} />
        <View style={styles.options}>
          <QZButtonGroup
            isDynamic
            label="notify_of"
            buttons={OPTIONS}
            selectedIndex={alert.notifySelectedIndex}
            onPress={alert.selectOption}
          />
        </View>
        {alert.hasAmount && (
          <>
            <DottedSliderLine
              label="price_drop_below"
              min={alert.minPrice}
              max={alert.maxPrice}
              range={[alert.price]}
              handleValueChange={(digits) => alert.setPrice(Number(digits))}
            />
            <ContactInfoCard />
          </>
        )}
      </ActionScreen>
      {alert.updatePrompt}
    </>
  );
}

// The group brings its own space, to the sides and above.
const styles = StyleSheet.create({ options: { ...fullWidth, marginTop: -20 } });
