/*
 * Shows the bottom sheets under two kinds of control. The `BottomSheet`s and the tier sheets are
 * opened through refs, and the three `BottomSheet`s report their closing to one shared counter.
 * `BottomSheetV2` follows a `visible` flag held here and has a counter of its own. The sheets
 * stand beside the specimens, whose buttons bring them up.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { NavCard } from '@/components/cards/nav-card';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { BottomSheetV2 } from '@/components/sheets/bottom-sheet-v2';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { ListingTierSheets, type ListingTierSheetsHandle } from '@/screens/home/sections/listing-tier-sheets';
import { Opener, Specimen, say } from '../specimen';

/**
 * Twenty years, newest first: index 0 gives 2026 and index 19 gives 2007. They are strings because
 * each serves as both key and heading.
 */
const YEARS = Array.from({ length: 20 }, (_, index) => String(2026 - index));

function Explanation() {
  return (
    <Text style={{ padding: 15, fontSize: AppTheme.typography.md, textAlign: 'center' }}>
      {say(
        'This car is sold by a dealer we know, and comes with a warranty.',
        'هذه السيارة يبيعها معرض معتمد لدينا، وتأتي مع ضمان.',
      )}
    </Text>
  );
}

export function Sheets() {
  const free = useRef<BottomSheetHandle>(null);
  const list = useRef<BottomSheetHandle>(null);
  // This sheet turns off closing by the back button and by the mask, so it carries a button that
  // closes it through this ref. Take care to keep that button when changing its content.
  const locked = useRef<BottomSheetHandle>(null);
  const tiers = useRef<ListingTierSheetsHandle>(null);
  // Adds up all three sheets: closing the free one twice and the list once reads "3 closed".
  const [closings, setClosings] = useState(0);
  // The owner decides here: `onPressClose` has to set this to false, or the sheet would still be
  // told to be visible.
  const [isVisible, setVisible] = useState(false);
  // Raised by `onBottomSheetDismiss` and not by the close handler, so the number shows what the
  // sheet reported, not how often it was asked to hide.
  const [dismissals, setDismissals] = useState(0);
  const onClose = () => setClosings(closings + 1);

  // Asks the sheet to show again 60 ms after telling it to hide, to see how it copes with a
  // reversal that quick.
  function blink() {
    setVisible(false);
    // The delay puts the two changes into separate renders. Set in the same handler they would be
    // batched, the last would win, and the sheet would never see `visible` as false.
    setTimeout(() => setVisible(true), 60);
  }

  return (
    <>
      <Specimen name="BottomSheet" report={`${closings} closed`} inRow>
        <Opener title="Free" onPress={() => free.current?.openBottomSheet()} />
        <Opener title="With a list" onPress={() => list.current?.openBottomSheet()} />
        <Opener title="Locked" onPress={() => locked.current?.openBottomSheet()} />
      </Specimen>
      <Specimen name="ListingTierSheets" inRow>
        <Opener title="Vettora" onPress={() => tiers.current?.handleAutarkoBottomSheet(false)} />
        <Opener title="Autarko" onPress={() => tiers.current?.handleAutarkoBottomSheet(true)} />
      </Specimen>
      <ListingTierSheets ref={tiers} />
      <BottomSheet
        ref={free}
        enableHeader
        closeOnDragDown
        height={240}
        headerText="dealer_label"
        headerIcon={AppIcons.IC_INFO}
        onClose={onClose}
      >
        <Explanation />
      </BottomSheet>
      <BottomSheet
        ref={list}
        enableHeader
        closeOnDragDown
        height={420}
        headerText="filter_label_21"
        onClose={onClose}
      >
        <ScrollView style={{ alignSelf: 'stretch', paddingHorizontal: 15 }}>
          {YEARS.map((year) => (
            <NavCard
              key={year}
              source="DetailScreen"
              heading={year}
              onPress={() => list.current?.closeBottomSheet()}
            />
          ))}
        </ScrollView>
      </BottomSheet>
      <BottomSheet
        ref={locked}
        height={190}
        closeOnPressBack={false}
        closeOnPressMask={false}
        onClose={onClose}
      >
        <Explanation />
        <Opener title="Understood" onPress={() => locked.current?.closeBottomSheet()} />
      </BottomSheet>

      <Specimen name="BottomSheetV2" report={`${dismissals} dismissed`} inRow>
        <Opener title="Show" onPress={() => setVisible(true)} />
      </Specimen>
      <BottomSheetV2
        visible={isVisible}
        headerText={say('About this seller', 'عن هذا البائع')}
        onPressClose={() => setVisible(false)}
        onBottomSheetDismiss={() => setDismissals(dismissals + 1)}
      >
        <Explanation />
        <View style={{ flexDirection: 'row' }}>
          <QZButton title="Hide and show at once" onPress={blink} />
        </View>
      </BottomSheetV2>
    </>
  );
}
