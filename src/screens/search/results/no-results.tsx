/*
 * Fills the place of the result list when it is empty, failed to load or is offline. The reason
 * picks the picture, the message and the button's title, while the parent supplies what the
 * buttons do. Recommended cars follow below in all three cases.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { NoResultsMark } from '@/components/pictures/no-results-mark';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { StaticTexts } from '@/constants/static-texts';
import { RecommendedStrip } from './recommended-strip';

/**
 * The keys are also the permitted reasons, so a new entry here extends the `reason` prop. The
 * picture treats each reason other than 'empty' as a failure.
 */
const WORDING = {
  empty: { infoText: StaticTexts.NO_RESULT_TEXT, action: 'reset_filter_label' },
  failed: { infoText: 'generic_error_message', action: 'ins_sch_try' },
  offline: { infoText: StaticTexts.NO_INTERNET_CONNECTION_TEXT, action: 'ins_sch_try' },
};

type NoResultsProps = {
  reason: keyof typeof WORDING;
  /** It stands inside a list, not in its place. */
  notFullScreenMode?: boolean;
  /** Offers an alert for the search that found nothing. */
  setUpAlert?: { isCreated: boolean; onPress: () => void };
  /**
   * One handler serves both titles, so the parent must make it fit the reason: reset the filters
   * for 'empty', try again for the others. Without it there is no button.
   */
  onRefreshResultPressed?: () => void;
};

/**
 * Both the end of the slice and the most to show, so the two limits can't drift apart.
 */
const MAX_RECOMMENDED = 40;

/** Stands in for the cars when there are none to show, and offers the ways on. */
export function NoResults({ reason, notFullScreenMode, setUpAlert, onRefreshResultPressed }: NoResultsProps) {
  const { infoText, action } = WORDING[reason];

  // Left out, `notFullScreenMode` means the full screen. The alert button stays visible once the
  // alert exists, but is disabled and says so, which prevents a second press from creating
  // another.
  return (
    <View style={!notFullScreenMode && styles.fullScreen}>
      <View style={[styles.block, notFullScreenMode && styles.inList]}>
        <NoResultsMark hasFailed={reason !== 'empty'} />
        <Text isDynamic role="alert" numberOfLines={2} style={[styles.message, faces.medium]}>
          {infoText}
        </Text>
        {onRefreshResultPressed && (
          <QZButton
            isDynamic
            title={action}
            containerStyle={styles.button}
            onPress={onRefreshResultPressed}
          />
        )}
        {setUpAlert && (
          <QZButton
            isDynamic
            type="outline"
            title={setUpAlert.isCreated ? 'alert_created_label' : 'set_up_alert_label'}
            disabled={setUpAlert.isCreated}
            disabledStyle={styles.created}
            containerStyle={styles.button}
            onPress={setUpAlert.onPress}
          />
        )}
      </View>
      <RecommendedStrip
        sliceStart={0}
        sliceEnd={MAX_RECOMMENDED}
        maxToShow={MAX_RECOMMENDED}
        tagLabel={AppConstants.RECOMMENDED_TAG_LABEL}
        refreshListings={onRefreshResultPressed}
      />
    </View>
  );
}

const { colors, styleConstants, typography } = AppTheme;

/**
 * `fullScreen` spreads the message and the strip over the height. Inside a list there is no such
 * height to fill, so `inList` sets a fixed gap between them.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: 44, paddingHorizontal: styleConstants.universal_padding },
  inList: { paddingBottom: 46 },
  fullScreen: { flex: 1, justifyContent: 'space-evenly' },
  message: { marginTop: 13, fontSize: typography.lg, lineHeight: 24, textAlign: 'center' },
  button: { width: styleConstants.buttton_width, marginTop: 24 },
  created: { borderColor: colors.gray_600 },
});
