/*
 * Draws the body styles as a three-column grid of checkboxes, each a picture above its label. The
 * choice lives in the draft's `bodyTypes`: a press sends back a new list through `onChange`, and
 * several styles can be chosen together.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { toggled } from '@/helpers/collections';
import type { SectionProps } from '../rules';
import { OptionsSection } from './section';

/**
 * Alignment by column, so the outer cells sit flush with the edges. Position 4 gives 4 % 3 = 1,
 * the centre. `as const` keeps the literal types that `alignItems` asks for.
 */
const COLUMNS = ['flex-start', 'center', 'flex-end'] as const;

export function BodyStyleSelection({ draft: { bodyTypes }, onChange }: SectionProps) {
  return (
    <OptionsSection title="filter_label_23" icon={AppIcons.CAR_BODY_ICON}>
      {AppConstants.bodyTypes.map(({ type, label, inActiveIcon }, position) => {
        // An exact comparison is enough because `toDraft` has already given the values the
        // spelling of this table.
        const isSelected = bodyTypes.includes(type);
        return (
          <PressArea
            key={type}
            role="checkbox"
            aria-checked={isSelected}
            onPress={() => onChange({ bodyTypes: toggled(bodyTypes, type) })}
            style={[styles.cell, { alignItems: COLUMNS[position % COLUMNS.length] }]}
          >
            <View style={styles.content}>
              <Icon
                avoidTransform
                source={inActiveIcon}
                size={58}
                height={24}
                tintColor={isSelected ? colors.primary_400 : colors.gray_500}
              />
              <Text
                isDynamic
                style={[
                  styles.label,
                  faces.medium,
                  { color: isSelected ? colors.primary_400 : colors.gray_700 },
                ]}
              >
                {label}
              </Text>
            </View>
          </PressArea>
        );
      })}
    </OptionsSection>
  );
}

/**
 * Used by the component above, which reads it only when it renders.
 */
const { colors, typography } = AppTheme;

/**
 * Three cells of 33.3% make 99.9% and fit one row; 33.4% would come to 100.2%. The column
 * alignment moves the 72-wide block as a whole, while picture and label stay centred within it.
 */
const styles = StyleSheet.create({
  cell: { width: '33.3%', paddingVertical: 6 },
  content: { width: 72, alignItems: 'center', gap: 4 },
  label: { fontSize: typography.xs, textAlign: 'center' },
});
