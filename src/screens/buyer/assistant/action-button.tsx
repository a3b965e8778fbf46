import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';
import { capitalizeFirstLetter } from '@/helpers/text';

type ActionButtonProps = { image: ImageAsset; title: string; action: () => void };

const { colors } = AppTheme;

export function ActionButton({ image, title, action }: ActionButtonProps) {
  return (
    <PressArea onPress={action} style={styles.pill}>
      <Icon avoidTransform source={image} size={24} tintColor={colors.primary_500} />
      <Text addFontPadding numberOfLines={1} style={[faces.bold, styles.title]}>
        {capitalizeFirstLetter(useTranslation(title))}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexGrow: 1,
    flexShrink: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 22,
    backgroundColor: colors.primary_100,
  },
  title: { flexShrink: 1, color: colors.primary_500 },
});
