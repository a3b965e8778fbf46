/*
 * Renders the report in three states and checks which texts appear, and that the heading is there
 * exactly when one of them is.
 */
import { render, screen } from '@testing-library/react-native';
import { InspectionReport } from './inspection-report';

/**
 * Zero in both stats means no findings, so 'Body' must not show in any case.
 */
const nothingFound = { carBody: { heading: 'Body', stats: { yes: 0, wrong: 0 } } };
const failedOnly = { ...nothingFound, roadTest: { heading: 'Road', stats: { yes: 0, wrong: 2 } } };

test.each([
  ['an empty report is left out', nothingFound, true, []],
  ['a car without an inspection says so', nothingFound, false, ['Contact Seller']],
  [
    'a category with failed points alone has its card',
    failedOnly,
    true,
    ['Road', '2', 'Scratches & Defects'],
  ],
])('%s', async (_, data, showInspection, shown) => {
  await render(
    <InspectionReport
      data={data}
      scratches={{}}
      imagesServerName=""
      algoliaData={{}}
      showInspection={showInspection}
      onCallMePressed={() => {}}
    />,
  );

  const texts = ['Body', 'Road', '0', '2', 'Scratches & Defects', 'Contact Seller'];
  // The filter keeps the order of texts, so an expected list must follow it too.
  expect(texts.filter((text) => screen.queryByText(text))).toEqual(shown);
  expect(screen.queryByText('Inspection Report') !== null).toBe(shown.length > 0);
});
