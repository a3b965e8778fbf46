/*
 * Asks the seller to confirm a removal, carries it out and leads on once the sheet is out of the
 * way. The stage goes from asking to begun to removed, and falls back to asking when the removal
 * fails. Leading on waits for both a finished removal and a focused screen. If the sheet is still
 * up it is closed first, and its onClose then calls onRemoved; if it has already gone, onRemoved
 * is called directly.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { VerticalDivider } from '@/components/layout/dividers';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { usePublishedAd } from '@/store/use-published-ad';
import { ChoiceButtons } from '../parts/choice-buttons';
import { SellerSheet } from '../parts/seller-sheet';
import { useBusy } from '../parts/use-busy';
import { removeAd } from './remove-ad';

type Props = {
  ref: RefObject<BottomSheetHandle | null>;
  open?: boolean;
  /** Called once the sheet has gone. */
  onRemoved: () => void;
};

const { tempConstant, typography } = AppTheme;

export function RemoveAdSheet({ ref, open, onRemoved }: Props) {
  const translate = useTranslate();
  const { ad, authToken } = usePublishedAd();
  const [stage, setStage] = useState<'asking' | 'begun' | 'removed'>('asking');
  const isRemoved = stage === 'removed';
  const isFocused = useIsFocused();
  const { isBusy, isInFront, whileBusy } = useBusy('removal', {
    // Another tab's portal of the car closes, or it would ask for the reason again.
    staysOpen: stage !== 'asking',
    onEnd(outcome) {
      // A removal begun here leads on even if the seller is elsewhere by then; one that wasn't
      // begun here does so only while this screen is in front.
      const leadsOn = outcome === 'done' && (stage === 'begun' || isInFront());
      setStage(leadsOn ? 'removed' : 'asking');
    },
    // What follows says enough.
    onDone() {},
  });
  // Stays false after a success, so that the answers can't be tapped again while the sheet closes.
  const isAsking = !isBusy && !isRemoved;
  // "Yes" can still be tapped on a sheet that is sliding away.
  const hasGone = useRef(true);
  const close = () => ref.current?.closeBottomSheet();

  // Whoever is in a section by then is led on when they come back.
  const leadOn = useEffectEvent(() => (hasGone.current ? onRemoved() : close()));
  const isOver = isRemoved && isFocused;
  useEffect(() => {
    if (isOver) leadOn();
  }, [isOver]);

  function onYesPressed() {
    // Marks the sheet as up before the removal starts. If the seller closes it meanwhile, onClose
    // sets this back and the end of the removal leads on without waiting for another close.
    hasGone.current = false;
    setStage('begun');
    whileBusy(async () => {
      await removeAd(authToken, ad.carId ?? '');
      return translate('ad_removed');
    });
  }

  function onClose() {
    hasGone.current = true;
    // Closing before the removal has finished just dismisses the sheet.
    if (isRemoved) onRemoved();
  }

  return (
    <SellerSheet
      ref={ref}
      open={open}
      needsAnswer={isRemoved}
      height={220}
      headerText="remove_ad"
      onClose={onClose}
    >
      <RemovalQuestion />
      <ChoiceButtons
        first={{ title: translate('remove_ad_no'), disabled: !isAsking, onPress: close }}
        second={{
          title: translate('remove_ad_yes'),
          loading: !isAsking,
          loadingProps: { color: tempConstant.red },
          onPress: onYesPressed,
        }}
      />
    </SellerSheet>
  );
}

/**
 * Takes no props and holds no state, so it can be shown outside this sheet as well.
 */
export function RemovalQuestion() {
  return (
    <>
      <Text isDynamic role="heading" style={[styles.question, faces.bold]}>
        remove_ad_confirm
      </Text>
      <VerticalDivider />
    </>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: 16, fontSize: typography.lg, textAlign: 'center' },
});
