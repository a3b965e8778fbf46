import { type RefreshControlProps, RefreshControl as SystemRefreshControl } from 'react-native';

/** Android has another name for the colour, and would take black. */
export function RefreshControl(props: RefreshControlProps) {
  return <SystemRefreshControl colors={props.tintColor ? [props.tintColor] : undefined} {...props} />;
}
