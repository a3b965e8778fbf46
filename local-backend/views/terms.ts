/*
 * Builds the terms of use as two complete HTML pages, one for each language, once when the module
 * loads. Every section keeps its heading and its text in both languages side by side, and a single
 * template picks one language out of them. The two pages therefore share the same sections, order
 * and numbering.
 */
import { type Language, type Wording, wording } from '../wording.ts';

/**
 * The position in this list gives a section its printed number, so a pair that is inserted or
 * moved renumbers those after it in both pages. The texts go into the markup as they are: a
 * literal `<` or `&` has to be written as an HTML entity.
 */
const sections: [heading: Wording, text: Wording][] = [
  [
    wording('What Rovendix does', 'ما تقدمه روفندكس'),
    wording(
      'Rovendix shows ads for used cars and brings buyers and sellers together. A sale is agreed between those two.',
      'تعرض روفندكس إعلانات السيارات المستعملة وتجمع المشتري بالبائع، ويتم البيع باتفاق بينهما.',
    ),
  ],
  [
    wording('Your account', 'حسابك'),
    wording(
      'Your account belongs to your mobile number, which you confirm with a one-time code. Give that code to nobody. You can delete the account from your profile at any time.',
      'يرتبط حسابك برقم جوالك الذي تؤكده برمز التحقق، فلا تشارك الرمز مع أحد. يمكنك حذف الحساب من ملفك الشخصي في أي وقت.',
    ),
  ],
  [
    wording('Your requests', 'طلباتك'),
    wording(
      'When you ask for a test drive, make an offer or put a question, we keep your name, number and email address so that we can answer you. An offer does not bind you until you reserve the car.',
      'عندما تطلب تجربة قيادة أو تقدّم عرضًا أو ترسل سؤالًا، نحتفظ باسمك ورقمك وبريدك الإلكتروني لنتمكن من الرد عليك. لا يُلزمك العرض بشيء حتى تحجز السيارة.',
    ),
  ],
  [
    wording('Reports and prices', 'التقارير والأسعار'),
    wording(
      'An inspection report describes a car on the day it was inspected. Market prices and instalments are estimates, not offers.',
      'يصف تقرير الفحص حالة السيارة يوم فحصها. أسعار السوق والأقساط الشهرية تقديرية وليست عروضًا.',
    ),
  ],
  [
    wording('Selling a car', 'بيع سيارة'),
    wording(
      'You must be entitled to sell the car, describe it truthfully, disclose any loan on it, and remove the ad once it is sold.',
      'يجب أن يحق لك بيع السيارة، وأن تصفها بصدق، وتفصح عن أي قرض عليها، وتحذف الإعلان بعد بيعها.',
    ),
  ],
];

/**
 * The language is both the `lang` attribute and the key into each pair. Places count from 0, hence
 * the `+ 1`: the first heading prints as "1. What Rovendix does".
 */
const documentIn = (language: Language) => `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0 15px 32px; color: #1c1d26; font: 15px/1.6 system-ui, sans-serif }
  h2 { margin: 20px 0 4px; color: #141652; font-size: 16px }
  p { margin: 0 }
</style>
${sections.map(([heading, text], place) => `<h2>${place + 1}. ${heading[language]}</h2><p>${text[language]}</p>`).join('\n')}
</html>`;

/** A whole HTML document in each language. */
export const terms = wording(documentIn('en'), documentIn('ar'));
