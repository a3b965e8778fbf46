/*
 * Shows the support team's invitation and hours with two pressable rows, one to write a mail and
 * one to call. The page keeps its own visibility, but a parent opens it through the ref, and the
 * header's back press hides it again. Its hooks run while it is hidden too, so the texts are ready
 * when it slides in.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Overlay } from '@/components/dialogs/overlay';
import { CustomHeader } from '@/components/headers/custom-header';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';
import { openGenericNumberCallDialog } from '@/helpers/device-actions';
import { leftToRight } from '@/helpers/phone';
import { WebLinking } from '@/helpers/web-linking';
import { supportAddress } from './rules';

/**
 * All a parent can do with the page: pass true to open it, false to close it.
 */
export type ContactUsHandle = { setContactUsModelVisible(shown: boolean): void };

const { colors, styleConstants, typography } = AppTheme;

/**
 * encodeURI turns the spaces of the subject into %20 but leaves `?`, `=` and `&` alone, since they
 * divide the link into its parts. For that reason neither the address nor the subject may contain
 * an `&` of its own.
 */
const writeTo = (address: string) =>
  WebLinking.openURL(encodeURI(`mailto:${address}?subject=Hello Rovendix&body=`));

/** The support team's address and number, on a page over the menu. Only its arrow closes it. */
export function ContactUs({ ref }: { ref: Ref<ContactUsHandle> }) {
  const [contactUsModelShown, setContactUsModelVisible] = useState(false);
  // The state setter keeps its identity for the life of the component, so the handle is built once
  // and needs no dependencies.
  useImperativeHandle(ref, () => ({ setContactUsModelVisible }), []);
  const title = useTranslation('contact_us_label');
  // The translation must hold both texts, parted by `<br>`. Without the mark, `hours` is undefined
  // and its line stays empty; anything after a second mark is dropped.
  const [invitation, hours] = useTranslation('contact_us_text').split('<br>');
  const address = supportAddress();
  // Used for display only: the call row's handler is openGenericNumberCallDialog, which isn't
  // given this number. If none is configured, the row still appears, built from an empty string.
  const number = FirebaseManager.sharedInstance.getRovendixGenerictNumber() ?? '';

  return (
    <Overlay visible={contactUsModelShown} transparent={false} animationType="slide" label={title}>
      <CustomHeader whiteback title={title} onBackPress={() => setContactUsModelVisible(false)} />
      <View style={styles.body}>
        <View style={styles.description}>
          <Text style={[styles.text, faces.medium]}>{invitation}</Text>
          <Text style={[styles.text, faces.medium]}>{hours}</Text>
        </View>
        <VerticalDivider containerStyle={styles.line} />
        <Channel icon={AppIcons.PD_EMAIL_ICON} text={address} onPress={() => writeTo(address)} />
        <Channel
          icon={AppIcons.PD_CALL_ICON}
          text={leftToRight(number)}
          onPress={openGenericNumberCallDialog}
        />
      </View>
    </Overlay>
  );
}

/**
 * One row for either way of contact. It is announced as a link because a press leads out of this
 * page, to a mail or a call.
 */
function Channel({ icon, text, onPress }: { icon: ImageAsset; text: string; onPress(): void }) {
  return (
    <PressArea role="link" onPress={onPress} style={styles.channel}>
      <Icon avoidTransform source={icon} size={24} tintColor={colors.primary_500} />
      <Text style={[styles.text, styles.channelText]}>{text}</Text>
    </PressArea>
  );
}

/**
 * Only the channel's text may shrink, so a long address wraps beside the icon; the fixed height of
 * 50 keeps both rows equal.
 */
const styles = StyleSheet.create({
  body: { flex: 1, padding: styleConstants.universal_padding, backgroundColor: colors.white },
  description: { minHeight: 80, gap: 20, marginTop: 8 },
  text: { fontSize: typography.md, lineHeight: 21 },
  line: { marginTop: 24, marginBottom: 3 },
  channel: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 12 },
  channelText: { flexShrink: 1, color: colors.primary_500 },
});
