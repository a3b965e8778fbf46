import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { NavigationService } from '@/navigation/navigation-service';
import type { CarDetailParams } from '../params';
import { isOnSale } from '../rules';
import type { PageProps } from '../use-car-detail';
import { useCarAttributes } from './use-car-attributes';
import { useOwnDeals } from './use-own-deals';

type Props = PageProps & Pick<CarDetailParams, 'subScreen'>;

/** What the page follows in the store on the side. It draws nothing, so such news redraws no section. */
export function PageChores({ page, actions, subScreen }: Props) {
  useCarAttributes(page);
  const hasOwnDeals = useOwnDeals(page);

  // A link's action is for the car that it named, and runs once, unless the buyer has gone on by then.
  const wantedScreen = useRef(subScreen);
  useFocusEffect(
    useCallback(
      () => () => {
        wantedScreen.current = undefined;
      },
      [],
    ),
  );
  const isLinkDue = page.visitCount === 0 && hasOwnDeals && isOnSale(page.carDetailData);
  useEffect(() => {
    const wanted = wantedScreen.current;
    if (!isLinkDue || !wanted) return;
    if (!NavigationService.isCovered()) actions.handleSubScreenNavigation(wanted);
    wantedScreen.current = undefined;
  }, [isLinkDue, actions]);

  return null;
}
