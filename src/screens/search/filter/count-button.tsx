import { StyleSheet } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { AppTheme } from '@/constants/app-theme';
import { useAppSelector } from '@/store/hooks';

export type CountWords = Record<'apply' | 'show' | 'overThousand' | 'results' | 'result' | 'none', string>;

const HIGHEST_COUNT_SHOWN = 1000;

function describeCount(count: number | undefined, words: CountWords) {
  if (count === undefined) return words.apply;
  if (count === 0) return words.none;
  const figure = count > HIGHEST_COUNT_SHOWN ? words.overThousand : count;
  return `${words.show} ${figure} ${count === 1 ? words.result : words.results}`;
}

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
