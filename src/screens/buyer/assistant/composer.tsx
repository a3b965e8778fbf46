import { useRef, useState } from 'react';
import {
  Keyboard,
  StyleSheet,
  type TextInputInstance,
  type TextInputKeyPressEvent,
  View,
} from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { TextField } from '@/components/inputs/text-field';
import { Icon } from '@/components/pictures/icon';
import { useTranslate } from '@/config/translate';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { system } from '@/platform/device/system';
import { userActs } from '@/platform/device/user-acts';

type ComposerProps = {
  /** A text key. */
  placeholder: string;
  maxLength: number;
  text: string;
  canSend: boolean;
  onChangeText: (text: string) => void;
  onSend: () => void;
};

const { colors } = AppTheme;
const LINE = 22;
const SIZE = 44;

/** What the browser says of a key, beyond what a phone does. */
type BrowserKey = { key: string; shiftKey?: boolean; isComposing?: boolean; keyCode?: number };

/** Of a key that an input method still takes for itself. Safari says it in no other way. */
const COMPOSING = 229;

/** A field that grows with its text, up to four lines, and the button that sends it. */
export function Composer({ placeholder, maxLength, text, canSend, onChangeText, onSend }: ComposerProps) {
  const translate = useTranslate();
  const field = useRef<TextInputInstance>(null);
  // A phone's field grows by itself; the browser's has to be told.
  const [textHeight, setTextHeight] = useState(LINE);
  if (text === '' && textHeight !== LINE) setTextHeight(LINE);

  /** With Shift it breaks the line. */
  function sendOnEnter(event: TextInputKeyPressEvent) {
    const { key, shiftKey, isComposing, keyCode }: BrowserKey = event.nativeEvent;
    if (key !== 'Enter' || shiftKey || isComposing || keyCode === COMPOSING) return;
    event.preventDefault();
    if (!canSend) return;
    userActs.note();
    onSend();
  }

  function onSendPress() {
    // In the browser the caret stays for the next text, as after Enter.
    if (system.isBrowser) field.current?.focus();
    else Keyboard.dismiss();
    onSend();
  }

  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <TextField
          ref={field}
          multiline
          aria-label={translate(placeholder)}
          placeholder={translate(placeholder)}
          maxLength={maxLength}
          value={text}
          onChangeText={onChangeText}
          onKeyPress={system.isBrowser ? sendOnEnter : undefined}
          onContentSizeChange={({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height)}
          style={[styles.field, system.isBrowser && { height: textHeight }]}
        />
      </View>
      <PressArea
        aria-label={translate('send_label')}
        disabled={!canSend}
        onPress={onSendPress}
        style={!canSend && styles.idle}
      >
        <Icon source={AppImages.SEND_BUTTON} size={SIZE} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 10 },
  box: {
    flex: 1,
    minHeight: SIZE,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: (SIZE - LINE) / 2,
    borderRadius: SIZE / 2,
    backgroundColor: colors.gray_200,
  },
  field: { maxHeight: 4 * LINE, paddingTop: 0, lineHeight: LINE },
  idle: { opacity: 0.4 },
});
