/*
 * Lists a car's details as headed sections of label and value rows. The sections arrive with the
 * route params and are drawn as they come, with no request or state here. Without any, a single
 * line of text takes their place.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { VerticalDivider } from '@/components/layout/dividers';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import type { AboutCarSection } from '@/network/operations/car-extras';

const { colors, styleConstants, typography } = AppTheme;

export function AboutCar({ route }: ScreenProps<'about_car_screen'>) {
  // Missing params and missing data both become an empty list, which leads to the fallback text
  // below.
  const sections = route.params?.data ?? [];

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <FocusAwareStatusBar barStyle="light-content" />
      {sections.map((section) => (
        <Section key={section.heading} {...section} />
      ))}
      {sections.length === 0 && (
        <Text isDynamic style={styles.none}>
          no_data_available
        </Text>
      )}
    </ScrollView>
  );
}

/**
 * A section without rows still shows its heading. Dividers go before each row but the first, so
 * three rows get two. The row's `key` is both the visible label and the React key, so labels must
 * be unique within a section, just as headings must be within the page.
 */
function Section({ heading, data: rows }: AboutCarSection) {
  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.heading, faces.bold]}>
        {heading}
      </Text>
      {rows?.map(({ key, title }, place) => (
        <Fragment key={key}>
          {place > 0 && <VerticalDivider containerStyle={styles.divider} />}
          <View style={styles.row}>
            <Text style={styles.label}>{key}</Text>
            <Text style={styles.value}>{title}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Label and value may both shrink, so a long text wraps inside its row and does not push the other
 * off the screen.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { gap: 12, paddingHorizontal: styleConstants.universal_margin, paddingBottom: 80 },
  none: { paddingTop: 24, color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
  section: { paddingTop: 16 },
  heading: { marginBottom: 8, fontSize: typography.lg },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  divider: { marginTop: 12, marginBottom: 8 },
  label: { flexShrink: 1, color: colors.gray_700, fontSize: typography.md },
  value: { flexShrink: 1, fontSize: typography.md, textAlign: 'right' },
});
