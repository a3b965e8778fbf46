/*
 * Lays out the form in which a seller chooses test-drive hours and two places, for a draft or a
 * published ad. `useAvailability` owns the values, the checks and the saving; a tap here calls its
 * `toggle`, `pick` or `handleSubmit`, and the outcome comes back from the hook on the next render.
 * A draft gets the progress bar and the step footer, a published ad a save bar. When a list of
 * areas could not be loaded, a retry view takes the place of the fields.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Choice, choiceColor } from '@/components/buttons/choice';
import { QZButton } from '@/components/buttons/qz-button';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { LoadFailure } from '@/components/layout/load-failure';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { BottomStepIndicator, STEP_BAR_HEIGHT } from '@/components/progress/bottom-step-indicator';
import { ProgressBar } from '@/components/progress/progress-bar';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { isKSA } from '@/constants/edition';
import { camelize } from '@/helpers/text';
import type { ScreenProps } from '@/navigation/route-params';
import { FieldLabel, PlaceField } from '../areas/place-field';
import { inWords, SLOTS } from './rules';
import { useAvailability } from './use-availability';

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

export function TestDriveAvailability(props: ScreenProps<'test_drive_availability_screen'>) {
  const { isDraft, home, office, ...form } = useAvailability(props);
  const translate = useTranslate();
  const { bottom } = useInsets();

  // The spinner comes last in the inner view, below the header, so the way back stays outside it.
  // Only the draft's scroll content is padded by the footer's height and the bottom inset, so that
  // its last field can scroll clear of the step footer. The save bar takes its own room in the
  // column and adds the inset itself: with an inset of 34 its bottom padding is MARGIN + 34.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        title={camelize(translate('test_drive_heading_new'))}
        onBackPress={props.navigation.goBack}
      />
      <View style={styles.screen}>
        {isDraft && <ProgressBar currentProgress={form.progress} />}
        {form.retryAreas ? (
          <LoadFailure onRetry={form.retryAreas} />
        ) : (
          <ScrollView
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[
              styles.column,
              isDraft && { paddingBottom: 24 + STEP_BAR_HEIGHT + bottom },
            ]}
          >
            <SlotList title={translate(isKSA() ? 'week_days_ksa' : 'week_days')} {...form.weekdays} />
            <SlotList title={translate(isKSA() ? 'week_end_ksa' : 'week_end')} {...form.weekend} />
            <View style={styles.group}>
              <FieldLabel>{translate('home_location')}</FieldLabel>
              <PlaceField
                icon={AppIcons.HOME_FIELD_ICON}
                value={home.shown}
                placeholder="select_home_placeholder"
                onPress={home.pick}
              />
            </View>
            <View style={styles.group}>
              <FieldLabel>{translate('office_location')}</FieldLabel>
              <PlaceField
                icon={AppIcons.OFFICE_FIELD_ICON}
                value={office.shown}
                placeholder="select_office_placeholder"
                onPress={office.pick}
              />
            </View>
          </ScrollView>
        )}
        {isDraft ? (
          <BottomStepIndicator
            label="Loan & insurance"
            isChanged={form.canSubmit}
            handleSubmit={form.handleSubmit}
          />
        ) : (
          <View style={[styles.bar, { paddingBottom: MARGIN + bottom }]}>
            <Text style={styles.promise}>{translate('call_to_confirm')}</Text>
            <QZButton
              isDynamic
              title="save"
              disabled={!form.canSubmit}
              containerStyle={{}}
              onPress={form.handleSubmit}
            />
          </View>
        )}
        <AbsoluteSpinner isVisible={form.isUpdating} />
      </View>
    </View>
  );
}

/**
 * `chosen` holds slots spelled as in `SLOTS`, such as "9 am - 12 pm", not backend codes. The
 * screen spreads a whole slot field in here, so its `isChanged` arrives as well and is ignored.
 */
type SlotListProps = { title: string; chosen: string[]; toggle: (slot: string) => void };

/**
 * Walks through `SLOTS`, so the rows keep one order however the slots were chosen. `toggle` is
 * handed the English slot, and `inWords` changes only what is read on the screen.
 */
function SlotList({ title, chosen, toggle }: SlotListProps) {
  return (
    <View role="group" aria-label={title} style={styles.group}>
      <FieldLabel>{title}</FieldLabel>
      {SLOTS.map((slot) => {
        // The match is by exact spelling: the code "9am-12pm" would leave the box of "9 am - 12
        // pm" unchecked.
        const isChosen = chosen.includes(slot);
        return (
          <Choice
            key={slot}
            role="checkbox"
            isChosen={isChosen}
            onPress={() => toggle(slot)}
            style={styles.slot}
          >
            <Icon
              avoidTransform
              source={isChosen ? AppIcons.IC_CHECKED_FILLED : AppIcons.IC_UNCHECKED}
              size={20}
            />
            <Text style={[styles.hours, faces.medium, choiceColor(isChosen)]}>{inWords(slot)}</Text>
          </Choice>
        );
      })}
    </View>
  );
}

/**
 * The draft's `paddingBottom` takes precedence over the `paddingVertical` of `column`, which is
 * why it counts the 24 in again.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  column: { gap: 24, paddingHorizontal: MARGIN, paddingVertical: 24 },
  group: { gap: 12 },
  slot: { height: 40, flexDirection: 'row', gap: 10 },
  hours: { fontSize: typography.md },
  bar: {
    gap: 10,
    paddingTop: 12,
    paddingHorizontal: MARGIN,
    borderTopWidth: styleConstants.border_width,
    borderTopColor: colors.gray_200,
  },
  promise: { color: colors.gray_700, textAlign: 'center' },
});
