/*
 * Carries out what a step's button asks for, either by opening the next screen with data from the
 * draft or by calling the helpline. An action that matches no case, undefined included, does
 * nothing.
 */
import { appScreens } from '@/constants/app-screens';
import { onCallBtnTappedPrePublishing } from '@/helpers/device-actions';
import { NavigationService } from '@/navigation/navigation-service';
import type { Draft } from '../../use-draft';
import { firstUnfinishedStep, type StepAction } from './rules';

export function performAction(action: StepAction, { ad, carId, authToken, reload }: Draft) {
  // The section may be missing, and the empty object lets both names be undefined instead of
  // throwing.
  const { otherDetails, pricing } = ad.reviewAndPublishSection ?? {};

  switch (action) {
    case 'complete_setup':
      // reload travels along as refreshDetails, so that the opened screen has a way to fetch this
      // draft again.
      return NavigationService.navigate(appScreens.profile_info_setup, {
        data: { name: ad.name, phone: ad.phone, email: ad.email, whatsappPhone: ad.whatsapp },
        authToken,
        refreshDetails: reload,
        mode: 2,
        type: 'pre',
      });
    case 'schedule_ins':
      return NavigationService.navigate(appScreens.schedule_pricing, {
        sellLeadcarData: {
          city: ad.adDetailsData?.city?.text,
          price: pricing?.advertisingPrice?.toString(),
          inspectionID: ad.inspectionID,
          carId,
        },
        faqs: ad.ins_Faqs,
        carId,
        adminFee: ad.admin_fee,
        successFee: ad.successFee,
      });
    case 'review_ad_one':
      return NavigationService.navigate(firstUnfinishedStep(otherDetails));
    case 'call_reschedule':
      return onCallBtnTappedPrePublishing();
  }
}
