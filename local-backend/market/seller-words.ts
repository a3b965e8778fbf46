/*
 * Supplies ready-made texts for car ads: names, notes and accidents. They are plain lists without
 * logic, and all but the names are in both English and Arabic. Where a seeded draw picks from such
 * a list, its length and order decide the result, so adding or moving an entry can change the text
 * that a car gets.
 */
import { wording } from '../wording.ts';
import type { Accident } from './car.ts';

/**
 * Plain strings in Latin letters, with no Arabic form beside them.
 */
export const firstNames = [
  'Ahmed',
  'Aisha',
  'Daniel',
  'Faisal',
  'Fatima',
  'Hassan',
  'Huda',
  'Imran',
  'Khalid',
  'Maria',
  'Mariam',
  'Priya',
  'Saeed',
  'Sara',
  'Tariq',
  'Yousef',
];

// A car's page first shows 16 words: a note leaves room for the seller's answers, or is longer itself.
export const sellerNotes = [
  wording(
    'Always serviced on time and parked in the shade. Selling because I am leaving the country soon.',
    'صيانتها دائمًا في موعدها وتقف في الظل. سبب البيع السفر.',
  ),
  wording(
    'New tyres and battery this year, and the air conditioning is ice cold. Both keys and all service invoices come with the car. You are welcome to have it checked at a garage of your choice before you decide.',
    'إطارات وبطارية جديدة هذه السنة، والمكيف ممتاز. معها المفتاحان وجميع فواتير الصيانة. يمكنك فحصها في أي مركز تختاره قبل أن تقرر، والتجربة متاحة مساءً وفي نهاية الأسبوع.',
  ),
  wording(
    'Used mostly for commuting. Non-smoker, very clean inside.',
    'استخدامها غالبًا للدوام. نظيفة جدًا من الداخل ولم يُدخّن فيها.',
  ),
  wording(
    'Well looked after, with tinted windows and paint protection. I am upgrading to a newer model this month.',
    'محافَظ عليها، مع تظليل وحماية للطلاء. للبيع لرغبتي في موديل أحدث.',
  ),
];

/**
 * These speak as "we" and mention a showroom and a workshop, so they would not suit a private
 * seller, whose notes say "I".
 */
export const dealerNotes = [
  wording(
    'Ready for a test drive at our showroom. We take your old car in part exchange too.',
    'جاهزة للتجربة في معرضنا، ونقبل استبدال سيارتك الحالية.',
  ),
  wording(
    'Checked and cleaned in our own workshop before it went on sale. We handle the insurance and the registration.',
    'تم فحصها وتجهيزها في ورشتنا، ونتولى عنك التأمين والتسجيل.',
  ),
];

/**
 * Both languages hold a <br> between what happened and what was repaired, so the text has to be
 * shown as HTML, or the tag itself would be read.
 */
export const accidents: Accident[] = [
  {
    part: 'rear-bumper',
    en: 'Bumped from behind in traffic.<br>The rear bumper was replaced.',
    ar: 'صدمة خفيفة من الخلف في الزحام.<br>تم تغيير الصدام الخلفي.',
  },
  {
    part: 'door',
    en: 'Scraped in a car park.<br>One door was repainted.',
    ar: 'احتكاك في موقف سيارات.<br>تم صبغ باب واحد.',
  },
];
