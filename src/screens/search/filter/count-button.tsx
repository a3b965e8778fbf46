import { StyleSheet } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { AppTheme } from '@/constants/app-theme';
import { useAppSelector } from '@/store/hooks';
import { type CountWords, describeCount } from './rules';

/** Says how many cars the search being edited would find, and cannot be pressed for none. */
export function CountButton({ words, onPress }: { words: CountWords; onPress: () => void }) {
  const isLoading = useAppSelector(({ explore }) => explore.loadingResults);
  const count = useAppSelector(({ explore }) =>
    explore.loadingResults || explore.resultsCountError ? undefined : explore.resultsCount,
  );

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
