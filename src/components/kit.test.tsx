import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type AccessibilityActionInfo, AccessibilityInfo, LayoutAnimation, StatusBar } from 'react-native';
import { FirebaseManager } from '@/config/firebase-manager';
import { setI18nConfig } from '@/config/translate';
import { TranslationManager } from '@/config/translation-manager';
import { system } from '@/platform/device/system';
import { NavCard } from './cards/nav-card';
import { FocusAwareStatusBar } from './headers/focus-aware-status-bar';
import { InputFieldWithLabel } from './inputs/input-field-with-label';
import { RegionBasedAccess } from './layout/region-based-access';
import { CustomImage } from './pictures/custom-image';
import { BottomSheet } from './sheets/bottom-sheet';
import { SellerSlider } from './slider/seller-slider';
import { Slider } from './slider/slider';
import { CollapsableTagItem } from './tags/collapsable-tag-item';
import { Text } from './texts/text';

function speak(language: 'en' | 'ar') {
  TranslationManager.sharedInstance.updateAppLanguage(language);
  setI18nConfig('uae', language);
}

const choose = (actionName?: string) =>
  fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName } });
const stepUp = () => choose('increment');

jest.useFakeTimers();
beforeEach(() => speak('en'));
afterEach(() => jest.restoreAllMocks());

describe('Text', () => {
  const light = { fontFamily: 'PlusJakartaSans-Light', fontWeight: '700' } as const;

  test.each([
    ['ar', {}, { fontFamily: 'Changa-Regular', fontSize: 12 }],
    [
      'ar',
      { style: [{ fontSize: 20 }, light] },
      { fontFamily: 'Changa-Bold', fontSize: 20, fontWeight: undefined },
    ],
    ['en', { style: light, customFontFamily: true }, light],
  ] as const)('in %s with %j', async (language, props, style) => {
    speak(language);
    await render(<Text {...props}>sample</Text>);
    expect(screen.getByText('sample')).toHaveStyle(style);
  });

  test('on an iPhone a weight brings its face, but none in the place of a given one', async () => {
    jest.replaceProperty(system, 'os', 'ios');
    await render(<Text style={{ fontWeight: '700' }}>heavy</Text>);
    expect(screen.getByText('heavy')).toHaveStyle({ fontFamily: 'PlusJakartaSans-Bold' });
    await render(<Text style={light}>given</Text>);
    expect(screen.getByText('given')).toHaveStyle(light);
  });

  test("follows the server's wording when it arrives later", async () => {
    await render(<Text isDynamic>seen_car</Text>);
    expect(screen.getByText('Seen')).toBeOnTheScreen();
    await act(() =>
      TranslationManager.sharedInstance.updateObject({ seen_car: { en: 'Viewed', ar: 'شوهدت' } }),
    );
    expect(screen.getByText('Viewed')).toBeOnTheScreen();
  });
});

test('an iPhone reads out the pictures that have a name', async () => {
  jest.replaceProperty(system, 'os', 'ios');
  await render(<CustomImage source="sunroof.png" alt="Sunroof" />);
  expect(screen.getByLabelText('Sunroof')).toHaveProp('accessible', true);
});

test.each([
  ['enable_finance', '1', true],
  ['enable_finance', 'abc', true],
  ['enable_finance', '0', false],
  ['enable_finance', '0.0', false],
  ['enable_finance', '', false],
  ['enable_finance', undefined, false],
  ['shown', '0', true],
  [0, '1', false],
  ['', '1', false],
] as const)('the gate %j, with the switch at %j, shows its content: %s', async (slug, value, isShown) => {
  FirebaseManager.sharedInstance.remoteConfig = { enable_finance: value };
  await render(
    <RegionBasedAccess slug={slug}>
      <Text>finance</Text>
    </RegionBasedAccess>,
  );
  expect(screen.queryByText('finance') !== null).toBe(isShown);
});

test('only the screen on top sets the status bar', async () => {
  const pushed = jest.spyOn(StatusBar, 'pushStackEntry');
  const popped = jest.spyOn(StatusBar, 'popStackEntry');
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<{ top: undefined }>();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="below">{() => <FocusAwareStatusBar barStyle="light-content" />}</Stack.Screen>
        <Stack.Screen name="top">{() => <FocusAwareStatusBar barStyle="dark-content" />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigation.navigate('top'));
  await act(() => navigation.goBack());
  expect(pushed.mock.calls.map(([{ barStyle }]) => barStyle)).toEqual([
    'light-content',
    'dark-content',
    'light-content',
  ]);
  expect(popped).toHaveBeenCalledTimes(2);
});

test('a sheet reads `open` only when it is mounted', async () => {
  const sheet = (open: boolean) => (
    <BottomSheet open={open} height={200}>
      <Text>inside</Text>
    </BottomSheet>
  );
  await render(sheet(true));
  expect(screen.getByText('inside')).toBeOnTheScreen();
  await render(sheet(false));
  await screen.rerender(sheet(true));
  expect(screen.queryByText('inside')).toBeNull();
});

test('a slider keeps what was moved until its owner hands over a new range', async () => {
  const slider = (range: number[]) => (
    <Slider filterText="interest_rate_label" min={1} max={9} range={range} />
  );
  const range = [3];
  await render(slider(range));
  await stepUp();
  await screen.rerender(slider(range));
  expect(screen.getByText('4.0%')).toBeOnTheScreen();
  await screen.rerender(slider([7]));
  expect(screen.getByText('7.0%')).toBeOnTheScreen();
  await screen.rerender(slider(range));
  expect(screen.getByText('3.0%')).toBeOnTheScreen();
});

test.each([
  ['en', 'Increase more', 'Decrease more'],
  ['ar', 'زيادة أكبر', 'إنقاص أكبر'],
] as const)('a screen reader moves a slider by a tenth too, in %s', async (language, more, less) => {
  speak(language);
  const told = jest.fn();
  await render(
    <SellerSlider
      sliderType="price"
      min={0}
      max={20_000}
      stepsValue={500}
      range={[5000]}
      onPriceValueChange={told}
    />,
  );
  const { accessibilityActions } = screen.getByRole('slider').props;
  for (const label of [more, more, less])
    await choose(
      accessibilityActions.find((action: AccessibilityActionInfo) => action.label === label)?.name,
    );
  expect(told.mock.calls).toEqual([['7000'], ['9000'], ['7000']]);
});

test('what is newly wrong with fields is read out once, and all of it', async () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const form = (...errors: (string | undefined)[]) => (
    <>
      {errors.map((errorMessage, field) => (
        <InputFieldWithLabel key={field} errorMessage={errorMessage} />
      ))}
    </>
  );
  await render(form('Too old', undefined, undefined));
  await screen.rerender(form('Too old', 'Too short', 'Not a number'));
  await screen.rerender(form('Too old', 'Too short', undefined));
  expect(said.mock.calls).toEqual([['Too short\nNot a number']]);
});

test('a seller slider whose owner fails stays as it was', async () => {
  const fail = jest.fn(() => {
    throw new Error('no such car');
  });
  await render(
    <SellerSlider
      sliderType="price"
      min={0}
      max={9000}
      stepsValue={500}
      range={[4000]}
      onPriceValueChange={fail}
    />,
  );
  await stepUp();
  expect(fail).toHaveBeenCalledWith('4500');
  expect(screen.getByText('AED 4,000')).toBeOnTheScreen();
});

test.each([
  [{ source: 'DetailScreen' }, 'Photo', true],
  [{ source: 'DetailScreen', reserveCar: true }, 'photo', true],
  [{ source: 'SellerAdList' }, 'photo', false],
  [{ source: 'other', isDynamic: true }, 'Photo', false],
])('a navigation card with %j reads %j', async (props, subText, hasBottomText) => {
  await render(<NavCard {...props} subText="photo" bottomText="below" />);
  expect(screen.getByText(subText)).toBeOnTheScreen();
  expect(screen.queryByText('below') !== null).toBe(hasBottomText);
});

test('a chip animates the layout only when it expands or collapses', async () => {
  const animate = jest.spyOn(LayoutAnimation, 'configureNext');
  await render(<CollapsableTagItem label="one" isExpanded />);
  await screen.rerender(<CollapsableTagItem label="two" isExpanded />);
  expect(animate).not.toHaveBeenCalled();
  await screen.rerender(<CollapsableTagItem label="two" isExpanded={false} />);
  expect(animate).toHaveBeenCalledTimes(1);
});
