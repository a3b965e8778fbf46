import { fireEvent, render, screen } from '@testing-library/react-native';
import { trackingStandIn } from '@/platform/device/tracking-permission';
import { userPropertiesJournal } from '@/platform/services/events/event-journals';
import { AppTrackingTransparencyManager } from './app-tracking-transparency-manager';
import { IntroScreenATTPrompt } from './intro-screen-att-prompt';

/**
 * Later entries replace earlier ones of the same name, so this is the final value of each
 * property, not the history.
 */
const properties = () =>
  Object.fromEntries(userPropertiesJournal.entries.map(({ name, value }) => [name, value]));

// The second row pins that a limited answer to the prompt is told as blocked. In the third the
// answer is never used: a blocked permission is not requested, so the pre-prompt mark is all that
// gets set, yet the screen still completes.
test.each([
  {
    state: 'requestable',
    answer: 'granted',
    told: { att_prompt_seen: '1', att_permission_status: 'granted' },
  },
  {
    state: 'requestable',
    answer: 'limited',
    told: { att_prompt_seen: '1', att_permission_status: 'blocked' },
  },
  { state: 'blocked', answer: 'granted', told: {} },
] as const)('Continue while the permission is $state and the answer would be $answer', async (given) => {
  Object.assign(trackingStandIn, given);
  const onComplete = jest.fn();
  await render(<IntroScreenATTPrompt onPermissionComplete={onComplete} />);

  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));

  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(properties()).toEqual({ att_pre_prompt_seen: '1', ...given.told });
});

// Limited counts as limited here, unlike in a prompt's answer, because this path reports the
// existing state.
test.each([
  ['requestable', true, {}],
  ['unavailable', false, {}],
  ['limited', false, { att_permission_status: 'limited' }],
] as const)('a permission that is %s needs the intro: %s', async (state, isRequired, told) => {
  trackingStandIn.state = state;
  const manager = AppTrackingTransparencyManager.sharedInstance;
  expect(await manager.checkIfTrackingTransparencyPermissionRequired()).toBe(isRequired);
  expect(properties()).toEqual(told);
});
