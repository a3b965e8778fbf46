/*
 * Draws a section heading over a bordered card that holds an icon, two centred texts and an
 * outline button. The card keeps no state and does not judge when it belongs on the page: whoever
 * mounts it decides that and supplies the one action, which the button runs. The heading is
 * translated here and passed on as finished text, while the card's texts and the button's title
 * are handed down as translation keys.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { CarDetailInfoStyles as shared } from '../info/styles';
import { SectionTitle } from '../shared/section-title';

const { colors, styleConstants, typography } = AppTheme;

export function FeaturedMissingCard({ onCallPress }: { onCallPress: () => void }) {
  const title = useTranslation('car_overview');

  return (
    <View style={[shared.section, styles.section]}>
      <SectionTitle title={title} hasArrow={false} />
      <View style={styles.card}>
        <Icon avoidTransform source={AppIcons.IC_BOARD} size={52} />
        <Text isDynamic style={[styles.title, faces.bold]}>
          dealer_details_1
        </Text>
        <Text isDynamic style={styles.text}>
          dealer_details_2
        </Text>
        <QZButton
          isDynamic
          type="outline"
          title="call_the_dealer_button"
          onPress={onCallPress}
          containerStyle={styles.action}
          buttonStyles={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * The card's gap of 8 lies between its children, and a child's own margin adds to it. The title
 * therefore stands 8 + 4 = 12 below the icon, while the second text follows the title at 8.
 */
const styles = StyleSheet.create({
  section: { gap: 14, marginVertical: 10, paddingTop: 14 },
  card: {
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
  },
  title: { marginTop: 4, fontSize: typography.md, textAlign: 'center' },
  text: { color: colors.gray_700, textAlign: 'center' },
  action: { width: styleConstants.buttton_width, marginTop: 8 },
  button: { height: 40 },
});
