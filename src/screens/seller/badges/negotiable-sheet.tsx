import type { Ref } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { ChoiceButtons } from '../parts/choice-buttons';
import { SellerSheet } from '../parts/seller-sheet';
import { useSheetChoice } from '../parts/use-sheet-choice';
import { badgeStyles } from './styles';
import { withQuotes } from './titles';

type NegotiableSheetProps = {
  ref?: Ref<BottomSheetHandle>;
  /** Both are called once the sheet has gone, so they may open another. */
  onKeep?: () => void;
  onRemove: () => void;
  /** Given by an owner who removes the badge under the open sheet, and closes it afterwards. */
  isRemoving?: boolean;
};

/** Does the negotiable badge stay? */
export function NegotiableSheet({ ref, onKeep, onRemove, isRemoving }: NegotiableSheetProps) {
  const translate = useTranslate();
  const { sheet, choose } = useSheetChoice(ref);
  const staysOpen = isRemoving !== undefined;

  return (
    <SellerSheet
      {...sheet}
      needsAnswer={!staysOpen}
      enableHeader
      height={240}
      isDynamic={false}
      headerText={withQuotes(translate('off_negotiable_badge'))}
    >
      <Text style={badgeStyles.sentence}>{translate('remove_badge_validation')}</Text>
      <ChoiceButtons
        first={{ title: withQuotes(translate('keep_badge')), disabled: isRemoving, onPress: choose(onKeep) }}
        second={{
          title: translate('remove_badge'),
          loading: isRemoving,
          onPress: staysOpen ? onRemove : choose(onRemove),
        }}
      />
    </SellerSheet>
  );
}
