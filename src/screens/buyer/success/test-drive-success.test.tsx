/*
 * Renders the success screen in a real navigator with the app's store and checks that the rating
 * dialog comes up with notifications granted and stays away with them denied. Config, permission
 * status and the test-drive count are set before rendering, because the screen asks for the rating
 * once, on mount.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { runAs } from '@test/run-as';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ParamList } from '@/navigation/route-params';
import { incrementTestDrive } from '@/prompts/rating/rating-counters';
import { updateNotificationPermissionStatus } from '@/store/actions/notifications';
import { StateStore } from '@/store/state-store';
import { TestDriveSuccess } from './test-drive-success';

const Stack = createNativeStackNavigator<ParamList>();

test.each([
  ['denied', false],
  ['granted', true],
] as const)('with notifications %s, asking for a rating is %s', async (status, isAsked) => {
  const rate_clause_for_test_drive = { start: 1, factor: 4 };
  runAs({ config: { app_rate_popup_enabled: true, rate_clause_for_test_drive, marketing_logs_enabled: 0 } });
  StateStore.dispatch(updateNotificationPermissionStatus(status));
  await act(async () => incrementTestDrive());

  await render(
    <Provider store={StateStore}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="TestDriveSuccess" component={TestDriveSuccess} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets the promise that the mount effect started settle, so the dialog has had its chance to
  // open before the query runs.
  await act(async () => {});

  expect(screen.queryByText('Enjoying the Rovendix Experience?') !== null).toBe(isAsked);
});
