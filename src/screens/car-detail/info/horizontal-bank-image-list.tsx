/*
 * Draws a row of bank logos whose paths come from the remote configuration. Each logo is loaded by
 * its own component, which starts at an assumed width and corrects it once the picture's real size
 * is known.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { FirebaseManager } from '@/config/firebase-manager';
import { isKSA } from '@/constants/edition';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import { settings } from '@/platform/settings';
import { CarDetailInfoStyles as shared } from './styles';

const LOGO_HEIGHT = 24;
const UNMEASURED_WIDTH = 56;

/** The partner banks, which lend in the UAE only. */
export function HorizontalBankImageList({ style }: { style?: StyleProp<ViewStyle> }) {
  // Missing configuration counts as an empty list, and an empty list draws nothing. The paths
  // serve as React keys, so they should differ from one another.
  const paths = FirebaseManager.sharedInstance.remoteConfig.trusted_partner_logos_grey ?? [];
  if (isKSA() || paths.length === 0) return null;

  return (
    <View style={[shared.row, styles.row, style]}>
      {paths.map((path) => (
        <BankLogo key={path} path={path} />
      ))}
    </View>
  );
}

/** The files are drawn at twice their size. */
function BankLogo({ path }: { path: string }) {
  // The width is 56 until the file has loaded and then half its own: a file 160 wide gives 80. A
  // reported width of 0 falls back to 56, so the logo does not vanish.
  const [width, setWidth] = useState(UNMEASURED_WIDTH);
  // The last character of the base address is cut off before the path is joined to it.
  const uri = PhotoImageURL.photoInstance.getUrlPrefix(settings.APP_API_URL.slice(0, -1), path, false);

  return (
    <Icon
      avoidTransform
      source={{ uri }}
      size={width}
      height={LOGO_HEIGHT}
      onLoad={({ source }) => setWidth(source.width / 2 || UNMEASURED_WIDTH)}
      style={styles.logo}
    />
  );
}

const styles = StyleSheet.create({ row: { gap: 10 }, logo: { flexShrink: 1 } });
