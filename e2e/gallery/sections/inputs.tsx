/*
 * Shows the text inputs in working form: search, sign-in fields, labelled fields and a number
 * stepper. Every group is a component with its own state, so typing in one doesn't re-render the
 * others. The editable fields are controlled: their text goes into state through the change
 * handler and comes back as `value`, and error conditions are worked out here rather than in the
 * inputs.
 */
import { useRef, useState } from 'react';
import { PressArea } from '@/components/buttons/press-area';
import { FloatingInputField } from '@/components/inputs/floating-input-field';
import { type InputFieldHandle, InputFieldWithLabel } from '@/components/inputs/input-field-with-label';
import { InputWIthIncrementDecrement } from '@/components/inputs/input-with-increment-decrement';
import { SearchInput, type SearchInputHandle } from '@/components/inputs/search-input';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { Specimen, say } from '../specimen';

export function Inputs() {
  return (
    <>
      <Search />
      <SignInFields />
      <LabelledFields />
      <Stepper />
    </>
  );
}

/**
 * Pairs a field that can't be edited with a real one. Pressing the first focuses the second
 * through the ref, as a search bar does that merely leads to the search.
 */
function Search() {
  const field = useRef<SearchInputHandle>(null);
  const [text, setText] = useState('');
  // Kept apart from `text` so that the report changes on submit, not at each keystroke.
  const [sought, setSought] = useState('');

  // The optional call does nothing while the ref is still empty, before the second field has
  // mounted. `autoFocus={false}` keeps the gallery from taking the focus, and with it opening the
  // keyboard, when the page loads.
  return (
    <Specimen name="SearchInput" report={sought} onDark>
      <PressArea
        aria-label={say('Open the search', 'افتح البحث')}
        onPress={() => field.current?.requestFocus()}
      >
        <SearchInput editable={false} value={say('Nissan Patrol', 'نيسان باترول')} />
      </PressArea>
      <SearchInput
        ref={field}
        autoFocus={false}
        placeholder={say('Make or model', 'الماركة أو الموديل')}
        value={text}
        clearIcon={<Icon source={AppIcons.IC_WHITE_CROSS} size={18} />}
        onChangeText={setText}
        onSubmitEditing={() => setSought(text)}
      />
    </Specimen>
  );
}

function SignInFields() {
  // Focus for the phone and name fields is held here and passed down as `focused`. Submitting the
  // phone number sets it to "name", which moves the user on. The handlers for `onFocus` must keep
  // it in step when a field is tapped directly.
  const [focus, setFocus] = useState<'phone' | 'name'>();
  const [phone, setPhone] = useState('');
  const [name, setName] = useState('');
  const [email, setEmail] = useState('omar@');
  // Set when editing ends, so nobody is told off while still typing. The text is taken from the
  // event and needs at least 9 characters: 8 digits mark the number as wrong, 9 clear the mark.
  // Between two edits the last verdict stands.
  const [isPhoneWrong, setPhoneWrong] = useState(false);

  // On the phone field `rightComponent` is true once something has been typed; on the email field
  // it is constantly on.
  return (
    <Specimen name="FloatingInputField">
      <FloatingInputField
        phoneNumberInput
        label={say('Mobile number', 'رقم الجوال')}
        errorText={say('Invalid number', 'رقم غير صحيح')}
        placeholder="501234567"
        keyboardType="numeric"
        value={phone}
        error={isPhoneWrong}
        rightComponent={phone !== ''}
        focused={focus === 'phone'}
        parentContainerStyles={{ marginTop: 8, marginBottom: 14 }}
        onChange={setPhone}
        onFocus={() => setFocus('phone')}
        onEndEditing={({ nativeEvent }) => setPhoneWrong(nativeEvent.text.length < 9)}
        onSubmitEditing={() => setFocus('name')}
      />
      <FloatingInputField
        label={say('Full name', 'الاسم الكامل')}
        placeholder={say('As on your ID', 'كما في الهوية')}
        value={name}
        focused={focus === 'name'}
        parentContainerStyles={{ marginBottom: 14 }}
        onChange={setName}
        onFocus={() => setFocus('name')}
      />
      <FloatingInputField
        rightComponent
        label={say('Email', 'البريد الإلكتروني')}
        errorText={say('Invalid email', 'بريد غير صحيح')}
        autoCapitalize="none"
        value={email}
        error={!/.@.+\../.test(email)}
        parentContainerStyles={{ marginBottom: 0 }}
        onChange={setEmail}
      />
    </Specimen>
  );
}

/**
 * Covers a password field with an action beside its label, a read-only field and a multi-line one.
 * The action reaches the password input through the ref's `setFocus`. The read-only field has no
 * visible label, so it carries an `aria-label`.
 */
function LabelledFields() {
  const field = useRef<InputFieldHandle>(null);
  // Five characters, below the minimum of 8, so the error is visible from the start. It is judged
  // again on each change and goes away at the eighth character.
  const [password, setPassword] = useState('short');
  const [notes, setNotes] = useState('');

  // The notes field sets its alignment by language itself: right for right-to-left, otherwise
  // left.
  return (
    <Specimen name="InputFieldWithLabel">
      <InputFieldWithLabel
        ref={field}
        secureTextEntry
        fieldLabel={say('Password', 'كلمة المرور')}
        rightComponent={
          <PressArea onPress={() => field.current?.setFocus()}>
            <Text>{say('Change', 'تغيير')}</Text>
          </PressArea>
        }
        leftIcon={<Icon avoidTransform source={AppIcons.IC_PROFILE_PASSWORD} size={20} />}
        value={password}
        errorMessage={password.length < 8 ? say('At least 8 characters', '8 أحرف على الأقل') : ''}
        onChangeText={setPassword}
      />
      <InputFieldWithLabel
        editable={false}
        aria-label={say('Seller phone', 'هاتف البائع')}
        value="+971 50 123 4567"
        rightIcon={() => <Icon avoidTransform source={AppIcons.IC_PHONE_RECIEVER} size={20} />}
      />
      <InputFieldWithLabel
        multiline
        lines={3}
        height={90}
        borderRadius={16}
        placeholder={say('Anything a buyer should know', 'ما يهم المشتري معرفته')}
        inputStyle={{ textAlign: isRTL() ? 'right' : 'left' }}
        value={notes}
        onChangeText={setNotes}
      />
    </Specimen>
  );
}

function Stepper() {
  // Kept as a number, which the buttons can add to, and turned into text for the field. It starts
  // exactly at the minimum: no error shows at 45,000, while one step down gives 44,500 and brings
  // it up.
  const [amount, setAmount] = useState(45_000);

  // Steps are 500 either way, and `Math.max` stops the way down at 0: from 300 the result is 0,
  // not -200. Because 0 is falsy, the field isn't given the text "0". Values under the minimum are
  // kept and marked with the error, not corrected.
  return (
    <Specimen name="InputWIthIncrementDecrement">
      <InputWIthIncrementDecrement
        placeholder={say('Asking price', 'السعر المطلوب')}
        leftIcon={<Icon avoidTransform source={AppIcons.SELL_TAB_ICON} size={20} />}
        maxLength={9}
        value={amount ? String(amount) : ''}
        errorMessage={amount < 45_000 ? say('At least 45,000', '45,000 على الأقل') : ''}
        onChangeText={(digits) => setAmount(Number(digits))}
        incrementPressed={() => setAmount(amount + 500)}
        decrementPressed={() => setAmount(Math.max(amount - 500, 0))}
      />
    </Specimen>
  );
}
