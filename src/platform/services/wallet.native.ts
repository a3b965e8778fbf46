import type { Wallet, WalletRequest } from './wallet';

/** The gateway that takes the payments of both editions is in the UAE. */
const COUNTRY_CODE = 'AE';

// The wallet's environment is set when the app is built: see app.config.ts.
function sheetFor({ cardPaymentMethod, transaction, merchantName }: WalletRequest) {
  // Only Android has the native half.
  const payments: typeof import('@google/react-native-make-payment') = require('@google/react-native-make-payment');
  const { type, ...gateway } = cardPaymentMethod.tokenizationSpecification;
  const card = {
    type: 'CARD',
    parameters: {
      allowedAuthMethods: cardPaymentMethod.allowedCardAuthMethods,
      allowedCardNetworks: cardPaymentMethod.allowedCardNetworks,
    },
    tokenizationSpecification: { type, parameters: gateway },
  };
  const data = {
    apiVersion: 2,
    apiVersionMinor: 0,
    allowedPaymentMethods: [card],
    transactionInfo: { ...transaction, countryCode: COUNTRY_CODE },
    merchantInfo: { merchantName },
  };
  return new payments.PaymentRequest([{ supportedMethods: payments.GOOGLE_PAY_PMI, data }], {});
}

export const wallet: Wallet = {
  isReadyToPay: (request) => sheetFor(request).canMakePayment(),

  async requestPayment(request) {
    const payment = await sheetFor(request).show();
    const token = payment?.paymentMethodData.tokenizationData?.token;
    if (!token) throw new Error('The sheet was closed');
    return token;
  },
};
