import { demoAccounts, openSession } from '../../local-backend/demo-accounts.ts';
import type { Region } from '../../src/platform/default-settings.ts';
import type { Phone } from './phone.ts';

/** What a device has stored on which the edition's demo buyer is signed in. */
export async function asBuyer({ backend }: Phone, edition: Region = 'uae') {
  return { userDefaultsToken: (await openSession(backend.origin, demoAccounts[edition].buyer)).token };
}

/** What a device has stored after the finance questionnaire; an empty instalment after a failed one. */
export const questionnaireGave = (maxEMI: number | '') => ({
  FINANCE_ELIGIBILTY_DATA: JSON.stringify({
    current_time: 1_700_000_000,
    answers: [],
    isEligible: maxEMI !== '',
    maxEMI,
    q_id: '7',
  }),
});

/** The ids of the favourites that the device keeps. */
export const storedFavourites = async (phone: Phone): Promise<string[]> =>
  JSON.parse((await phone.stored('userDefaultsFavouritesArray')) ?? '[]');
