/*
 * Draws a search field pinned above a list of names, with optional content above it. The query,
 * the names and the failure come from the parent's catalogue hook; typing calls `search`, and the
 * outcome returns through those props. The rows give way to a failure notice, a "no match" notice
 * or a spinner when there is nothing to list.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { SearchInput } from '@/components/inputs/search-input';
import { LoadFailure } from '@/components/layout/load-failure';
import { NoMatch } from '@/components/layout/no-match';
import { Icon } from '@/components/pictures/icon';
import { Spinner } from '@/components/progress/spinners';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { StepList, StepRow } from './step-list';
import type { NameSearch } from './use-catalogue';

type Props = NameSearch & {
  placeholder: string;
  above?: ReactNode;
  onFocus?: () => void;
  onChoose: (name: string) => void;
};

const { colors, typography } = AppTheme;

export function SearchList({
  query,
  names,
  hasFailed,
  search,
  placeholder,
  above,
  onFocus,
  onChoose,
}: Props) {
  function submit() {
    Keyboard.dismiss();
    // An empty query is not sent. The promise is dropped because the outcome arrives through the
    // props.
    if (query) void search(query);
  }

  const field = (
    <SearchInput
      autoFocus={false}
      value={query}
      placeholder={placeholder}
      placeholderTextColor={colors.gray_700}
      leftIcon={
        <Icon avoidTransform source={AppIcons.SEARCH_TAB_ICON} size={20} tintColor={colors.gray_700} />
      }
      clearIcon={<Icon source={AppIcons.IC_ROUNDED_CROSS} size={20} />}
      containerStyle={styles.around}
      innerContainerStyle={styles.field}
      style={styles.text}
      onChangeText={search}
      onFocus={onFocus}
      onSubmitEditing={submit}
    />
  );

  function rows() {
    // Names win over a failure: as long as there are some to show, `hasFailed` is not looked at.
    if (names?.length) {
      return names.map((name) => <StepRow key={name} label={name} onPress={() => onChoose(name)} />);
    }
    // Has to come before the next line, or a failed load without names would show the spinner with
    // no way to retry.
    if (hasFailed) return <LoadFailure onRetry={() => search(query)} />;
    // An empty list means that the search found nothing; undefined names mean that there is no
    // outcome yet.
    return names ? <NoMatch /> : <Spinner style={styles.wait} />;
  }

  return (
    <StepList above={above} pinned={field}>
      {rows()}
    </StepList>
  );
}

const styles = StyleSheet.create({
  around: { paddingTop: 16, paddingBottom: 8 },
  field: { backgroundColor: colors.gray_200 },
  text: { color: colors.black, fontSize: typography.md },
  wait: { paddingVertical: 40 },
});
