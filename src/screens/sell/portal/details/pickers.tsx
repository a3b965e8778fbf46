/*
 * Draws the two choosers of the car details form: a pair of options for the specification and a
 * grid of body types with icons. Both lay out Option cells inside the same Picker frame, and a tap
 * hands the value straight to onChoose. No state is kept here, so showing the choice, saving it
 * and disabling the options are up to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { lookup } from '@/constants/lookup';
import { capitalizeFirstLetter } from '@/helpers/text';
import type { Specification } from './use-ad-details';

type PickerProps<Value> = { title?: string; isDisabled: boolean; onChoose: (value: Value) => void };

const { colors, styleConstants, typography } = AppTheme;
const GAP = 10;

export const NON_GCC = 'Non-GCC / Imported';

/**
 * Keyed by the same raw strings that BodyTypePicker gets in keys, hyphen of 'pick-up' included, so
 * a new body type needs an entry here to have its icon.
 */
const BODY_TYPE_ICONS = lookup({
  sedan: AppIcons.SEDAN_BODYTYPE_ICON,
  suv: AppIcons.SUV_BODYTYPE_ICON,
  coupe: AppIcons.COUPE_BODYTYPE_ICON,
  van: AppIcons.VAN_BODYTYPE_ICON,
  hatchback: AppIcons.HATCHBACK_BODYTYPE_ICON,
  convertible: AppIcons.CONVERTIBLE_BODYTYPE_ICON,
  wagon: AppIcons.WAGON_BODYTYPE_ICON,
  'pick-up': AppIcons.PICKUP_BODYTYPE_ICON,
  minivan: AppIcons.MINIVAN_BODYTYPE_ICON,
});

/**
 * Raising just the first letter would turn 'suv' into 'Suv', so that key is spelt out; 'sedan'
 * takes the general path and becomes 'Sedan'.
 */
export const bodyTypeNameOf = (key: string) => (key === 'suv' ? 'SUV' : capitalizeFirstLetter(key));

/**
 * Passes '1' for GCC and '0' for the other option, never the '' that Specification also allows.
 */
export function SpecificationPicker({ title, isDisabled, onChoose }: PickerProps<Specification>) {
  return (
    <Picker title={title}>
      <Option label="GCC" width="50%" isDisabled={isDisabled} onPress={() => onChoose('1')} />
      <Option label={NON_GCC} width="50%" isDisabled={isDisabled} onPress={() => onChoose('0')} />
    </Picker>
  );
}

export function BodyTypePicker({
  title,
  keys,
  isDisabled,
  onChoose,
}: PickerProps<string> & { keys: string[] }) {
  // Three cells of 33.33% come to 99.99% and fit one row; 33.34% would come to 100.02% and push
  // the third cell onto the next line. The keys must differ from one another, since each also
  // identifies its cell to React.
  return (
    <Picker title={title}>
      {keys.map((key) => (
        <Option
          key={key}
          label={bodyTypeNameOf(key)}
          width="33.33%"
          isDisabled={isDisabled}
          onPress={() => onChoose(key)}
        >
          <Icon source={BODY_TYPE_ICONS[key]} size={64} height={26} />
        </Option>
      ))}
    </Picker>
  );
}

function Picker({ title = '', children }: { title?: string; children: ReactNode }) {
  return (
    <View style={styles.picker}>
      <Text style={[styles.title, faces.medium]}>{`${title} (click to update)`}</Text>
      <View style={styles.options}>{children}</View>
    </View>
  );
}

type OptionProps = {
  label: string;
  width: `${number}%`;
  isDisabled: boolean;
  onPress: () => void;
  children?: ReactNode;
};

/** None is ever shown as chosen: the picker goes with the choice. */
function Option({ label, width, isDisabled, onPress, children }: OptionProps) {
  return (
    <View style={[styles.cell, { width }]}>
      <PressArea
        disabled={isDisabled}
        onPress={onPress}
        style={[styles.option, isDisabled && styles.disabled]}
      >
        {children}
        <Text style={[styles.label, faces.medium]}>{label}</Text>
      </PressArea>
    </View>
  );
}

/**
 * Each cell pads itself by half of GAP, so neighbours stand 5 + 5 = 10 apart. The margin of -5 on
 * the options row cancels the outer padding, which keeps the grid flush with the title.
 */
const styles = StyleSheet.create({
  picker: { gap: 12 },
  title: { fontSize: typography.md },
  options: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  cell: { padding: GAP / 2 },
  option: {
    minHeight: 46,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    paddingVertical: 10,
    borderRadius: 10,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_500,
  },
  disabled: { opacity: 0.5, borderColor: colors.gray_200, backgroundColor: colors.gray_200 },
  label: { textAlign: 'center' },
});
