import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { TextField } from '@/components/inputs/text-field';
import { Icon } from '@/components/pictures/icon';
import { useTranslate } from '@/config/translate';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { system } from '@/platform/device/system';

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

/** A field that grows with its text, up to four lines, and the button that sends it. */
export function Composer({ placeholder, maxLength, text, canSend, onChangeText, onSend }: ComposerProps) {
  const translate = useTranslate();
  // A phone's field grows by itself; the browser's has to be told.
  const [textHeight, setTextHeight] = useState(LINE);
  if (text === '' && textHeight !== LINE) setTextHeight(LINE);

  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <TextField
          multiline
          aria-label={translate(placeholder)}
          placeholder={translate(placeholder)}
          maxLength={maxLength}
          value={text}
          onChangeText={onChangeText}
          onContentSizeChange={({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height)}
          style={[styles.field, system.isBrowser && { height: textHeight }]}
        />
      </View>
      <PressArea
        aria-label={translate('send_label')}
        disabled={!canSend}
        onPress={onSend}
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
