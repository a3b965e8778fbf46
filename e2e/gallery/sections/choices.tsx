/*
 * Shows the controls that pick one or more values: makes, a sort order, a loan period and a
 * tooltip to confirm. The values live in this section's state and are passed back to the controls,
 * so a choice is visible both in the control and in the report. The makes come from the remote
 * configuration object, which has to be filled before `MakesFilter` renders.
 */
import { useState } from 'react';
import { QZButtonGroup } from '@/components/buttons/qz-button-group';
import { BlueTooltip } from '@/components/toasts/blue-tooltip';
import { FirebaseManager } from '@/config/firebase-manager';
import { translate } from '@/config/translate';
import { AppImages } from '@/constants/app-images';
import { LoanPeriodItemContainer } from '@/widgets/loan-period/loan-period-item-container';
import { MakesFilter } from '@/widgets/makes-filter/makes-filter';
import { picturePaths } from '../../../local-backend/picture-paths';
import { Specimen } from '../specimen';

/** The gallery loads no configuration. */
function offerPopularMakes() {
  // Replaces the whole list, so running it again gives the same result. The logo path is looked up
  // by the lower-case name, "bmw" for "BMW", and the leading slash makes it relative to the root
  // of the site rather than to the current page.
  FirebaseManager.sharedInstance.remoteConfig.popular_make_logos_to_app_home_screen = [
    'Toyota',
    'Nissan',
    'Mercedes',
    'BMW',
    'Kia',
  ].map((en_name) => ({
    en_name,
    logo: `/${picturePaths.makeLogo(en_name.toLowerCase())}`,
    width: 32,
    height: 32,
  }));
}

export function Choices() {
  // Used for its timing, not its state: React calls the initializer during the first render,
  // before the children render, so `MakesFilter` finds the makes at once. An effect would run
  // after that first render.
  useState(offerPopularMakes);
  const [order, setOrder] = useState(0);
  // Both loan period pickers share this value, so a choice in one moves the other. The start value
  // of 3 is also the limit given to the second picker.
  const [years, setYears] = useState(3);
  const [tapped, setTapped] = useState('');
  // A tapped make is appended, so "Toyota" followed by "Kia" reports "Toyota, Kia". An item with
  // `moreMake` set empties the selection instead.
  const [chosen, setChosen] = useState<string[]>([]);
  const [confirmations, setConfirmations] = useState(0);

  return (
    <>
      <Specimen name="MakesFilter, on the home screen" report={tapped} onDark edgeToEdge>
        <MakesFilter anyMake applyMakesFilter={({ en_name }) => setTapped(en_name)} />
      </Specimen>
      <Specimen name="MakesFilter, in the filter form" report={chosen.join(', ')} edgeToEdge>
        <MakesFilter
          filterScreen
          filterScreenData={chosen}
          applyMakesFilter={({ en_name, moreMake }) => setChosen(moreMake ? [] : [...chosen, en_name])}
        />
      </Specimen>
      <Specimen name="QZButtonGroup" edgeToEdge>
        <QZButtonGroup
          isDynamic
          label="filter_label_8"
          buttons={['filter_low_to_high', 'filter_high_to_low']}
          selectedIndex={order}
          onPress={setOrder}
        />
      </Specimen>
      <Specimen name="LoanPeriodItemContainer" report={`${years} years`}>
        <LoanPeriodItemContainer selectedLoanPeriod={years} onLoanPeriodChanged={setYears} />
        <LoanPeriodItemContainer
          maxLoanPeriodYear={3}
          selectedLoanPeriod={years}
          onLoanPeriodChanged={setYears}
        />
      </Specimen>
      <Specimen name="BlueTooltip" report={`${confirmations} confirmed`}>
        <BlueTooltip
          description={translate('seller_notify_tooltip_text')}
          icon={AppImages.IC_TOOLTIP_BG_RIGHT}
          onPress={() => setConfirmations(confirmations + 1)}
        />
      </Specimen>
    </>
  );
}
