/*
 * Combines the remote configuration's finance settings with the values the buyer has kept on the
 * device. `storageKeys` is the shared table: its keys name the choices, and loading, storing and
 * forgetting all go through it. Loading starts from the configured defaults and lays the usable
 * stored values over them.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';

const storageKeys = {
  downPayment: AppConstants.DOWN_PAYMENT_USER_PREFERENCE,
  loanPeriodYears: AppConstants.LOAN_PERIOD_USER_PREFERENCE,
  emiSelectedMinValue: AppConstants.EMI_MIN_USER_PREFERENCE,
  emiSelectedMaxValue: AppConstants.EMI_MAX_USER_PREFERENCE,
};

export type FinanceChoice = keyof typeof storageKeys;
export type FinanceChoices = Record<FinanceChoice, number>;

export const FINANCE_CHOICES = Object.keys(storageKeys) as FinanceChoice[];

/**
 * Undefined has to stay undefined, since undefined / 1000 is NaN and `??` would not replace that
 * with the constant. 8000 becomes 8, and a configured 0 stays 0.
 */
const inThousands = (amount: number | undefined) => (amount === undefined ? undefined : amount / 1000);

/** The configured bounds and defaults, amounts in thousands. */
export function getFinanceLimits() {
  const config = FirebaseManager.sharedInstance.remoteConfig;
  return {
    downPaymentMinValue: inThousands(config.downpayment_min_value) ?? AppConstants.DOWN_PAYMENT_MIN,
    downPaymentMaxValue: inThousands(config.downpayment_max_value) ?? AppConstants.DOWN_PAYMENT_MAX,
    downPaymentDefaultValue:
      inThousands(config.downpayment_default_value) ?? AppConstants.DEFAULT_DOWN_PAYMENT,
    loanPeriodYearsDefaultValue: config.loan_period_default_value ?? AppConstants.DEFAULT_LOAN_PERIOD_YEARS,
    // Unlike the other amounts, this one is configured in thousands.
    emiMinValue: config.emi_min_value ?? AppConstants.DEFAULT_EMI_MIN,
    emiMaxValue: inThousands(config.emi_max_value) ?? AppConstants.DEFAULT_EMI_MAX,
    interestRate: config.interest_rate ?? AppConstants.DEFAULT_INTEREST_RATE,
  };
}

/** Nothing down, then every half thousand between the configured bounds. */
export function getDownPaymentStops(limits: Record<'downPaymentMinValue' | 'downPaymentMaxValue', number>) {
  const { downPaymentMinValue: lowest, downPaymentMaxValue: highest } = limits;
  // Bounds of 5 and 7.3 give floor(4.6) + 1 = 5 stops, from 5 to 7, so an upper bound off the
  // half-thousand grid is not itself a stop.
  const stops = Array.from(
    { length: Math.floor((highest - lowest) * 2) + 1 },
    (_, step) => lowest + step / 2,
  );
  // The set drops the second 0 when the lower bound is 0 as well.
  return [...new Set([0, ...stops])];
}

export function getDefaultFinanceChoices(): FinanceChoices {
  const limits = getFinanceLimits();
  return {
    downPayment: limits.downPaymentDefaultValue,
    loanPeriodYears: limits.loanPeriodYearsDefaultValue,
    emiSelectedMinValue: limits.emiMinValue,
    emiSelectedMaxValue: limits.emiMaxValue,
  };
}

/** The buyer's stored choices; the default stands in for one that is missing, 0 or no number. */
export async function loadFinanceChoices(): Promise<FinanceChoices> {
  const choices = getDefaultFinanceChoices();
  for (const name of FINANCE_CHOICES) {
    const stored = Number.parseFloat(await storage.get(storageKeys[name]));
    // Truncation comes before `||`, so a stored period of "0.5" becomes 0 and yields the default
    // too. NaN from unreadable text is falsy and ends the same way.
    choices[name] = (name === 'loanPeriodYears' ? Math.trunc(stored) : stored) || choices[name];
  }
  return choices;
}

export function storeFinanceChoices(choices: Partial<Record<FinanceChoice, number | string>>): Promise<void> {
  // Only undefined is left out, which keeps the earlier stored value of that choice; a 0 is
  // written.
  const given = FINANCE_CHOICES.filter((name) => choices[name] !== undefined);
  return storage.multiSet(Object.fromEntries(given.map((name) => [storageKeys[name], `${choices[name]}`])));
}

export const forgetFinanceChoices = () => storage.multiRemove(Object.values(storageKeys));
