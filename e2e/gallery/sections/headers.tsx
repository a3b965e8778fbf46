/*
 * Shows the header with a back arrow and an action, without the arrow, and with a two-line title
 * in place of the plain one. Presses are reported under the first header, including those on the
 * back arrow of the last one.
 */
import { useState } from 'react';
import { CustomHeader } from '@/components/headers/custom-header';
import { MultiLineHeader } from '@/components/headers/multi-line-header';
import { translate } from '@/config/translate';
import { Specimen, say } from '../specimen';

export function Headers() {
  const [pressed, setPressed] = useState('');
  // Stands in for navigation, so pressing back changes the report and leaves the gallery open.
  const goBack = () => setPressed('back');

  // `title` gets text already run through `translate`, whereas `rightButtonText` gets the bare key
  // `filter_label_20`. The two-line title uses a long car name, to test how it copes with little
  // room.
  return (
    <>
      <Specimen name="CustomHeader" report={pressed} edgeToEdge>
        <CustomHeader
          whiteback
          title={translate('filter_label_1')}
          rightButtonText="filter_label_20"
          onBackPress={goBack}
          onRightButton={() => setPressed('action')}
        />
      </Specimen>
      <Specimen name="CustomHeader without the arrow" edgeToEdge>
        <CustomHeader hideBackButton title={translate('notification')} />
      </Specimen>
      <Specimen name="CustomHeader with a MultiLineHeader" edgeToEdge>
        <CustomHeader
          onBackPress={goBack}
          customTitleComponent={() => (
            <MultiLineHeader
              upperLineText={say(
                'Mercedes-Benz GLE 450 4MATIC AMG Premium Plus',
                'مرسيدس بنز جي إل إي 450 بريميوم بلس بالدفع الرباعي',
              )}
              lowerLineText={say('AED 245,000', '245,000 درهم')}
            />
          )}
        />
      </Specimen>
    </>
  );
}
