/*
 * Turns an ad's stored test-drive hours and places into an editable form, and saves it.
 * `useCurrentAd` brings a draft and a published ad into one shape; `useSlots` and `useLocation`
 * lay the seller's edits over the stored values and tell whether they differ. `save` sends all
 * four fields together, and writes them to the store only after the backend has accepted them. A
 * draft then goes on to the next step, while a published ad begins the exit.
 */
import { animateNextLayout } from '@/components/motion';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { toggled } from '@/helpers/collections';
import { type CityArea, findCityByName } from '@/helpers/market/cities';
import { getPrePublishingProgress } from '@/helpers/market/seller';
import type { ScreenProps } from '@/navigation/route-params';
import { ApiService } from '@/network/api-service';
import { refusalOf } from '@/network/request-failure';
import type { Id } from '@/network/wire';
import { keepInDraft, updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { keepInPublishedAd } from '@/store/actions/seller/published-car';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useUnsent } from '@/store/unsent';
import { useOpenedStep } from '@/store/use-opened-ad';
import { usePublishedAd } from '@/store/use-published-ad';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { shownNameOf } from '../areas/rules';
import { useRecordedArea } from '../areas/use-city-areas';
import { useSavedExit } from '../parts/use-saved-exit';
import { checkIfSlotsAreSame, codeOf, convertAPIDataTo } from './rules';

type Props = ScreenProps<'test_drive_availability_screen'>;

/** The backend keeps the office areas as those of this city. */
const OFFICE_CITY_ID = 0;
const STEP = 4;

/** The ad under creation or the published one, whichever portal the seller has come from. */
function useCurrentAd() {
  const { isDraft, carId } = useOpenedStep();
  const draft = useAppSelector((state) => state.prePublishing.prePublishingCarData);
  const { ad } = usePublishedAd();

  // `adDetailsData` is spread last and wins over `otherDetails`, because that is where `save` puts
  // a published ad's new values. The other order would let older values hide them.
  if (!isDraft) {
    const details = { ...ad.otherDetails, ...ad.adDetailsData };
    return { isDraft, isSkippable: false, carId, details, cityName: ad.adDetailsData?.city?.text };
  }
  const { reviewAndPublishSection, adDetailsData } = draft;
  const details = reviewAndPublishSection?.otherDetails ?? {};
  const isSkippable = !!reviewAndPublishSection?.skippableHash?.testDriveAvailablility;
  return { isDraft, isSkippable, carId, details, cityName: adDetailsData?.city?.text };
}

function useSlots(entryName: string | undefined, storedCodes: string | undefined) {
  const stored = convertAPIDataTo(storedCodes);
  // The third argument is sorted so that the same slots in another order give the same value;
  // `sort` works in place, hence the copy.
  const [chosen, setChosen] = useUnsent(entryName, stored, [...stored].sort());
  return {
    chosen,
    isChanged: !checkIfSlotsAreSame(chosen, stored),
    toggle(slot: string) {
      animateNextLayout();
      setChosen((before) => toggled(before, slot));
    },
  };
}

type Place = { storedName?: string; picked?: CityArea };

function useLocation(
  navigation: Props['navigation'],
  entryName: string | undefined,
  cityId: Id | null,
  storedName: string | undefined,
) {
  // While the list for an Arabic record is on its way, both names of `stored` are the Arabic one,
  // so `en` is not English yet. That is why `isLoading` and `retry` are passed on, to hold back
  // the submit.
  const { area: stored, ...list } = useRecordedArea(cityId, storedName);
  const [{ picked }, setPlace] = useUnsent<Place>(entryName, { storedName });
  // `??` lets a pick with empty names through, so a tap on the area already chosen clears the
  // field instead of bringing the stored area back.
  const area = picked ?? stored;
  const shown = shownNameOf(area);

  return {
    shown,
    en: area.area,
    isChanged: shown !== shownNameOf(stored),
    ...list,
    pick: () =>
      navigation.navigate(appScreens.area_selection_screen, {
        cityId,
        selectedArea: { area: shown },
        onSelection: (area) => setPlace({ storedName, picked: area }),
      }),
  };
}

export function useAvailability({ navigation }: Props) {
  const dispatch = useAppDispatch();
  const { authToken, reload } = usePublishedAd();
  const { isDraft, isSkippable, carId, details, cityName } = useCurrentAd();
  const cityId = findCityByName(cityName)?.id;

  // For car 12 a draft's entries are "weekdays 12", "home 12" and so on, which keeps the edits of
  // two drafts apart.
  const entryName = (entry: string) => (isDraft ? `${entry} ${carId}` : undefined);
  const weekdays = useSlots(entryName('weekdays'), details.weekAvailability);
  const weekend = useSlots(entryName('weekend'), details.weekEndAvailability);
  const home = useLocation(navigation, entryName('home'), cityId ?? null, details.address);
  // The id 0 still loads a list, since `useCityAreas` tests for null and not for a falsy id.
  const office = useLocation(navigation, entryName('office'), OFFICE_CITY_ID, details.weekEndAddress);
  const exit = useSavedExit();
  const { isBusy, run } = useChange(changeOf('availability', carId), {
    failureText: 'generic_error_message1',
    staysOpen: isDraft,
    onDone: isDraft ? openNextStep : exit.begin,
  });

  function openNextStep() {
    // A save may end after the seller has left this screen, and must not pull them on to the next
    // step then.
    if (navigation.isFocused()) navigation.navigate(appScreens.loan_insurance_screen);
  }

  async function save() {
    const [weekdayCodes, weekendCodes] = [weekdays.chosen.map(codeOf), weekend.chosen.map(codeOf)];
    const reply = await ApiService.sharedInstance.updateTestDriveAvailableSlots(
      authToken,
      carId,
      weekdayCodes,
      weekendCodes,
      home.en,
      office.en,
      cityId ?? '',
    );
    if (reply.status !== '200') throw refusalOf(reply);
    // Kept in the form that the fields are read from: codes as JSON text, such as '["9am-12pm"]',
    // which `convertAPIDataTo` parses, and areas by their shown names, although the request took
    // the English ones.
    const saved = {
      weekAvailability: JSON.stringify(weekdayCodes),
      weekEndAvailability: JSON.stringify(weekendCodes),
      address: home.shown,
      weekEndAddress: office.shown,
    };
    if (isDraft) {
      const section = { otherDetails: saved, skippableHash: { testDriveAvailablility: true } };
      dispatch(keepInDraft(carId, { reviewAndPublishSection: section }));
      void dispatch(updatePrePublishingData(authToken, carId));
    } else {
      dispatch(keepInPublishedAd(carId, { adDetailsData: saved }));
      void reload();
    }
    return translate('Test_drive_availability_changed');
  }

  const isChanged = [weekdays, weekend, home, office].some((field) => field.isChanged);
  const isUpdating = isBusy || exit.hasBegun || home.isLoading || office.isLoading;
  const retryAreas = home.retry ?? office.retry;
  const { serviceHistoryVerified, serviceContractVerified, warrantyVerified } = details;
  // With no change, `handleSubmit` moves on without a request. `canSubmit` allows that only for a
  // draft marked as skippable; an unchanged published ad cannot be submitted.
  return {
    isDraft,
    progress: getPrePublishingProgress(
      STEP,
      serviceHistoryVerified,
      serviceContractVerified,
      warrantyVerified,
    ),
    weekdays,
    weekend,
    home,
    office,
    isUpdating,
    retryAreas,
    // A seller who passes this step a second time has nothing to change.
    canSubmit: (isChanged || isSkippable) && !isUpdating && !retryAreas,
    handleSubmit: isChanged ? () => run(save) : openNextStep,
  };
}
