/*
 * Visits the screens where a seller completes an ad: photos, service papers, loan, warranty and
 * contact details. Most stops begin inside a draft whose car is inspected and then open one
 * screen. Two of them edit instead, signed in as a seller and without the draft setup.
 */
import { demoAds } from '../../../local-backend/selling/demo-ads.ts';
import { inDraft, withDraft } from '../draft.ts';
import { openPortal } from '../seller.ts';
import { open, type Stop, see, tap, type } from '../stop.ts';

const contact = { name: 'Omar Nasser', email: 'omar@rovendix.example', phone: '500000102' };

/**
 * The expected text comes before the steps because the steps are a rest parameter. They run after
 * the draft has been entered, and the spread of withDraft comes first so that the fields below it
 * win.
 */
const step = (name: string, shows: Stop['shows'], ...steps: Stop['steps']): Stop => ({
  ...withDraft,
  name,
  steps: [...inDraft('inspected'), ...steps],
  shows,
});

/**
 * Leaving out mode opens the contact screen for editing, where the incomplete address "omar@"
 * brings up the validation error on saving.
 */
export const adStepStops: Stop[] = [
  step('step-photos', '+ Add photos', open('CarPhotosPrePublishing')),
  step('step-photo-chooser', 'Take a photo', open('CarPhotosPrePublishing'), tap('+ Add photos')),
  {
    ...withDraft,
    name: 'step-photos-of-agent',
    steps: [...inDraft('verified'), open('CarPhotosPrePublishing')],
    shows: 'Uploaded car images',
  },
  step('step-service-history', /proof of your car's service history/, open('ServiceHistory')),
  step('step-service-contract', /proof of your car's service contract/, open('ServiceContract')),
  step(
    'step-loan',
    /A legal seller agreement/,
    open('LoanInsuranceScreen'),
    tap('Yes'),
    type('Enter loan amount', '25000'),
    tap('I cannot settle the loan myself, the buyer will need to'),
  ),
  step('step-warranty', /proof of the manufacturer warranty/, open('ManufacturerWarrantyScreen'), tap('No')),
  {
    name: 'edit-warranty',
    account: 'seller',
    steps: [
      openPortal((edition) => demoAds[edition].eligible),
      see('get_badges'),
      open('ManufacturerWarrantyScreen'),
    ],
    shows: 'Submit',
  },
  step('contact-set-up', 'Contact details', open('ProfileInfoSetup', { data: contact, mode: 2 })),
  {
    name: 'edit-contact',
    account: 'seller',
    steps: [
      open('ProfileInfoSetup', { data: contact }),
      type('personal_email', 'omar@'),
      tap('save_changes'),
    ],
    shows: 'email_validation_error',
  },
];
