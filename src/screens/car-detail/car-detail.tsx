/*
 * Lays out the car page and decides when a navigation to the open screen means a fresh page. The
 * outer component keeps the params of the current opening and a count, which serves as the key of
 * the inner page. The inner one takes its state and refs from a single hook and spreads them over
 * the sections, the bottom bar, the action sheet and the dialogs.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { RateAppDialog } from '@/prompts/rating/rate-app-dialog';
import { ActionSheet } from './actions/action-sheet';
import { BottomBar, BottomBarSpace } from './layout/bottom-bar';
import { HomeDeliverySheet } from './layout/home-delivery-sheet';
import { PageSections } from './layout/page-sections';
import { ScrollingPage } from './layout/scrolling-page';
import { getSections, toBlocks } from './layout/section-order';
import { PageChores } from './loading/page-chores';
import type { CarDetailParams } from './params';
import { isNewOpening } from './rules';
import { useCarDetail } from './use-car-detail';

type Props = ScreenProps<'car_detail'>;

/** The open screen may be opened again, with a car. That gives a fresh page, with nothing of the last. */
export function CarDetail({ navigation, route: { params } }: Props) {
  const [opening, setOpening] = useState({ params: params ?? {}, count: 0 });
  // State is set while drawing, so React starts over with the new params before the children are
  // drawn. The check has to be false once both params are the same, or this would loop.
  if (params && isNewOpening(params, opening.params)) setOpening({ params, count: opening.count + 1 });

  // A new count changes the key, so React discards the old page with its state and timers' owner
  // and mounts another.
  return <Page key={opening.count} navigation={navigation} params={opening.params} />;
}

function Page({ navigation, params }: { navigation: Props['navigation']; params: CarDetailParams }) {
  const { refs, isCallPressed, ...props } = useCarDetail(navigation, params);
  const { carDetailData, isCarSold, visitCount } = props.page;
  // The sections are split in three because the scrolling page takes the inspection part apart
  // from what is above and below it.
  const { upper, inspection, lower } = toBlocks(getSections(props.page));

  // The action sheet needs a loaded record and a car that is not sold. Its key is the visit count,
  // so a further visit starts it with fresh state. The space below the sections is added only once
  // there is a record.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ScrollingPage
        {...props}
        ref={refs.scrollingPage}
        upper={<PageSections {...props} sections={upper} />}
        inspection={<PageSections {...props} sections={inspection} />}
        lower={
          <>
            <PageSections {...props} sections={lower} />
            {carDetailData && <BottomBarSpace />}
          </>
        }
      />
      <BottomBar {...props} />
      {carDetailData && !isCarSold && (
        <ActionSheet
          key={visitCount}
          {...props}
          ref={refs.actionSheet}
          record={carDetailData}
          isCallPressed={isCallPressed}
        />
      )}
      <PageChores {...props} subScreen={params.subScreen} />
      <HomeDeliverySheet ref={refs.homeDeliverySheet} />
      <RateAppDialog ref={refs.rateAppDialog} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: AppTheme.colors.white },
});
