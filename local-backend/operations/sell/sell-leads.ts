/*
 * Estimates what a car is worth and turns a seller's lead into a draft ad. Both operations find
 * the model by make and name and read the specification code in the same way, so a lead is valued
 * like the estimate shown for it. `takeLead` checks model, city and criteria before it stores
 * anything, then settles whose ad it is. The estimate needs no credential, while a lead needs both
 * the header and the token field.
 */
import { z } from 'zod';
import type { SellCriteria } from '../../../src/config/remote-config.ts';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { FairValue, SellLeadReply } from '../../../src/network/operations/sell.ts';
import { expected } from '../../expected-settings.ts';
import { refusal } from '../../http.ts';
import { bodyTypes, type Car, specsCodes } from '../../market/car.ts';
import type { Model } from '../../market/catalogue.ts';
import { citiesOf, phonePrefixes } from '../../market/places.ts';
import { dealerOfferOf, priceBandsOf } from '../../market/pricing.ts';
import { normalPhone } from '../../people/accounts.ts';
import { INSPECTION_FEE, justBegun } from '../../selling/ad.ts';
import { addDraft, sellerOf } from '../../selling/drafts.ts';
import { hasEstimate, marketValueOf, trimLevelOf } from '../../selling/estimate.ts';
import { successFeeFaqs } from '../../selling/faqs.ts';
import { modelNamed } from '../../selling/sell-catalogue.ts';
import { successFeeOf } from '../../selling/success-fee.ts';
import { withCommas } from '../../wording.ts';
import { type Call, figure, get, id, inField, inHeader, post } from '../operation.ts';
import { configInForce } from '../start-up.ts';

/**
 * Also the default, so a lead without a code leaves the specification open.
 */
const SPECS_UNKNOWN = 7;

const carFields = {
  make: z.string(),
  model: z.string(),
  year: id,
  trim: z.string().default(''),
  gccSpecs: id.default(SPECS_UNKNOWN),
  mileage: id,
};

const leadFields = {
  ...carFields,
  bodyType: z.enum([...bodyTypes, '']).default(''),
  city: z.string(),
  price: figure.pipe(z.int().positive()),
  /** National. */
  phone: z.string().regex(/^0?\d{9}$/),
  name: z.string().default(''),
};

type Lead = z.infer<z.ZodObject<typeof leadFields>>;

/** A car whose seller does not know its specification is taken for a local one until somebody says. */
const specsOf = (code: number) =>
  (Object.keys(specsCodes) as Car['specs'][]).find((name) => specsCodes[name] === code) ?? 'gcc';

/**
 * Both limits are inclusive: a car of exactly the oldest year or the highest mileage passes. The
 * city is lower-cased here, so the names in the criteria must be in lower case.
 */
function meetsCriteria(lead: Lead, { max_kms, max_miles, year, city }: SellCriteria) {
  const most = lead.gccSpecs === specsCodes.american ? max_miles : max_kms;
  return lead.year >= year && lead.mileage <= most && city.includes(lead.city.toLowerCase());
}

/**
 * Fills gaps with assumptions and notes them in `unanswered`, so that the seller can still be
 * asked. Code 7 and no body type give "gcc" and the model's usual body, with both questions left
 * open.
 */
function describe(lead: Lead, model: Model) {
  const { year, trim, mileage, price } = lead;
  const specs = specsOf(lead.gccSpecs);
  const unanswered = [
    ...(lead.gccSpecs === SPECS_UNKNOWN ? ['specs' as const] : []),
    ...(lead.bodyType ? [] : ['bodyType' as const]),
  ];

  return {
    model: model.model,
    year,
    trim,
    trimLevel: trimLevelOf(model, trim),
    bodyType: lead.bodyType || model.bodyType,
    specs,
    mileage,
    price,
    marketValue: marketValueOf(model, { year, trim, specs, mileage }),
    hasPriceGuidance: hasEstimate(model),
    creation: { ...justBegun, unanswered },
  };
}

function takeLead(call: Call<Lead>): SellLeadReply['response'] {
  const { input, world } = call;
  const model = modelNamed(input.make, input.model);
  // An unknown model is thrown as an error; a car that is merely unwanted gets a normal reply with
  // `invalid`.
  if (!model) throw refusal(400, 'The catalogue has no such model');
  // Searched in the caller's region by English name, whatever the case, so a city of another
  // edition is not found and the lead is invalid.
  const city = citiesOf(call.region).find(({ name }) => name.en.toLowerCase() === input.city.toLowerCase());
  // The setting holds its criteria as JSON text, which is why it is parsed on each lead.
  const criteria: SellCriteria = JSON.parse(String(configInForce(call).sell_criteria));
  if (!city || !meetsCriteria(input, criteria)) return { invalid: true };

  const place = { region: city.region, city, area: city.areas[0] };
  const phone = normalPhone(phonePrefixes[call.region] + input.phone);
  // A guest's ad waits under the number until that is verified. The lead may arrive only after the code.
  const account = call.account ?? world.accounts.verifiedOn(call.pushToken, phone);
  const seller = account ? sellerOf(account) : { name: input.name, phone };
  // May give back the seller's earlier draft, brought up to date, instead of a new car; the reply
  // then carries the same number.
  const car = addDraft(world, seller, { ...describe(input, model), ...place });
  // A guest has no account to mark yet.
  if (account) account.isSeller = true;

  return {
    invalid: false,
    attribution_id: car.id,
    car_id: car.id,
    inspectionId: car.inspectionId,
    faqs: successFeeFaqs,
    admin_fee: INSPECTION_FEE,
    success_fee: successFeeOf(car),
  };
}

const hasSecret = inHeader('secretKey');
const hasSellToken = inField('token', expected.SELL_API_TOKEN);

export const sellLeadOperations = [
  get(Endpoints.GET_FAIR_VALUE, { input: carFields }, ({ input }): FairValue => {
    const model = modelNamed(input.make, input.model);
    // Zeros stand for "no estimate", so an unknown or rare model is not an error here.
    if (!model || !hasEstimate(model)) return { dealerOffer: 0, fairValue: '0', maxPrice: 0 };

    // The spread brings year, trim and mileage; `specs` is added by name because the request has
    // just a code.
    const marketValue = marketValueOf(model, { ...input, specs: specsOf(input.gccSpecs) });
    return {
      dealerOffer: dealerOfferOf({ marketValue }),
      fairValue: withCommas(marketValue),
      maxPrice: priceBandsOf({ marketValue }).above.highest,
    };
  }),

  post(
    Endpoints.SELL_LEAD,
    { credential: (c, fields) => hasSecret(c, fields) && hasSellToken(c, fields), input: leadFields },
    (call): SellLeadReply => ({ status: '200', response: takeLead(call) }),
  ),
];
