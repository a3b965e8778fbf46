/*
 * Gives the filter form's sections their common frame, heading and chip layout. The pieces nest:
 * ChipSection cuts its chips into lines and passes them to OptionsSection, which adds the heading
 * and wraps itself in Section for the dividing line and the accessible group name. Sections with
 * other content use Section directly.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalStyles } from '@/components/layout/global-styles';
import type { ImageSource } from '@/components/pictures/custom-image';
import { FilterLabel } from '@/components/texts/filter-label';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { FilterItem, type FilterItemProps } from '../chips/filter-item';

/** A part of the form, under its dividing line. */
export function Section({ label, children }: { label?: string; children: ReactNode }) {
  // An empty translation becomes undefined, so the group has no name instead of a blank one.
  return (
    <View role="group" aria-label={useTranslation(label) || undefined} style={styles.section}>
      {children}
    </View>
  );
}

type OptionsSectionProps = { title: string; icon: ImageSource; children: ReactNode };

export function OptionsSection({ title, icon, children }: OptionsSectionProps) {
  return (
    <Section label={title}>
      <FilterLabel isDynamic title={title} icon={icon} />
      <View style={[GlobalStyles.filterOptionsContainer, styles.options]}>{children}</View>
    </Section>
  );
}

type ChipSectionProps = Omit<OptionsSectionProps, 'children'> & {
  /**
   * Titles serve as React keys, and a line takes the key of its first chip, so titles must be
   * unique within a section.
   */
  chips: FilterItemProps[];
  /** Without it a line takes as many chips as fit. A chip that is alone on its line fills it. */
  perLine?: 1 | 2;
};

export function ChipSection({ chips, perLine, ...heading }: ChipSectionProps) {
  const length = perLine ?? chips.length;
  // A line starts at every index divisible by the length. Five chips with perLine 2 start lines at
  // 0, 2 and 4, giving two, two and one. Without perLine the length is the chip count, so one line
  // holds them all and wraps. An empty list gives no lines, as flatMap then never reaches the
  // remainder by zero.
  const lines = chips.flatMap((_, start) =>
    start % length === 0 ? [chips.slice(start, start + length)] : [],
  );

  return (
    <OptionsSection {...heading}>
      {lines.map((line) => (
        <View key={line[0]?.title} style={[styles.line, perLine !== 1 && chipRow]}>
          {line.map((chip) => (
            <FilterItem key={chip.title} {...chip} />
          ))}
        </View>
      ))}
    </OptionsSection>
  );
}

const { colors, styleConstants } = AppTheme;

/**
 * The const assertion keeps 'row' and 'wrap' as literal types, which style props demand; plain
 * strings would not type-check.
 */
export const chipRow = { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 8 } as const;

const styles = StyleSheet.create({
  section: {
    marginHorizontal: styleConstants.universal_margin,
    paddingTop: 15,
    borderTopWidth: styleConstants.border_width,
    borderTopColor: colors.gray_200,
  },
  options: { marginTop: 20, marginBottom: 30, rowGap: 8 },
  line: { width: '100%' },
});
