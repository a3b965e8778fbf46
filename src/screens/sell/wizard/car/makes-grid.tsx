/*
 * Offers a fixed set of makes as logo tiles, a shortcut past the search list. A press hands the
 * whole entry to the parent, and nothing is kept here. The tiles show no text, so the make's name
 * is given as the label for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { MARGIN } from '../../parts/sell-screen';
import { StepHeading } from './step-list';
import { TileStyles, tileWidth } from './tiles';

/**
 * The order here is the order on the screen. `name` is also the tile's key, so it must be unique,
 * and the makes step passes it to `answers.make` just as it does a name from the search list.
 */
const POPULAR_MAKES = [
  { name: 'Nissan', icon: AppIcons.IC_NISSAN_LOGO },
  { name: 'Toyota', icon: AppIcons.IC_TOYOTA_LOGO },
  { name: 'Ford', icon: AppIcons.IC_FORD_LOGO },
  { name: 'BMW', icon: AppIcons.IC_BMW_LOGO },
  { name: 'Honda', icon: AppIcons.IC_HONDA_LOGO },
  { name: 'Mitsubishi', icon: AppIcons.IC_MITSUBISHI_LOGO },
  { name: 'Volkswagen', icon: AppIcons.IC_VOLKSWAGON },
  { name: 'Audi', icon: AppIcons.IC_AUDI_LOGO },
  { name: 'Mercedes', icon: AppIcons.IC_MERCEDES },
];

type Props = { label: string; callback: (make: (typeof POPULAR_MAKES)[number]) => void };

export function MakesGrid({ label, callback }: Props) {
  return (
    <View style={styles.block}>
      <StepHeading>{label}</StepHeading>
      <View style={TileStyles.grid}>
        {POPULAR_MAKES.map((make) => (
          <PressArea
            key={make.name}
            aria-label={make.name}
            onPress={() => callback(make)}
            style={[styles.tile, { width: tileWidth() }]}
          >
            <Icon avoidTransform source={make.icon} size={48} tintColor={AppTheme.colors.primary} />
          </PressArea>
        ))}
      </View>
    </View>
  );
}

/**
 * The tile's width is missing on purpose: `tileWidth()` is called at each render, whereas a value
 * put here would be fixed when the module loads.
 */
const styles = StyleSheet.create({
  block: { gap: 4, paddingHorizontal: MARGIN },
  tile: { ...GlobalStyles.outlinedCard, height: 76, alignItems: 'center', justifyContent: 'center' },
});
