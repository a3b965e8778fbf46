/*
 * Lets the buyer choose makes and models for the filter form: a bar that opens the picker screen,
 * a chip for each chosen tag, and the makes widget below. Nothing is stored here. The tags come
 * from the draft, and a choice goes back through onChange as a whole new makeModelTags list, which
 * then redraws the chips and the widget. The bar and the widget share the same two handlers, one
 * to open the picker and one to add a tag.
 */
import { StyleSheet, View } from 'react-native';
import { useScreenChange } from '@/components/buttons/double-tap';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { FilterLabel } from '@/components/texts/filter-label';
import { useTranslation } from '@/components/texts/use-translation';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import { toggled } from '@/helpers/collections';
import { NavigationService } from '@/navigation/navigation-service';
import { MakesFilter } from '@/widgets/makes-filter/makes-filter';
import { RemoveMakeModelSearch } from '../chips/chip-icons';
import { FilterItem } from '../chips/filter-item';
import { type SectionProps, withTagFirst } from '../rules';
import { chipRow, Section } from './section';

export function MakeModelSelector({ draft: { makeModelTags: tags }, onChange }: SectionProps) {
  const remove = useTranslation('remove');
  // Each choice moves the names and the makes beside it.
  useScreenChange(tags.length);
  const addToTags = (tag: string) => onChange({ makeModelTags: withTagFirst(tags, tag) });
  // The picker receives the callback itself as a route parameter, so what is chosen on that screen
  // comes back into this draft through onChange.
  const openPicker = () => NavigationService.navigate(appScreens.filter_make_modal, { addToTags });

  return (
    <View style={styles.selector}>
      <Section label="make_model_label">
        <PressArea hitSlop={10} onPress={openPicker} style={styles.bar}>
          <FilterLabel isDynamic title="make_model_label" icon={AppIcons.CAR_ICON} />
          <Icon source={AppIcons.CHEVRON_RIGHT_ARROW} size={18} />
        </PressArea>
        {tags.length > 0 && (
          <View style={[GlobalStyles.filterOptionsContainer, chipRow, styles.tags]}>
            {tags.map((tag) => {
              // The tag is what the draft stores and what identifies the chip, while the name is
              // only for display and for the spoken label. Pressing the chip must therefore toggle
              // the tag, not the name.
              const name = FirebaseManager.sharedInstance.getMakeModelLabel(tag);
              return (
                <FilterItem
                  key={tag}
                  isDynamic={false}
                  title={name}
                  label={`${remove} ${name}`}
                  RightIcon={<RemoveMakeModelSearch />}
                  onPress={() => onChange({ makeModelTags: toggled(tags, tag) })}
                />
              );
            })}
          </View>
        )}
      </Section>
      <MakesFilter
        filterScreen
        filterScreenData={tags}
        applyMakesFilter={({ moreMake, en_name }) => (moreMake ? openPicker() : addToTags(en_name))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  selector: { gap: 10, marginBottom: 20 },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tags: { marginTop: 10 },
});
