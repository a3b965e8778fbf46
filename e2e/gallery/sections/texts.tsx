/*
 * Shows text in several sizes and weights, cut short, looked up by key and aligned, followed by
 * currency, icons, a filter label and separators. Nothing here holds state; the wording follows
 * the gallery's language through `say`, and the sizes and most colours come from the theme.
 */
import { View } from 'react-native';
import { HorizontalDivider, VerticalDivider } from '@/components/layout/dividers';
import {
  DotSeprator,
  HorizontalTransparentSeparator,
  VerticalTransparentSeparator,
} from '@/components/layout/separators';
import { Icon } from '@/components/pictures/icon';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { FilterLabel } from '@/components/texts/filter-label';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Specimen, say } from '../specimen';

const { colors, typography } = AppTheme;

/**
 * The separators stand between pieces of text because two of them are transparent: they can be
 * seen only by the gap they leave. The horizontal ones need the row around them, while the
 * vertical ones follow in the stacked layout.
 */
export function Texts() {
  // One wording for three samples, so that only size and weight differ. The third gets its weight
  // from `faces.medium` in place of `fontWeight`.
  const headline = say('Find your next car', 'ابحث عن سيارتك القادمة');
  return (
    <>
      <Specimen name="Text">
        <Text style={{ fontSize: typography.xlg24, fontWeight: '700' }}>{headline}</Text>
        <Text style={{ fontSize: typography.xlg, fontWeight: '500' }}>{headline}</Text>
        <Text style={[{ fontSize: typography.md }, faces.medium]}>{headline}</Text>
        <Text numberOfLines={2}>
          {say(
            'Every car is inspected before it goes on sale, and we stay with you from the first test drive to the transfer of ownership, whether you pay in cash or finance it through one of our banks.',
            'نفحص كل سيارة قبل عرضها للبيع، ونبقى معك من تجربة القيادة الأولى حتى نقل الملكية، سواء دفعت نقداً أو اخترت التمويل عن طريق أحد البنوك التي نتعامل معها في جميع المدن.',
          )}
        </Text>
        <Text numberOfLines={1} style={{ width: 104 }}>
          {say('Land Rover Defender 110 V8', 'لاند روفر ديفندر 110 كاملة')}
        </Text>
        <Text isDynamic>seen_car</Text>
        <Text>Toyota Land Cruiser</Text>
        <Text style={{ textAlign: 'right' }}>{say('At the end', 'في النهاية')}</Text>
      </Specimen>
      <Specimen name="CurrencyText">
        <CurrencyText
          amountToShow="45,000"
          style={{ color: colors.primary_500 }}
          amountTextStyles={{ fontSize: typography.xlg, fontWeight: '700' }}
        />
      </Specimen>
      <Specimen name="CustomImage: mirrored in Arabic, and with avoidTransform" inRow>
        <Icon source={AppIcons.CHEVRON_RIGHT} size={24} />
        <Icon avoidTransform source={AppIcons.CHEVRON_RIGHT} size={24} tintColor={colors.accent} />
      </Specimen>
      <Specimen name="FilterLabel">
        <FilterLabel isDynamic title="filter_label_21" icon={AppIcons.IC_DETAIL_CALENDER} />
      </Specimen>
      <Specimen name="Separators and dividers">
        <View style={{ flexDirection: 'row' }}>
          <Text>2021</Text>
          <DotSeprator />
          <Text>{say('48,000 km', '48,000 كم')}</Text>
          <HorizontalTransparentSeparator />
          <HorizontalDivider />
          <HorizontalTransparentSeparator />
          <Text>{say('Dubai', 'دبي')}</Text>
        </View>
        <VerticalTransparentSeparator />
        <VerticalDivider />
      </Specimen>
    </>
  );
}
