/*
 * Checks, through real rendered controls, that the second of two quick presses is dropped only
 * when something new has come under the finger. Each row scripts its presses, the controls report
 * to `told`, and the calls collected there must match the row's last list.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { InlineLink } from '../texts/inline-link';
import { Pressable } from './pressable';

jest.mock('@/platform/device/touch', () => jest.requireActual('@/platform/device/touch.native'));

const told = jest.fn();

/** Its first press puts another button in the same place, and so does its link. */
function Opener({ name }: { name: string }) {
  // Opening changes the button's key, so React mounts a new button in place of the old one.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <InlineLink
        onPress={() => {
          told('link');
          setOpen(true);
        }}
      >
        link
      </InlineLink>
      <Pressable role="button" onPress={() => told('lasting')}>
        <Text>lasting</Text>
      </Pressable>
      <Pressable
        key={`${name} ${isOpen}`}
        role="button"
        onPress={() => {
          told(isOpen ? 'new' : 'old');
          setOpen(true);
        }}
      >
        <Text>{isOpen ? 'new' : 'old'}</Text>
      </Pressable>
    </>
  );
}

/**
 * The last press is remembered at module level and outlives a test, so each row starts 10 seconds
 * after the row before, well outside the 300 ms window.
 */
let start = 0;

test.each([
  ['a double tap, and the third of three', ['old 0', 'new 100', 'new 299'], ['old']],
  ['a double tap on words in a text', ['link 0', 'new 100'], ['link']],
  ['the next tap, however late it is handled', ['old 0', 'new 300'], ['old', 'new']],
  ['a tap in another place', ['old 0', 'new 100 44'], ['old', 'new']],
  ['a control that was there before', ['old 0', 'lasting 100', 'lasting 200'], ['old', 'lasting', 'lasting']],
  ['a screen reader, which brings no touch', ['old 0', 'new', 'new 100'], ['old', 'new']],
])(
  'of two quick presses the second counts only where nothing has come: %s',
  async (name, presses, expected) => {
    told.mockClear();
    start += 10_000;
    await render(<Opener name={name} />);
    for (const press of presses) {
      // "new 100 44" presses `new` at start + 100 with pageX 44, just far enough to count. A press
      // without a time gets no timestamp.
      const [control = '', afterMs, pageX = 0] = press.split(' ');
      const timestamp = afterMs ? start + Number(afterMs) : undefined;
      await fireEvent.press(screen.getByText(control), {
        nativeEvent: { timestamp, pageX: Number(pageX), pageY: 0 },
      });
    }
    expect(told.mock.calls.flat()).toEqual(expected);
  },
);
