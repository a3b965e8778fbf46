import { forgetEverything } from '@/platform/key-value';
import { clearJournals } from '@/platform/stand-ins';

beforeEach(() => {
  forgetEverything();
  clearJournals();
});
