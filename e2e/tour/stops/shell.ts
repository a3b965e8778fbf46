/*
 * Opens the language screen with the parameter isFromMore and expects its title.
 */
import { open, type Stop } from '../stop.ts';

export const shellStops: Stop[] = [
  {
    name: 'language',
    steps: [open('LanguageSwitcherScreen', { isFromMore: 'true' })],
    shows: 'select_language_title',
  },
];
