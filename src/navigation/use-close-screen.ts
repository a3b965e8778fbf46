import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { RouteName } from '@/constants/app-screens';

/**
 * For a close that comes after a wait: it takes this screen away, not one that a link or a push has opened over it.
 * With `first` go all screens from the one of that name up to this one.
 */
export function useCloseScreen(first?: RouteName) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () =>
    navigation.dispatch((stack) => {
      const upToThis = stack.routes.slice(0, stack.routes.findIndex((route) => route.key === key) + 1);
      const start = upToThis.findLastIndex(({ name }) => name === first);
      return { ...StackActions.pop(start < 0 ? 1 : upToThis.length - start), target: stack.key };
    });
}
