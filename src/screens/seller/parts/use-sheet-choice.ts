import { type Ref, useImperativeHandle, useRef } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';

/** For a sheet whose buttons close it: the first choice is acted on once the sheet has gone. */
export function useSheetChoice(ownersRef: Ref<BottomSheetHandle> | undefined) {
  const ref = useRef<BottomSheetHandle>(null);
  const chosen = useRef<() => void>(undefined);

  useImperativeHandle(ownersRef, () => ({
    openBottomSheet: () => ref.current?.openBottomSheet(),
    closeBottomSheet: () => ref.current?.closeBottomSheet(),
  }));

  function onClose() {
    const act = chosen.current;
    chosen.current = undefined;
    act?.();
  }

  const choose = (act?: () => void) => () => {
    chosen.current ??= () => act?.();
    ref.current?.closeBottomSheet();
  };

  return { sheet: { ref, onClose }, choose };
}
