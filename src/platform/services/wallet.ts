import { exposeStandIn } from '../stand-ins';

export type WalletRequest = {
  cardPaymentMethod: {
    tokenizationSpecification: { type: string; gateway: string; gatewayMerchantId: string };
    allowedCardNetworks: string[];
    allowedCardAuthMethods: string[];
  };
  transaction: { totalPrice: string; totalPriceStatus: string; currencyCode: string };
  merchantName: string;
};

export type Wallet = {
  /** Whether the device holds a card that the request allows. */
  isReadyToPay(request: WalletRequest): Promise<boolean>;
  /** Shows the sheet and gives the card's token. Fails when the user closes it. */
  requestPayment(request: WalletRequest): Promise<string>;
};

/** A browser has no wallet. A test says whether it holds a card and what the user does with the sheet. */
export const walletStandIn = {
  hasCard: true,
  answer: (): unknown => true,
  requests: [] as WalletRequest[],
};
exposeStandIn('wallet', walletStandIn);

export const wallet: Wallet = {
  isReadyToPay: async () => walletStandIn.hasCard,

  async requestPayment(request) {
    walletStandIn.requests.push(request);
    if (!(await walletStandIn.answer())) throw new Error('The sheet was closed');
    // Only the local backend takes this for a card.
    return `stand-in:${request.cardPaymentMethod.tokenizationSpecification.gatewayMerchantId}`;
  },
};
