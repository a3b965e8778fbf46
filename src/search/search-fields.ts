import { AppConstants } from '@/constants/app-constants';
import { settings } from '@/platform/settings';
import { SearchFilters } from './search-filters';

/** The manager's public fields. Callers assign them directly; each is an accessor that tells the readers. */
export class SearchFields extends SearchFilters {
  defaultFilters = 'used_car = 1';
  /** Stale after any change, until `addFilters` has run. */
  currentFilters = this.defaultFilters;
  country_id = settings.countryId;
  /** How many pages the current search has, by its latest reply. */
  nPages = 0;

  currentIndex = settings.ALGOLIA_INDEX;
  sortType = '';
  sortOrder = '';

  // Amounts in thousands
  downPaymentMinValue: number = AppConstants.DOWN_PAYMENT_MIN;
  downPaymentMaxValue: number = AppConstants.DOWN_PAYMENT_MAX;
  downPaymentDefaultValue: number = AppConstants.DEFAULT_DOWN_PAYMENT;
  /** The down payment that screens put aside while the zero-down badge is on. */
  backupDownPayment: number | undefined = undefined;
  /** By a link or after the questionnaire, even if it is the usual one. */
  isDownPaymentChosen = false;
  emiMinValue: number = AppConstants.DEFAULT_EMI_MIN;
  emiMaxValue: number = AppConstants.DEFAULT_EMI_MAX;
  loanPeriodYearsDefaultValue: number = AppConstants.DEFAULT_LOAN_PERIOD_YEARS;
  interestRate: number = AppConstants.DEFAULT_INTEREST_RATE;

  #readers = new Set<() => void>();
  #isTellingDue = false;
  #assignmentCounts = new Map<string, number>();

  constructor() {
    super();
    for (const [name, value] of Object.entries(this)) this.#observe(name, value);
  }

  /** Calls `reader` once after each tick in which a field has changed. */
  subscribe(reader: () => void) {
    this.#readers.add(reader);
    return () => {
      this.#readers.delete(reader);
    };
  }

  /** The result tells whether a field has been assigned since this call, even the value it had. */
  protected watchAssignments() {
    const before = new Map(this.#assignmentCounts);
    return (name: keyof SearchFilters) => before.get(name) !== this.#assignmentCounts.get(name);
  }

  #observe(name: string, initial: unknown) {
    let value = initial;
    Object.defineProperty(this, name, {
      get: () => value,
      set: (next) => {
        this.#assignmentCounts.set(name, (this.#assignmentCounts.get(name) ?? 0) + 1);
        if (next !== value) this.#tellReaders();
        value = next;
      },
    });
  }

  #tellReaders() {
    if (this.#isTellingDue) return;
    this.#isTellingDue = true;
    queueMicrotask(() => {
      this.#isTellingDue = false;
      for (const reader of this.#readers) reader();
    });
  }
}
