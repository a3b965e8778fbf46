/*
 * Moves a 3D page through its stages and decides where its buttons lead. The web view's events
 * turn loading into loaded or failed, and closing the error dialog turns failed into dismissed. An
 * effect reports to analytics as the stage changes. Where the buttons lead depends on whether the
 * car's page or an image list opened the view.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { CarInfoManager } from '@/analytics/car-info-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { appScreens } from '@/constants/app-screens';
import { getOS } from '@/helpers/system';
import { isWebAddress } from '@/links/address';
import type { ScreenProps } from '@/navigation/route-params';

type Stage = 'loading' | 'loaded' | 'failed' | 'dismissed';

export function useThreeDView({ navigation, route: { params = {} } }: ScreenProps<'three_d_view_screen'>) {
  // What remains in imageList is passed on unchanged when the list is opened from here.
  const { urlToOpen = '', photoUrl, source, ...imageList } = params;
  const isFromCarPage = source === 'detail';
  // Without a web address the view starts as failed, and no page is mounted.
  const [stage, setStage] = useState<Stage>(isWebAddress(urlToOpen) ? 'loading' : 'failed');

  function log(eventName: string) {
    AnalyticsManager.sharedInstance.logFirebaseEvent(eventName, {
      inspectionID: params.inspectionID,
      source: isFromCarPage ? 'MainButton' : 'Gallery',
    });
  }

  // As an effect event it reads the current params without being a dependency, so the effect runs
  // on a change of stage only.
  const report = useEffectEvent((reached: Stage) => {
    if (reached === 'failed') log(Events.IMAGE_3D_FAILED);
    if (reached !== 'loading') return;
    log(Events.IMAGE_3D_LOADED);
    MoEngageManager.sharedInstance.trackEvent(
      MoEngageEventNames.MoE_PHOTO_3D_LOADED,
      CarInfoManager.sharedInstance.getCarInfo(),
    );
  });
  useEffect(() => report(stage), [stage]);

  return {
    stage,
    photoUrl,
    uri: `${urlToOpen}&platform=${getOS()}`,
    // A page that has failed ends its load too.
    onLoadEnd: () => setStage((reached) => (reached === 'loading' ? 'loaded' : reached)),
    onFailure: () => setStage('failed'),

    onDismiss() {
      // In any other stage a call is ignored, so a late press does not go back a second time.
      if (stage !== 'failed') return;
      setStage('dismissed');
      log(Events.IMAGE_3D_FAILED);
      navigation.goBack();
    },

    onAllPhotosPress() {
      // An image list that opened this view lies right below, so going back reaches it. From the
      // car's page a list is opened on top, and its source makes Back leave both.
      if (!isFromCarPage) return navigation.goBack();
      navigation.navigate(appScreens.image_list_modal, { ...imageList, source: '360Screen' });
    },
  };
}
