/*
 * Gives seller sheets a common body with even gaps and margins, and lets one flag hold a sheet
 * open until it is answered.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheet, type BottomSheetProps } from '@/components/sheets/bottom-sheet';
import { useHomeBar } from '@/components/sheets/use-home-bar';
import { AppTheme } from '@/constants/app-theme';

type SellerSheetProps = BottomSheetProps & {
  /** Neither Back nor a tap beside it closes the sheet. */
  needsAnswer?: boolean;
};

export function SellerSheet({ needsAnswer, children, ...sheet }: SellerSheetProps) {
  const homeBar = useHomeBar();

  // The caller's props are spread last, so an explicit `closeOnPressBack` or `closeOnPressMask`
  // overrules what `needsAnswer` sets.
  return (
    <BottomSheet canGrow closeOnPressBack={!needsAnswer} closeOnPressMask={!needsAnswer} {...sheet}>
      <View style={[styles.body, { marginBottom: homeBar }]}>{children}</View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: {
    alignSelf: 'stretch',
    gap: 18,
    paddingHorizontal: AppTheme.styleConstants.universal_margin,
    paddingTop: 6,
    paddingBottom: 20,
  },
});
