import { StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { isIOS } from '@/helpers/system';

const HOME_BAR = 34;

/** For the sheets that say something in a few centred lines, above their buttons. */
export const sheetStyles = StyleSheet.create({
  content: {
    flexGrow: 1,
    flexShrink: 1,
    alignSelf: 'stretch',
    gap: 12,
    padding: 20,
    paddingTop: 24,
    paddingBottom: isIOS() ? HOME_BAR : 20,
  },
  text: { fontSize: AppTheme.typography.md, lineHeight: 21, textAlign: 'center' },
  button: { marginTop: 'auto', paddingTop: 4 },
});
