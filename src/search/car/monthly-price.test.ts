/*
 * Checks that one car has the same monthly price wherever the app names it. For both regions it
 * searches the local backend for used cars of successive model years and loads the page of every
 * hit. It then computes the instalment as the calculator does, and compares that with the list,
 * the page and the test-drive form. Cars that cannot be financed must show 0.
 */
import { useLocalBackend } from '@test/local-backend';
import { runAs } from '@test/run-as';
import { getLoanPeriodYearsForDetailScreen, instalmentOf } from '@/helpers/market/finance';
import { ApiService } from '@/network/api-service';
import type { Region } from '@/platform/default-settings';
import { settings } from '@/platform/settings';
import { loanFor } from '@/screens/buyer/test-drive/form/finance-check';
import { getFirstLoan } from '@/screens/finance/calculator/rules';
import { AlgoliaManager } from '../algolia-manager';
import type { TestDriveParams } from './buyer-action-params';
import { isBankFinancingNotApplicable } from './car-detail-helper';

/**
 * With ages 0 to 12 the loop covers thirteen model years, this one included.
 */
const YEAR = new Date().getFullYear();

describe.each<Region>(['uae', 'ksa'])('in %s', (region) => {
  useLocalBackend(region);

  test('list, page, form and calculator name one monthly price for a car of every age', async () => {
    // Read before `runAs` and handed to it, so that the search keeps working with these same
    // values.
    const { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY } = settings;
    runAs({ region, config: { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY } });
    const search = AlgoliaManager.sharedInstance;
    // The search must be initialised and have its default values before a request, and before
    // `getFirstLoan` reads it.
    await search.initialize();
    search.initializeDefaultValuesFromRemoteConfig();

    for (let age = 0; age <= 12; age++) {
      const { hits: cars } = await search.makeRequestWithFiltersForNotification(
        0,
        `used_car = 1 AND year=${YEAR - age}`,
      );
      // Without this an empty result would skip the inner loop and the year would pass unchecked.
      expect(cars.length).toBeGreaterThan(0);

      for (const { carID, inspectionID, salePrice, year, cashOnly, monthly_price } of cars) {
        const page = await ApiService.sharedInstance.getCarDetail(inspectionID);
        const car = { salePrice, year, zeroDown: true } as TestDriveParams['data'] & { zeroDown: true };
        const { downPayment, loanPeriodYears, interestRate } = getFirstLoan(car, search, false);
        const calculated = instalmentOf(loanPeriodYears, downPayment, salePrice, interestRate);
        const isFinanced = !isBankFinancingNotApplicable(salePrice, year, cashOnly);
        const expected = isFinanced ? calculated : 0;

        // The id and year stand on both sides so that a failure names the car.
        expect({ carID, year, list: monthly_price, page: page?.car?.others?.monthly_price }).toEqual({
          carID,
          year,
          list: expected,
          page: expected,
        });
        if (isFinanced) expect(loanFor(car)).toMatchObject({ carEMI: expected });
        // A loan period below one year must go with a car that is not financed.
        if (getLoanPeriodYearsForDetailScreen(year) < 1) expect(isFinanced).toBe(false);
      }
    }
  });
});
