import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { NavigationService } from '@/navigation/navigation-service';

/** While a sheet is open, nothing opens by itself under it. */
export function useCover(isOpen: boolean, closesOnBack: boolean) {
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(
    () => (isOpen && screen ? NavigationService.cover({ screen, waits: !closesOnBack }) : undefined),
    [isOpen, screen, closesOnBack],
  );
}
