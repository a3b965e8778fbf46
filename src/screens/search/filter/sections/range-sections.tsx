/*
 * Holds the form's price, year and mileage sections, which are sliders over a lower and an upper
 * value in the draft. While a slider is dragged, useDraggedRange keeps the moving values, and the
 * draft gets them in one edit when the drag ends. The price section also switches between cash and
 * finance, and shows either the price slider or the instalment view.
 */
import { StyleSheet } from 'react-native';
import { animateNextLayout } from '@/components/motion';
import { Slider } from '@/components/slider/slider';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import { isKSA } from '@/constants/edition';
import { leaveFinanceMode } from '@/search/filter-expressions';
import { getMaxYear } from '@/search/search-filters';
import { GetFinancePreApprovalCard } from '@/widgets/finance-pre-approval-card/get-finance-pre-approval-card';
import { FinancingSelectionView } from '../../finance/financing-selection-view';
import { PaymentModeChips } from '../../finance/payment-mode-chips';
import type { SectionProps } from '../rules';
import { useDraggedRange } from '../use-dragged-range';
import { Section } from './section';

const { PRICE_MIN, PRICE_MAX, YEAR_MIN, MILEAGE_MIN, MILEAGE_MAX } = AppConstants;

/**
 * Turns a draft amount into the slider's unit, so 45000 is shown as 45.
 */
const inThousands = (amount: number) => amount / 1000;

/** The full price, or in finance mode the monthly instalment. */
export function PriceSection({ draft, onChange }: SectionProps) {
  const { isFinanceSelected } = draft;

  // The animation is asked for before the edit, since the edit is what causes the next layout.
  // Entering finance mode sets one flag, but leaving it hands the whole draft to leaveFinanceMode,
  // which supplies the edit.
  function toggleFinanceMode() {
    animateNextLayout();
    onChange(isFinanceSelected ? leaveFinanceMode(draft) : { isFinanceSelected: true });
  }

  return (
    <Section>
      <PaymentModeChips
        isFinanceSelected={isFinanceSelected}
        onPress={toggleFinanceMode}
        style={styles.modes}
      />
      {isFinanceSelected && !isKSA() && (
        <GetFinancePreApprovalCard from={appScreens.filter} style={styles.card} />
      )}
      {isFinanceSelected ? (
        <FinancingSelectionView values={draft} onChange={onChange} />
      ) : (
        <PriceSlider draft={draft} onChange={onChange} />
      )}
    </Section>
  );
}

/**
 * A component of its own, so that the drag state exists only while the cash slider is shown.
 * Calling the hook conditionally inside PriceSection would break React's rule on hook order.
 */
function PriceSlider({ draft, onChange }: SectionProps) {
  // The range is divided by 1000 for display, but moves are stored just as the slider reports
  // them. It must therefore report full amounts, or the draft would mix units.
  const { range, onMove, onPostChange } = useDraggedRange(
    [draft.priceMinValue, draft.priceMaxValue],
    ([priceMinValue, priceMaxValue]) => onChange({ priceMinValue, priceMaxValue }),
  );
  return (
    <Slider
      filterText="filter_label_32"
      headingIcon={AppIcons.PRICE_TAG_ICON}
      min={PRICE_MIN}
      max={PRICE_MAX}
      range={range.map(inThousands)}
      onPriceValueChanged={onMove}
      onPostChange={onPostChange}
    />
  );
}

export function YearSection({ draft, onChange }: SectionProps) {
  // Years go to the slider unscaled, and the upper bound is asked for on each render instead of
  // being a constant like YEAR_MIN.
  const { range, onMove, onPostChange } = useDraggedRange(
    [draft.yearMinValue, draft.yearMaxValue],
    ([yearMinValue, yearMaxValue]) => onChange({ yearMinValue, yearMaxValue }),
  );
  return (
    <Section>
      <Slider
        filterText="filter_label_21"
        headingIcon={AppIcons.CALENDAR_ICON}
        min={YEAR_MIN}
        max={getMaxYear()}
        range={range}
        onYearValueChanged={onMove}
        onPostChange={onPostChange}
      />
    </Section>
  );
}

export function MileageSection({ draft, onChange }: SectionProps) {
  // Mileage follows the price slider's rule: thousands on display, full amounts in the draft.
  const { range, onMove, onPostChange } = useDraggedRange(
    [draft.mileageMinValue, draft.mileageMaxValue],
    ([mileageMinValue, mileageMaxValue]) => onChange({ mileageMinValue, mileageMaxValue }),
  );
  return (
    <Section>
      <Slider
        filterText="filter_label_22"
        headingIcon={AppIcons.MILEAGE_ICON}
        min={MILEAGE_MIN}
        max={MILEAGE_MAX}
        range={range.map(inThousands)}
        onMileageValueChanged={onMove}
        onPostChange={onPostChange}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  modes: { marginTop: 5, marginBottom: 25 },
  card: { marginBottom: 25 },
});
