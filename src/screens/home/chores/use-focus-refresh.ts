/*
 * Reloads alerts, carousels, favourites and appointments through one refresh callback, which runs
 * both from useInFront and after a change elsewhere. Connection and token decide how far a load
 * gets: offline it stops after the alerts, and a guest's load ends before favourites and
 * appointments are fetched.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { logData } from '@/helpers/debug-helpers';
import { useLatest } from '@/helpers/use-latest';
import { useInFront } from '@/navigation/use-in-front';
import { ApiService } from '@/network/api-service';
import type { Appointment } from '@/network/operations/buyer-actions';
import { connectivity } from '@/platform/device/connectivity';
import {
  fetchAlerts,
  getFavoriteCars,
  refreshCarousels,
  updateRecentSearchesForHomeScreen,
} from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';
import { FavoritesManager } from '@/store/lists/favorites-manager';
import { useReloadAfterChange } from '@/widgets/change/use-change';

const NO_APPOINTMENTS: Appointment[] = [];

async function getUpcomingAppointment(token: string) {
  const { data } = await ApiService.sharedInstance.fetchUpComingAppointments({ token });
  const appointments = data?.response?.data?.appointments;
  // Anything but an array becomes the shared empty list, which keeps the same identity between
  // renders.
  return Array.isArray(appointments) ? appointments : NO_APPOINTMENTS;
}

/** Refreshes what is the user's own at every return to Home, and gives the coming appointments. */
export function useFocusRefresh(token: string | undefined) {
  const dispatch = useAppDispatch();
  const latest = useLatest();
  // The token is kept beside the list to tell whose appointments these are.
  const [loaded, setLoaded] = useState({ token, appointments: NO_APPOINTMENTS });
  const isFirstVisit = useRef(true);
  const isVisitLogged = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isVisitLogged.current = false;
    }, []),
  );

  const refresh = useCallback(() => {
    // A newer refresh outdates this one, so isCurrent is asked again after a wait before anything
    // is dispatched or stored.
    const isCurrent = latest.begin();

    async function load() {
      dispatch(updateRecentSearchesForHomeScreen());
      // Nobody has asked for this, so without a connection it must not bring the alert about it.
      const isOnline = await connectivity.isConnected();
      if (!isCurrent()) return;
      // Must be read before the flag below changes. A guest's first online visit gives false, the
      // next one true. An offline visit doesn't use up the first.
      const fromDevice = !isOnline || (!token && !isFirstVisit.current);
      if (isOnline) isFirstVisit.current = false;
      void dispatch(fetchAlerts(fromDevice));
      if (!isOnline) return;
      dispatch(refreshCarousels()).catch((error) => logData('carousels', error));
      // A guest's favourites stay the device's: the backend is only told of them.
      if (!token) return void FavoritesManager.sharedInstance.tellWhatWasMissed();

      void dispatch(getFavoriteCars());
      const appointments = await getUpcomingAppointment(token);
      if (!isCurrent()) return;
      setLoaded({ token, appointments });
      // Several refreshes can fall into one visit, but the event is logged once until Home gains
      // focus again.
      if (isVisitLogged.current) return;
      isVisitLogged.current = true;
      AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.APPOINTMENT_VIEW_HOME, {
        appointment_visible: true,
      });
    }

    load().catch((error) => logData('Home', error));
  }, [dispatch, latest, token]);
  useInFront(refresh, token);
  useReloadAfterChange(refresh);

  // After a change of account the former user's list is hidden at once, before the new one has
  // loaded.
  return loaded.token === token ? loaded.appointments : NO_APPOINTMENTS;
}
