import { settings } from '../../settings';
import { type Attribution, attributionStandIn } from './event-journals';

const load = (): typeof import('react-native-adjust') => require('react-native-adjust');

const service: Attribution = {
  start() {
    const { Adjust, AdjustConfig } = load();
    const { EnvironmentSandbox, EnvironmentProduction } = AdjustConfig;
    // Only 'staging' reports to the sandbox; any other mode counts as production.
    const environment = settings.MODE === 'staging' ? EnvironmentSandbox : EnvironmentProduction;
    Adjust.initSdk(new AdjustConfig(settings.Adjust_App_Token, environment));
  },
  stop: () => load().Adjust.componentWillUnmount(),
};

export const attribution: Attribution = settings.Adjust_App_Token ? service : attributionStandIn;
