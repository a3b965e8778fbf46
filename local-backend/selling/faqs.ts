/*
 * Holds the questions and answers about fees and selling as fixed texts, in two forms: named
 * entries for the success fee, and a plain list for the portal. Some answers in the list carry
 * line break tags and have to be shown as markup, while those about the fees are plain text.
 */
import type { SuccessFeeFaqs } from '../../src/network/operations/sell.ts';

/**
 * The texts name no sum, so they need no change when INSPECTION_FEE does.
 */
export const successFeeFaqs: SuccessFeeFaqs = {
  heading: 'About our fees',
  inspection: {
    q: 'What does the inspection fee pay for?',
    a: 'Our inspector comes to your car, checks it point by point and photographs it for your ad.',
  },
  success: {
    q: 'When is the success fee due?',
    a: 'Only when your car is sold through us. If it does not sell, there is nothing more to pay.',
  },
  service: {
    q: 'What do you do for it?',
    a: 'We answer the buyers, attend the test drives and see the transfer through.',
  },
};

/** Under the portal of an ad under creation. */
export const sellingFaqs = [
  {
    q: 'How long does the inspection take?',
    a: 'About 45 minutes.<br>Our inspector comes to your home or office, and needs nothing but the key.<br/>',
  },
  {
    q: 'Can I keep driving my car while it is for sale?',
    a: 'Yes. It stays with you until the day of the transfer.',
  },
  {
    q: 'Can I change my price later?',
    a: 'You can lower it at any time.<br>To raise it after the inspection, please give us a call.',
  },
  {
    q: 'Can I sell a car that still has a loan on it?',
    a: 'Yes. Tell us what is outstanding, and we settle it with your bank as part of the sale.',
  },
];
