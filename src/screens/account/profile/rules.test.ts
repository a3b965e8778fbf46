/*
 * Checks the rules of the profile form by replaying edits without a screen. Each row folds its
 * edits with `editProfile` and lays the result over the form that `setUserdata` makes of the
 * stored profile, just as the profile hook does. The first table asks whether there is something
 * to save, the second which entries outlive a finished save.
 */
import { checkButtonState, editProfile, type ProfileEdit, type ProfileForm, setUserdata } from './rules';

const OWN = '500000101';
const OTHER = '507654321';

const name = (text: string): ProfileEdit => ({ type: 'name', text });
const email = (text: string): ProfileEdit => ({ type: 'email', text });
const number = (text: string): ProfileEdit => ({ type: 'number', text });
/**
 * Leaving the field is an edit of its own, since an emptied number may be saved only after that.
 */
const leave: ProfileEdit = { type: 'numberLeft' };
const tick: ProfileEdit = { type: 'option', isTicked: true };
const untick: ProfileEdit = { type: 'option', isTicked: false };

// The columns are the title, the stored WhatsApp number, the edits in their order and whether
// saving is allowed.
test.each<[string, string, ProfileEdit[], boolean]>([
  ['nothing', '', [], false],
  ['a new name', '', [name('Layla H')], true],
  ['a name of one letter', '', [name('L')], false],
  ['only case and blanks', '', [name(' LAYLA '), email('Layla@example.com')], false],
  ['a new e-mail address', '', [email('l@example.com')], true],
  ['a new name beside an empty e-mail address', '', [name('Lina'), email('')], false],
  ['another number', '', [number(OTHER)], true],
  ["this country's number in place of a neighbour's", `966${OTHER}`, [number(OTHER)], true],
  ['the own number, typed', '', [number(OWN)], false],
  ['half a number', '', [number('5076'), leave], false],
  ['an emptied number that is still being typed', OTHER, [number('')], false],
  ['an emptied number that was left', OTHER, [number(''), leave], true],
  ['the option ticked', '', [tick], true],
  ['the option ticked over a stored number', OTHER, [tick], true],
  ['the option ticked over half a number', '', [number('5076'), tick], true],
  ['the option taken off', `971${OWN}`, [untick], true],
])('%s (stored WhatsApp number %j)', (_, alternatePhone, edits, canSave) => {
  // The blank after the stored name is deliberate: the row without edits would fail if it counted
  // as a change.
  const stored = { name: 'Layla ', email: 'layla@example.com', phone: OWN, alternatePhone };

  const form = { ...setUserdata(stored), ...edits.reduce(editProfile, {}) };
  expect(checkButtonState(form, stored)).toBe(canSave);
});

test.each<[string, ProfileEdit[], Partial<ProfileForm>]>([
  ['nothing', [], { name: 'Lina', whatsappNumber: OWN, toggleWhatsappOption: true }],
  ['the old name again', [name('Layla')], { name: 'Layla', email: 'layla@example.com' }],
  ['half an e-mail address', [email('l@')], { name: 'Lina', email: 'l@', emailError: true }],
  [
    'the option taken off',
    [untick],
    { toggleWhatsappOption: false, wasOptionTouched: true, whatsappNumber: '' },
  ],
])('after a save, with %s entered since', (_, edits, expected) => {
  const stored = { name: 'Layla', email: 'layla@example.com', phone: OWN, alternatePhone: '' };
  // What is on the form when the save starts: a name with a blank at its end, and the ticked
  // option.
  const typed = [name('Lina '), tick].reduce(editProfile, {});
  const sent = { ...setUserdata(stored), ...typed };
  // Mirrors what the hook sends for that form: the trimmed name, and the user's own number for
  // WhatsApp.
  const saved = { ...stored, name: 'Lina', alternatePhone: OWN };

  // The end of the save comes last, with the form as it was sent. Without other edits, "Lina "
  // still equals the sent name and is dropped, so the form shows the stored "Lina".
  const since = [...edits, { type: 'saved', sent } as const].reduce(editProfile, typed);
  const form = { ...setUserdata(saved), ...since };
  expect(form).toMatchObject(expected);
  // Whatever was entered since can be saved in its turn, unless it is invalid. Without such
  // entries the button goes off.
  expect(checkButtonState(form, saved)).toBe(edits.length > 0 && !form.emailError);
});
