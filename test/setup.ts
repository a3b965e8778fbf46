import { forgetEverything } from '@/platform/device/key-value';
import { clearJournals } from '@/platform/stand-ins';

beforeEach(() => {
  forgetEverything();
  clearJournals();
});
