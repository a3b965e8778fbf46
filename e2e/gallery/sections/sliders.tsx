/*
 * Runs the one slider component in six setups, from price to interest. Each `Sample` owns its
 * range and its count of moves: the slider reports new values, the sample scales them back to
 * track units, stores them and feeds them in again.
 */
import { useState } from 'react';
import { Slider, type SliderProps } from '@/components/slider/slider';
import { AppIcons } from '@/constants/app-icons';
import { Specimen } from '../specimen';

type SampleProps = SliderProps & {
  name: string;
  /** What the mode multiplies the track's values by. */
  unit?: number;
};

function Sample({ name, unit = 1, ...slider }: SampleProps) {
  // The prop only seeds the state. Below, `range` comes after the spread, so the stored value wins
  // over the initial one.
  const [range, setRange] = useState(slider.range);
  const [moves, setMoves] = useState(0);
  // The rest parameter lets one handler serve sliders with one value and with two. With a unit of
  // 1000, `take(40000, 120000)` stores [40, 120], and the report multiplies back to "40000 to
  // 120000". Without the division, the values would return to the slider a thousand times too
  // large.
  const take = (...values: number[]) => setRange(values.map((value) => value / unit));

  return (
    <Specimen name={name} report={`${range.map((value) => value * unit).join(' to ')}, ${moves} moves`}>
      <Slider
        {...slider}
        range={range}
        onYearValueChanged={take}
        onMileageValueChanged={take}
        onPriceValueChanged={take}
        onEMIValueChanged={take}
        onDownPaymentValueChanged={take}
        onInterestRateValueChanged={take}
        onPostChange={() => setMoves((before) => before + 1)}
      />
    </Specimen>
  );
}

export function Sliders() {
  // Track values are in thousands, so a `max` of 300 stands for 300,000 and a step for 10,000.
  // `unit` stops at `Sample` and is not passed on to the slider.
  const thousands = { min: 0, stepsValue: 10, unit: 1000 };
  return (
    <>
      <Sample
        {...thousands}
        name="Slider: price"
        filterText="filter_label_32"
        headingIcon={AppIcons.IC_TAG}
        max={300}
        range={[0, 300]}
      />
      <Sample
        {...thousands}
        name="Slider: mileage, without overlap"
        filterText="filter_label_22"
        headingIcon={AppIcons.TEST_DRIVE}
        max={200}
        range={[40, 120]}
        allowOverlap={false}
      />
      <Sample
        name="Slider: year"
        filterText="filter_label_21"
        headingIcon={AppIcons.IC_DETAIL_CALENDER}
        min={2006}
        max={2026}
        range={[2016, 2016]}
      />
      <Sample
        name="Slider: instalment"
        filterText="monthly"
        min={0}
        max={10}
        stepsValue={0.1}
        range={[1.5, 10]}
      />
      <Sample
        name="Slider: down payment, from a list"
        filterText="filter_label_16"
        min={17}
        max={68}
        optionsArray={[17, 20, 25, 40, 68]}
        range={[17]}
      />
      <Sample
        name="Slider: interest"
        filterText="interest_rate_label"
        min={2}
        max={8}
        stepsValue={0.1}
        range={[3.5]}
      />
    </>
  );
}
