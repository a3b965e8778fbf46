import { Pressable, StyleSheet, View } from 'react-native';
import { faces } from '@/components/faces';
import { Icon } from '@/components/icon';
import { Overlay } from '@/components/overlay';
import { QZButton } from '@/components/qz-button';
import { Text } from '@/components/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';

type Props = { visible: boolean; onClose?: () => void; onUpdate?: () => void };

const { colors, tempConstant, typography } = AppTheme;

/** What a screen shows when the backend refuses its request because the app is too old. */
export function AppUpdateModal({ visible, onClose, onUpdate }: Props) {
  const translate = useTranslate();

  return (
    <Overlay
      visible={visible}
      animationType="fade"
      label={translate('update_required')}
      onRequestClose={onClose}
    >
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Pressable
            role="button"
            aria-label={translate('close_label')}
            hitSlop={10}
            onPress={onClose}
            style={styles.close}
          >
            <Icon source={AppIcons.CROSS_ICON} size={20} tintColor={colors.gray} />
          </Pressable>
          <Icon avoidTransform source={AppImages.APP_UPDATE_MOBILE} size={120} />
          <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
            update_required
          </Text>
          <Text isDynamic style={styles.description}>
            app_update_description
          </Text>
          <QZButton isDynamic title="update_app" onPress={onUpdate} containerStyle={styles.button} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tempConstant.blackWithFiftyOpacity,
  },
  card: {
    width: '85%',
    alignItems: 'center',
    padding: 24,
    paddingTop: 32,
    borderRadius: 24,
    backgroundColor: colors.white,
  },
  close: { position: 'absolute', top: 16, end: 16 },
  heading: { marginTop: 16, fontSize: typography.xlg, textAlign: 'center' },
  description: { marginTop: 8, color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
