/*
 * Draws the top bar of the assistant's chat, with a picture, a name and a presence line as its
 * title and a small badge at the far end. Both pieces go to CustomHeader as functions that return
 * elements, so this code keeps no state and merely passes the back press on through onBack. The
 * presence line and its green dot are constant: they follow no connection state.
 */
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/headers/custom-header';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';

const { colors, styleConstants, typography } = AppTheme;

export function ChatHeader({ onBack }: { onBack: () => void }) {
  return (
    <CustomHeader
      whiteback
      onBackPress={onBack}
      customTitleComponent={() => (
        <View style={styles.assistant}>
          <Icon avoidTransform source={AppImages.AI_IMAGE} size={42} />
          <View>
            <Text isDynamic role="heading" style={[faces.bold, styles.name]}>
              bot_name
            </Text>
            <View style={styles.presence}>
              <View style={styles.dot} />
              <Text isDynamic style={styles.online}>
                availability_online
              </Text>
            </View>
          </View>
        </View>
      )}
      customRightButtonComponent={() => (
        <View style={styles.beta}>
          <Text isDynamic addFontPadding style={[faces.medium, styles.betaText]}>
            beta
          </Text>
        </View>
      )}
    />
  );
}

/**
 * The round shapes come from a radius of half the height: 3 for the dot of 6, 13 for the badge of
 * 26. Change both numbers together.
 */
const styles = StyleSheet.create({
  assistant: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { color: colors.white, fontSize: typography.lg, lineHeight: 22 },
  presence: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.online_green },
  online: { color: colors.online_green, lineHeight: 18 },
  beta: {
    height: 26,
    justifyContent: 'center',
    marginEnd: styleConstants.universal_margin,
    paddingHorizontal: 12,
    borderRadius: 13,
    backgroundColor: colors.white_100,
  },
  betaText: { color: colors.white },
});
