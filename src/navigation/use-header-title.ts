import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Puts this text, as given, into the header in place of the route's title. */
export function useHeaderTitle(title: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}
