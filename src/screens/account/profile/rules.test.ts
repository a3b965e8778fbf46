import { checkButtonState, editProfile, type ProfileEdit, setUserdata } from './rules';

const OWN = '500000101';
const OTHER = '507654321';

const name = (text: string): ProfileEdit => ({ type: 'name', text });
const email = (text: string): ProfileEdit => ({ type: 'email', text });
const number = (text: string): ProfileEdit => ({ type: 'number', text });
const leave: ProfileEdit = { type: 'numberLeft' };
const tick: ProfileEdit = { type: 'option', isTicked: true };
const untick: ProfileEdit = { type: 'option', isTicked: false };

test.each<[string, string, ProfileEdit[], boolean]>([
  ['nothing', '', [], false],
  ['a new name', '', [name('Layla H')], true],
  ['a name of one letter', '', [name('L')], false],
  ['only case and blanks', '', [name(' LAYLA '), email('Layla@example.com')], false],
  ['a new e-mail address', '', [email('l@example.com')], true],
  ['a new name beside an empty e-mail address', '', [name('Lina'), email('')], false],
  ['another number', '', [number(OTHER)], true],
  ['the own number, typed', '', [number(OWN)], false],
  ['half a number', '', [number('5076'), leave], false],
  ['an emptied number that is still being typed', OTHER, [number('')], false],
  ['an emptied number that was left', OTHER, [number(''), leave], true],
  ['the option ticked', '', [tick], true],
  ['the option ticked over a stored number', OTHER, [tick], true],
  ['the option ticked over half a number', '', [number('5076'), tick], true],
  ['the option taken off', `971${OWN}`, [untick], true],
])('%s (stored WhatsApp number %j)', (_, alternatePhone, edits, canSave) => {
  const stored = { name: 'Layla ', email: 'layla@example.com', phone: OWN, alternatePhone };

  expect(checkButtonState(edits.reduce(editProfile, setUserdata(stored)), stored)).toBe(canSave);
});
