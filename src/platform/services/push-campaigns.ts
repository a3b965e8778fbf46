/** Hands the push token and campaign messages to the engagement platform. Only Android needs that done. */
export function forwardCampaignMessages(): void {}
