/** Where the seller portal was entered from. Each seller screen hands both on to the screens it opens. */
export type SellerOrigin = { screenName?: string; originScreen?: string };

/** A toast at the top of the screen. The message is shown as given; the colour is its border's. */
export type ShowToast = (message?: string, color?: string) => void;

/** What the portal of a published car lends to the screens it opens. */
export type PortalCallbacks = {
  showToast?: ShowToast;
  /** Closes the portal a moment later. */
  navigateToAdsList?: () => void;
};
