import { StackActions, useNavigation } from '@react-navigation/native';

/** For a close that comes after a wait: it takes this screen away, not one that a link or a push has opened over it. */
export function useCloseScreen() {
  const navigation = useNavigation();
  return () => navigation.dispatch((stack) => ({ ...StackActions.pop(), target: stack.key }));
}
