/*
 * Lets the buyer choose between cash and bank finance, and draws nothing where finance is not
 * enabled.
 */
import { isFinanceEnabled } from '@/components/layout/region-based-access';
import type { Flag, Numeric } from '@/network/wire';
import { isBankFinancingNotApplicable } from '@/search/car/car-detail-helper';
import { PaymentButtons, type PaymentMode } from '../parts/payment-buttons';

type Props = {
  cashOnly?: Flag;
  salePrice?: Numeric;
  year?: Numeric;
  monthlyPrice?: Numeric;
  paymentMode: PaymentMode;
  disabled: boolean;
  onChange: (mode: PaymentMode) => void;
};

/**
 * The mode, the disabled flag and the change handler pass through as they are; the other four
 * values serve only to decide whether finance is ruled out for this car.
 */
export function PaymentTypeSelector({ cashOnly, salePrice, year, monthlyPrice, ...choice }: Props) {
  if (!isFinanceEnabled()) return null;

  return (
    <PaymentButtons
      {...choice}
      labels={{ cash: 'cash_cheque', finance: 'bank_finance' }}
      isFinanceUnavailable={isBankFinancingNotApplicable(salePrice, year, cashOnly, monthlyPrice)}
    />
  );
}
