import { StyleSheet, View } from 'react-native';
import { useInsets } from '@/components/layout/use-insets';
import { BottomSheet, type BottomSheetProps } from '@/components/sheets/bottom-sheet';
import { AppTheme } from '@/constants/app-theme';
import { isAndroid } from '@/helpers/system';

type SellerSheetProps = BottomSheetProps & {
  /** Neither Back nor a tap beside it closes the sheet. */
  needsAnswer?: boolean;
};

export function SellerSheet({ needsAnswer, children, ...sheet }: SellerSheetProps) {
  const { bottom } = useInsets();

  return (
    <BottomSheet canGrow closeOnPressBack={!needsAnswer} closeOnPressMask={!needsAnswer} {...sheet}>
      <View style={[styles.body, { marginBottom: isAndroid() ? 0 : bottom }]}>{children}</View>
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
