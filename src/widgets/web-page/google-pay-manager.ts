/*
 * Asks the Android wallet for a payment token and reports the outcome as a value, not as an
 * exception. A request is built from the remote configuration, the wallet is asked whether it can
 * pay with it, and only then is the payment requested. Another system, a wallet that is not ready
 * and an error all end in the same failed result.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { isDev } from '@/constants/edition';
import { logData } from '@/helpers/debug-helpers';
import { isAndroid } from '@/helpers/system';
import { type WalletRequest, wallet } from '@/platform/services/wallet';

export type PaymentResult = { token: string; status: 'success' } | { token: null; status: 'fail' };

const FAILED: PaymentResult = { token: null, status: 'fail' };

let instance: GooglePayManager | undefined;

/** Gets a card's token from the device's wallet. It charges nothing: the checkout page does, with the token. */
export class GooglePayManager {
  static get sharedInstance() {
    instance ??= new GooglePayManager();
    return instance;
  }

  readonly allowedCardNetworks = ['VISA', 'MASTERCARD'];
  readonly allowedCardAuthMethods = ['PAN_ONLY', 'CRYPTOGRAM_3DS'];

  /** Never fails. */
  async makePaymentRequest(): Promise<PaymentResult> {
    if (!isAndroid()) return FAILED;
    try {
      const request = this.getPaymentPayload();
      if (!(await wallet.isReadyToPay(request))) return FAILED;
      // The `await` has to stay inside the `try`: a rejection by the wallet is then caught here
      // and becomes FAILED.
      return { token: await wallet.requestPayment(request), status: 'success' };
    } catch (error) {
      logData('error is here', error);
      return FAILED;
    }
  }

  /**
   * Throws when the configuration has no key for this build. `makePaymentRequest` turns that into
   * a failed result, but a direct caller must catch it.
   */
  getPaymentPayload(): WalletRequest {
    const keys = FirebaseManager.sharedInstance.remoteConfig.checkout_api_keys;
    const gatewayMerchantId = isDev() ? keys?.qa_checkout_api_public_key : keys?.live_checkout_api_public_key;
    if (!gatewayMerchantId) throw new Error('The app configuration holds no key of the card gateway');

    return {
      cardPaymentMethod: {
        tokenizationSpecification: { type: 'PAYMENT_GATEWAY', gateway: 'checkoutltd', gatewayMerchantId },
        allowedCardNetworks: this.allowedCardNetworks,
        allowedCardAuthMethods: this.allowedCardAuthMethods,
      },
      transaction: { totalPrice: '1.0', totalPriceStatus: 'FINAL', currencyCode: 'AED' },
      merchantName: 'Rovendix',
    };
  }
}
