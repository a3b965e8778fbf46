/*
 * Lays out the form for a published ad's mileage and place. The values, their checks and the save
 * live in `useEditAd`; what is kept here is how the two pickers open. A pick goes from the picker
 * to the hook and comes back as the text in the fields, and the hook's single `error` decides
 * under which group a message appears. When the hook reports the area as unknown, a retry takes
 * the place of the fields and saving is disabled.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { FieldError } from '@/components/inputs/field-error';
import { InputWIthIncrementDecrement } from '@/components/inputs/input-with-increment-decrement';
import { ActionScreen } from '@/components/layout/action-screen';
import { LoadFailure } from '@/components/layout/load-failure';
import { Icon } from '@/components/pictures/icon';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { FirebaseManager } from '@/config/firebase-manager';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { formatNumber } from '@/helpers/numbers';
import { leftToRight } from '@/helpers/phone';
import { fillTokens } from '@/helpers/text';
import { FieldLabel, PlaceField } from '../areas/place-field';
import { AreaList, CitySheet } from './place-pickers';
import { useEditAd } from './use-edit-ad';

/**
 * The mileage field is not editable by typing, so the value changes through the two step buttons
 * alone and the hook's lower limit can't be bypassed. Both pickers sit beside the action screen
 * and not among its fields, so they stay mounted when the retry replaces the form.
 */
export function EditAd() {
  const edit = useEditAd();
  const translate = useTranslate();
  // The sheet is opened through this ref and closes itself with the same one after a pick, so no
  // state is needed here.
  const citySheet = useRef<BottomSheetHandle>(null);
  // `AreaList` calls `onClose` after a pick as well as on dismissal, so this flag is lowered in
  // one place for both.
  const [isAreaListShown, setAreaListShown] = useState(false);
  // It goes into the mileage error as the number to turn to; when there is none, an empty text is
  // used in its place.
  const helpline = FirebaseManager.sharedInstance.getRovendixGenerictNumber();

  function openCitySheet() {
    // The hook's selection handlers leave the error alone. Unless it is cleared on opening, the
    // message about a missing address would still stand under the fields after the seller has
    // picked one.
    edit.clearErrors();
    citySheet.current?.openBottomSheet();
  }

  // The list may open while the areas are loading or after they have failed, since it shows its
  // own spinner or retry for these cases.
  function openAreaList() {
    edit.clearErrors();
    setAreaListShown(true);
  }

  return (
    <>
      <ActionScreen
        title="edit_ad_label"
        isBusy={edit.isLoading}
        footer={
          <QZButton
            isDynamic
            title="save_changes"
            disabled={edit.isAreaUnknown}
            onPress={edit.onSaveChangesPressed}
          />
        }
      >
        {edit.isAreaUnknown ? (
          <LoadFailure onRetry={edit.retry} />
        ) : (
          <>
            <View style={styles.group}>
              <FieldLabel>{`${translate('filter_label_22')} (${translate('km_tag').toLowerCase()})`}</FieldLabel>
              <InputWIthIncrementDecrement
                editable={false}
                maxLength={9}
                value={String(formatNumber(edit.mileage))}
                placeholder={translate('enter_mileage_km')}
                leftIcon={<Icon avoidTransform source={AppIcons.IC_MILEAGE} size={20} />}
                incrementPressed={edit.mileageIncrementPressed}
                decrementPressed={edit.mileageDecrementPressed}
              />
              <FieldError style={styles.error}>
                {edit.error === 'mileage' &&
                  fillTokens(translate('mileage_decrease_error'), {
                    Number: `(${leftToRight(helpline ?? '')})`,
                  })}
              </FieldError>
            </View>
            <View style={styles.group}>
              <FieldLabel>{translate('location_label')}</FieldLabel>
              <PlaceField value={edit.location} placeholder="your_city_placeholder" onPress={openCitySheet} />
              <PlaceField
                value={edit.address}
                placeholder="your_location_placeholder"
                onPress={openAreaList}
              />
              <FieldError style={styles.error}>
                {edit.error === 'address' && translate('empty_address_error')}
              </FieldError>
            </View>
          </>
        )}
      </ActionScreen>
      <CitySheet ref={citySheet} cityId={edit.cityId} onSelect={edit.onCitySelection} />
      <AreaList
        isShown={isAreaListShown}
        areas={edit.areas}
        isLoading={edit.isLoading}
        onRetry={edit.hasFailed ? edit.retry : undefined}
        address={edit.address}
        onSelect={edit.onAreaSelection}
        onClose={() => setAreaListShown(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  group: { gap: 12 },
  error: { paddingHorizontal: 16, color: AppTheme.tempConstant.red, lineHeight: 18 },
});
