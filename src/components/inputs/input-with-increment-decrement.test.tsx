/*
 * Checks which digits `onChangeText` receives when raw text is typed into the field.
 */
import { runAs } from '@test/run-as';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { InputWIthIncrementDecrement } from './input-with-increment-decrement';

// The first text loses its comma and its letter. The second changes from Arabic digits to Latin
// ones and drops the leading zero.
test.each([
  ['12,5a0', '1250'],
  ['٠١٢٣', '123'],
])('typing %j gives the owner %j', async (typed, digits) => {
  runAs();
  const onChangeText = jest.fn();
  await render(
    <InputWIthIncrementDecrement
      placeholder="Price"
      incrementPressed={jest.fn()}
      decrementPressed={jest.fn()}
      onChangeText={onChangeText}
    />,
  );
  await fireEvent.changeText(screen.getByPlaceholderText('Price'), typed);
  expect(onChangeText).toHaveBeenCalledWith(digits);
});
