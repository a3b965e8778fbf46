/**
 * Describes the text of the sell page and holds a full English set of it. `getSellCarText` returns
 * the fallback's `response` when the reply has none, and it does so as a whole: a reply with only
 * some of the fields is used as it came, without filling the gaps from here. No field is optional,
 * so one added to the type must be added to the fallback too, or it will not compile.
 */
export type SellPageText = {
  /**
   * These names are also the keys of the backend's reply, which is used without a reader, so
   * renaming one here would lose its text.
   */
  h1: string;
  pageTitle: string;
  sectionTitle: string;
  /**
   * One running text. The fallback joins it from pieces, and the space that ends each piece but
   * the last keeps words apart.
   */
  sectionContent: string;
  /**
   * Answers may hold break tags, as several in the fallback do.
   */
  faqs: { q: string; a: string }[];
  whyRovendix: string[];
  belowTitleContent: string[];
  /**
   * The limits named in the fallback are plain text; changing them changes no check.
   */
  textunderButton: string;
  /**
   * The order counts: the fallback goes from receiving the details to the ad going live.
   */
  successMessage: string[];
};

/** Stands in when the backend's reply carries no text. */
export const SellPageFallbackText: { code: number; response: SellPageText } = {
  code: 200,
  response: {
    h1: 'Sell your car without the legwork',
    pageTitle: 'Sell your car in the UAE | Rovendix',
    sectionTitle: 'How to sell a car in the UAE',
    sectionContent:
      'Selling privately earns more than a trade-in, but it takes photos, calls, viewings and paperwork. ' +
      'Rovendix does that part: we inspect and photograph your car, advertise it, answer the buyers and ' +
      'stay with you until the ownership is transferred. You keep driving the car until it is sold.',
    faqs: [
      {
        q: 'How does it work?',
        a: 'Tell us about your car and choose a time for the inspection.<br>We publish the ad, talk to the buyers and arrange the test drives with you.',
      },
      {
        q: 'What does it cost?',
        a: 'An upfront fee covers the inspection, the photos and the ad.<br>A success fee is due only when the car is sold. You see both before you book.',
      },
      {
        q: 'Who sets the price?',
        a: 'You do. We suggest a range from the sales of similar cars, and you can change the price in the app.',
      },
      {
        q: 'Can I drive my car while it is advertised?',
        a: 'Yes. It stays with you until the day of the transfer.',
      },
      {
        q: 'Will buyers get my phone number?',
        a: 'No. Their calls come to us, and we contact you when there is an offer or a test drive to confirm.',
      },
      {
        q: 'Can I sell a car that still has a loan?',
        a: 'Yes. The loan has to be settled before the transfer, and we help you arrange that with your bank.',
      },
      {
        q: 'How am I paid?',
        a: 'The buyer pays when the ownership is transferred.<br>We guide both of you through the paperwork.',
      },
    ],
    whyRovendix: [
      'A better price than a trade-in',
      'We answer every call',
      'Keep your car until it sells',
      'Help with the paperwork',
    ],
    belowTitleContent: [
      'We come to you to inspect and photograph your car',
      'We advertise it for the whole listing period and handle the calls',
      'You pay an upfront fee, and a success fee only when it sells',
    ],
    textunderButton: 'We accept cars from model year 2006 with up to 200,000 km.',
    successMessage: [
      'Thank you, we have your details.',
      'We will call you within one working day.',
      'Together we will choose a time for the inspection.',
      'Your ad goes live once you have approved it.',
    ],
  },
};
