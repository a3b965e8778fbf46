/*
 * Shows the offered body types as tiles in a radio group. Each name is looked up for its label and
 * its two pictures, and the tile whose name equals `chosen` gets the second one. The grid holds no
 * state: a press reports the name, and the parent marks the tile by passing it back.
 */
import { StyleSheet, View } from 'react-native';
import { Choice, choiceColor } from '@/components/buttons/choice';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons as Icons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { StepHeading } from './step-list';
import { TileStyles, tileWidth } from './tiles';

type Props = { names: readonly string[]; chosen?: string; onChoose: (name: string) => void };
/**
 * The order matters: both pictures have the same type, so a swapped pair would compile and show
 * the chosen look on the unchosen tiles.
 */
type Look = [label: string, icon: ImageSource, chosenIcon: ImageSource];

/**
 * Keys must be lower case, because `lookOf` lowers the name before the lookup: 'SUV' finds 'suv',
 * while a key with a capital would never match.
 */
const LOOKS = new Map<string, Look>([
  ['suv', ['SUV', Icons.SUV_BODYTYPE_ICON, Icons.SUV_BODYTYPE_SELECTED_ICON]],
  ['sedan', ['Sedan', Icons.SEDAN_BODYTYPE_ICON, Icons.SEDAN_BODYTYPE_SELECTED_ICON]],
  ['van', ['Van', Icons.VAN_BODYTYPE_ICON, Icons.VAN_BODYTYPE_SELECTED_ICON]],
  ['wagon', ['Wagon', Icons.WAGON_BODYTYPE_ICON, Icons.WAGON_BODYTYPE_SELECTED_ICON]],
  ['pick-up', ['Pickup', Icons.PICKUP_BODYTYPE_ICON, Icons.PICKUP_BODYTYPE_SELECTED_ICON]],
  ['coupe', ['Coupe', Icons.COUPE_BODYTYPE_ICON, Icons.COUPE_BODYTYPE_SELECTED_ICON]],
  ['minivan', ['Minivan', Icons.MINIVAN_BODYTYPE_ICON, Icons.MINIVAN_BODYTYPE_SELECTED_ICON]],
  ['convertible', ['Convertible', Icons.CONVERTIBLE_BODYTYPE_ICON, Icons.CONVERTIBLE_BODYTYPE_SELECTED_ICON]],
  ['hatchback', ['Hatchback', Icons.HATCHBACK_BODYTYPE_ICON, Icons.HATCHBACK_BODYTYPE_SELECTED_ICON]],
]);

/** A body type that we have no picture of goes by its own name, with a sedan's. */
const lookOf = (name: string): Look =>
  LOOKS.get(name.toLowerCase()) ?? [name, Icons.SEDAN_BODYTYPE_ICON, Icons.SEDAN_BODYTYPE_SELECTED_ICON];

export function BodyTypeGrid({ names, chosen, onChoose }: Props) {
  return (
    <View style={styles.block}>
      <StepHeading>Select body type</StepHeading>
      <View role="radiogroup" style={TileStyles.grid}>
        {names.map((name) => {
          // The look supplies just the label and pictures. The key and `onChoose` keep the name as
          // it was given, so a 'pick-up' tile reads 'Pickup' but reports 'pick-up'.
          const [label, icon, chosenIcon] = lookOf(name);
          // Compared exactly, unlike the lookup: `chosen` must have the same case as in `names`.
          // Undefined leaves the tiles unmarked.
          const isChosen = name === chosen;
          return (
            <Choice
              key={name}
              isChosen={isChosen}
              onPress={() => onChoose(name)}
              style={{ width: tileWidth() }}
            >
              <Icon source={isChosen ? chosenIcon : icon} size={70} height={50} />
              <Text style={[styles.label, faces.medium, choiceColor(isChosen)]}>{label}</Text>
            </Choice>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4, marginTop: 4 },
  label: { fontSize: AppTheme.typography.sm, textAlign: 'center' },
});
