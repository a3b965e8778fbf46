/*
 * Offers the trims as a group of radio buttons in a bottom sheet, with Save in a bar fixed over
 * its lower end. The sheet keeps no choice itself: a tap calls onChoose, and the parent's new
 * value comes back as chosen. Save goes through useSheetChoice, which ties onSave to the sheet's
 * closing.
 */
import { Fragment, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { useSheetChoice } from '../parts/use-sheet-choice';
import { noticeStyles } from './notice-dialog';

type TrimSheetProps = {
  /**
   * The parent opens the sheet through this handle, and it is passed on to useSheetChoice.
   */
  ref: Ref<BottomSheetHandle>;
  trims: string[];
  /**
   * Compared with each entry by its exact text; if it is not among the trims, no row is ticked.
   */
  chosen: string;
  /**
   * Called at every tap on a row, before anything is saved. The sheet stays open.
   */
  onChoose(trim: string): void;
  /** Called once the sheet has gone. */
  onSave(): void;
};

const { colors, styleConstants } = AppTheme;
const HOME_BAR = ScreenDimensions.isIphoneX() ? 20 : 0;
/**
 * 92 with the home bar and 72 without. The sheet grows by the same 20, so 320 - 92 and 300 - 72
 * both leave 228 above the bar.
 */
const BAR_HEIGHT = 72 + HOME_BAR;
/**
 * The tick and the empty circle share this size, so a row's layout does not shift when it is
 * chosen.
 */
const MARK = 22;

export function TrimSheet({ ref, trims, chosen, onChoose, onSave }: TrimSheetProps) {
  const { sheet, choose } = useSheetChoice(ref);

  // Dividers go before every row but the first, hence only between rows. The names are the keys,
  // so the trims have to be distinct.
  return (
    <BottomSheet
      {...sheet}
      enableHeader
      isDynamic={false}
      headerText="Select your car’s trim"
      dividerStyle={styles.headerLine}
      height={300 + HOME_BAR}
      customStyles={{ container: styles.sheet }}
    >
      <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
        {trims.map((trim, place) => (
          <Fragment key={trim}>
            {place > 0 && <VerticalDivider />}
            <PressArea
              role="radio"
              aria-checked={trim === chosen}
              onPress={() => onChoose(trim)}
              style={styles.row}
            >
              <Text style={noticeStyles.text}>{trim}</Text>
              {trim === chosen ? (
                <Icon avoidTransform source={AppIcons.OK_TICK_NEW} size={MARK} />
              ) : (
                <View style={styles.circle} />
              )}
            </PressArea>
          </Fragment>
        ))}
      </ScrollView>
      <View style={styles.bar}>
        <QZButton title="Save" onPress={choose(onSave)} containerStyle={noticeStyles.button} />
      </View>
    </BottomSheet>
  );
}

/**
 * The bar is positioned over the list, so the list's bottom padding equals the bar's height; with
 * less, the last row could not be scrolled clear of it.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  headerLine: { marginBottom: 0 },
  list: { paddingHorizontal: styleConstants.universal_padding, paddingBottom: BAR_HEIGHT },
  row: { height: 52, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  circle: { width: MARK, height: MARK, borderRadius: MARK / 2, borderWidth: 1, borderColor: colors.gray_500 },
  bar: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    height: BAR_HEIGHT,
    paddingTop: 12,
    paddingHorizontal: styleConstants.universal_padding,
    backgroundColor: colors.white_500,
  },
});
