/*
 * Shows the accident record handed over in the route's params and fetches nothing itself. The
 * notice comes first, then the accident statement as a row, then the longer detail in a column if
 * the record's flag allows it. `Section` draws both of the latter and differs only in direction.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { toBoolien } from '@/helpers/numbers';
import { breakLines } from '@/helpers/text';
import type { ScreenProps } from '@/navigation/route-params';

const { colors, styleConstants, typography } = AppTheme;

export function AccidentHistoryScreen({ route }: ScreenProps<'accident_history_screen'>) {
  // The params and the record within them may each be missing. The empty object then leaves all
  // four fields undefined, and the screen is drawn with blank texts instead of throwing.
  const { alert, accident, accident_detail, accident_detail_visible } = route.params?.accidentHistory ?? {};
  // Added to the fixed 24 at the end of the content, so that the last line can be scrolled clear
  // of the system's bottom bar: an inset of 34 gives 58.
  const { bottom } = useInsets();

  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
    >
      <FocusAwareStatusBar barStyle="light-content" />
      <UserManual description={alert} />
      <Section title="accidents" subTitle={accident} direction="row" />
      {toBoolien(accident_detail_visible) && (
        <Section title="accident_detail" subTitle={breakLines(accident_detail)} direction="column" />
      )}
    </ScrollView>
  );
}

/**
 * The text has `flex: 1`, so a long notice wraps in the space beside the icon and doesn't run out
 * of the box.
 */
function UserManual({ description }: { description: string | undefined }) {
  return (
    <View style={styles.notice}>
      <Icon avoidTransform source={AppIcons.IC_INFO_ICON} size={20} tintColor={colors.accent_300} />
      <Text style={styles.noticeText}>{description}</Text>
    </View>
  );
}

type SectionProps = { title: string; subTitle: string | undefined; direction: 'row' | 'column' };

/**
 * In a row, `space-between` sends the value to the far edge, and its `flexShrink` makes a long one
 * wrap next to the heading. In a column the value starts under the heading, which leaves it the
 * full width.
 */
function Section({ title, subTitle, direction }: SectionProps) {
  return (
    <View style={[styles.section, { flexDirection: direction }]}>
      <Text isDynamic role="heading" style={[styles.text, faces.bold]}>
        {title}
      </Text>
      <Text style={[styles.text, styles.subTitle]}>{subTitle}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { gap: 12, paddingHorizontal: styleConstants.universal_margin, paddingTop: 24 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 8,
    borderWidth: styleConstants.border_width,
    borderColor: colors.accent_300,
    backgroundColor: colors.accent_100,
  },
  noticeText: { flex: 1, lineHeight: 18 },
  section: { justifyContent: 'space-between', gap: 12, paddingTop: 12 },
  text: { fontSize: typography.md, lineHeight: 22 },
  subTitle: { flexShrink: 1 },
});
