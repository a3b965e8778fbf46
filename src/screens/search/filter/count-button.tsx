/*
 * Draws a button whose title tells how many cars the edited search finds. The count comes from a
 * hook and the loading flag from the store; `describeCount` turns the count and the translated
 * words into the title.
 */
import { StyleSheet } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { useAppSelector } from '@/store/hooks';
import { describeCount } from './rules';
import { useResultsCount } from './use-results-count';

type CountButtonProps = {
  /** The text key for no cars. */
  none?: string;
  onPress: () => void;
};

/** Says how many cars the search being edited would find, and cannot be pressed for none. */
export function CountButton({ none = 'no_result_txt', onPress }: CountButtonProps) {
  const translate = useTranslate();
  const isLoading = useAppSelector(({ explore }) => explore.loadingResults);
  const count = useResultsCount();

  // `describeCount` gets its words ready translated, so it needs no hook and can be tested with
  // plain strings. The plus sign changes sides for right-to-left languages; a count of 1250 uses
  // `overThousand` in place of the figure.
  const words = {
    apply: translate('apply_filter_label'),
    show: translate('show_txt'),
    overThousand: isRTL() ? '+1,000' : '1,000+',
    results: translate('results_txt'),
    result: translate('result_txt'),
    none: translate(none),
  };

  // Only an exact 0 disables the button here. An unknown count is undefined, which shows the
  // `apply` words and leaves the button enabled.
  return (
    <QZButton
      title={describeCount(count, words)}
      loading={isLoading}
      disabled={count === 0}
      disabledStyle={styles.disabled}
      disabledTitleStyle={styles.disabledTitle}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  disabled: { backgroundColor: AppTheme.tempConstant.INPUT_FIELD_GRAY_COLOR },
  disabledTitle: { color: AppTheme.colors.white },
});
