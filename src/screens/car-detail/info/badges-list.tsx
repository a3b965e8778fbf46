import { ScrollView, StyleSheet } from 'react-native';
import { TagItem } from '@/components/tags/tag-item';
import { AppTheme } from '@/constants/app-theme';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { createBadgesArray } from './rules';
import { CarDetailInfoStyles as shared } from './styles';

const { colors, styleConstants } = AppTheme;

export function BadgesList({ carDetailData }: { carDetailData: CarDetailResponse }) {
  const badges = createBadgesArray(carDetailData);
  if (badges.length === 0) return null;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[shared.section, styles.badges]}
    >
      {badges.map(({ type, label, imageInfo }) => (
        <TagItem
          key={type}
          label={label}
          imageInfo={imageInfo}
          textColor={colors.black}
          textBorderWidth={styleConstants.border_width}
          tagBorderColor={colors.gray_200}
          innerContainerStyle={styles.pill}
          textStyle={styles.label}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginTop: 16 },
  badges: { gap: 8 },
  pill: { paddingStart: 12 },
  label: { marginStart: 7 },
});
