/*
 * Takes an ad from its loaded draft to publication: it reads the draft, saves changes to it and to
 * the seller's profile, adds pictures and publishes. Most saves pair a function that builds the
 * body with one that posts it and resolves with `bodyOrEmpty`. Pictures take two steps:
 * `uploadImage` sends one file and brings back an id, and `linkPhotos` sends a list of image ids
 * with the car and their type. No state is kept between calls, so the caller passes the token and
 * the car's id each time.
 */
import { getLocationId } from '@/helpers/market/cities';
import { listOf, recordOf, toText } from '@/helpers/reply-values';
import { getOS } from '@/helpers/system';
import { appendFile } from '@/platform/device/form-file';
import { getRequestSecret, getSellerApiToken } from '../credentials';
import { Endpoints } from '../endpoints';
import { appendParamsInUrl } from '../http';
import { performPostRequestForImageWithoutHeaders } from '../network-manager';
import { bodyOrEmpty, get, post, type ReadBody, withBody } from '../operation';
import { urlOf } from '../request-values';
import type { Flag, Id, Numeric } from '../wire';
import { type PrePublishingCarData, readDraftAd } from './pre-publishing-data';
import { getChangePasswordDictionary, getSaveProfileDictionary } from './seller-account';
import type { SellerReply } from './seller-portal';

export type PickedImage = { path: string; mime?: string; modificationDate?: Numeric };

/** Its first entry tells of the photo. */
export type UploadReply = { status?: unknown; name?: string; id?: Id; message?: string }[];

/**
 * The id is read as text, so compare it with other ids as text too.
 */
const readUpload = listOf(recordOf<UploadReply[number]>({ id: toText }));

export type DocumentSection = 'warranty-' | 'contract-' | 'history-';

export const createPrePublishingDetailsDictionary = (authToken: string, id: Id) => ({
  authToken,
  apiVersion: 2,
  token: getSellerApiToken(),
  id,
  ins_schedule: true,
});

/**
 * Resolves with the response, its body read by `readDraftAd`; the saves below resolve with the
 * body.
 */
export const getPrePublishedCarDetails = (authToken: string, id: Id) =>
  get<PrePublishingCarData>(
    Endpoints.GET_CAR_DETIAL_PRE_PUBLISH,
    createPrePublishingDetailsDictionary(authToken, id),
  ).then(withBody(readDraftAd));

/** The details form says "1" for GCC and "0" for any other, the pricing review 1 and 2. "" and 0 say nothing. */
export type GccCode = '1' | '0' | '' | 1 | 2 | 0;

/** A 401 that is about the price, not about the session. */
export const isRefusedRise = ({ status, response }: ReadBody<SellerReply>) =>
  status === '401' && response !== 'Invalid Credentials.';

/**
 * Callers pass the name of the city, and `getLocationId` turns it into what is sent as `city`.
 * `gcc` is passed on untouched, so both codings of `GccCode` reach the backend as they are.
 */
export const createUpdateCarDetailsDictionary = (
  authToken: string,
  carId: Id,
  bodyType: string,
  estimatedPrice: Numeric,
  gcc: GccCode,
  inspectionDone: Flag,
  cityName: string,
) => ({ authToken, carId, bodyType, estimatedPrice, gcc, inspectionDone, city: getLocationId(cityName) });

/**
 * The order of the arguments matters: `authToken`, `bodyType` and `cityName` are all plain
 * strings, so swapping two of them still compiles.
 */
export const updatePrePublishCarDetails = (
  authToken: string,
  carId: Id,
  bodyType: string,
  estimatedPrice: Numeric,
  gcc: GccCode,
  inspectionDone: Flag,
  cityName: string,
) =>
  post<SellerReply>(
    Endpoints.UPDATE_PRE_PUBLISH_CAR,
    createUpdateCarDetailsDictionary(
      authToken,
      carId,
      bodyType,
      estimatedPrice,
      gcc,
      inspectionDone,
      cityName,
    ),
  ).then(bodyOrEmpty);

export const savePrePublishingProfileChanges = (
  name: string,
  email: string,
  phone: string,
  whatsappPhone: string | undefined,
  authToken: string,
) =>
  post<SellerReply>(
    Endpoints.UPDATE_SELLER_PROFILE_PREPUBLISH,
    getSaveProfileDictionary(name, email, phone, whatsappPhone, authToken),
  ).then(bodyOrEmpty);

/**
 * Posts to the same endpoint as the profile changes; the fields of the body are what sets the two
 * apart.
 */
export const savePrePublishingPasswordChanges = (
  newPassword: string,
  confirmPassword: string,
  authToken: string,
) =>
  post<SellerReply>(
    Endpoints.UPDATE_SELLER_PROFILE_PREPUBLISH,
    getChangePasswordDictionary(newPassword, confirmPassword, authToken),
  ).then(bodyOrEmpty);

/**
 * Amount and settler are sent whatever `isOutstandingLoan` says, so the caller decides what they
 * hold when there is no loan.
 */
export const createLoanAndInsuranceObject = (
  authToken: string,
  carId: Id,
  isOutstandingLoan: Flag,
  remainingLoanAmount: Numeric,
  loanSettledBy: string,
) => ({ authToken, carId, isOutstandingLoan, remainingLoanAmount, loanSettledBy });

export const updateLoanAndInsurance = (
  authToken: string,
  carId: Id,
  isOutstandingLoan: Flag,
  remainingLoanAmount: Numeric,
  loanSettledBy: string,
) =>
  post<SellerReply>(
    Endpoints.UPDATE_CAR_LOAN_AND_INSURACE,
    createLoanAndInsuranceObject(authToken, carId, isOutstandingLoan, remainingLoanAmount, loanSettledBy),
  ).then(bodyOrEmpty);

export const createAdPublishObject = (authToken: string, carId: Id) => ({
  authToken,
  carId,
  user_agent: getOS(),
});

/**
 * Carries no details of the ad, so changes have to be saved with the calls above before this one.
 */
export const publishAd = (authToken: string, carId: Id) =>
  post<SellerReply>(Endpoints.PUBLISH_AD, createAdPublishObject(authToken, carId)).then(bodyOrEmpty);

/** Without a section the image is a photo of the car. */
export async function uploadImage(image: PickedImage, carId: Id, imageSection?: DocumentSection | '') {
  // The random part runs from 0 to 99,999,999 and is not padded. It follows the date directly:
  // date 1700 and number 42 give "170042.jpeg". Without a date the name is the random number
  // alone, which keeps two pictures from likely sharing a name.
  const name = `${image.modificationDate ?? ''}${Math.floor(Math.random() * 100_000_000)}.jpeg`;
  const form = new FormData();
  // Waiting here makes sure that the file is in the form before the form is posted.
  await appendFile(form, 'image', { uri: image.path, name, type: image.mime ?? 'image/jpeg' });
  form.append('carId', String(carId));
  // The car's id goes into the address as well as into the form. An empty section is turned into
  // `undefined`, so it counts the same as none.
  return performPostRequestForImageWithoutHeaders<UploadReply>({
    url: appendParamsInUrl(urlOf(Endpoints.UPLOAD_CAR_IMAGES, carId), {
      imageSection: imageSection || undefined,
    }),
    data: form,
  }).then(({ data }) => readUpload(data));
}

/**
 * Takes ids of images, not files. `carPics` stands for photos of the car; the other types are the
 * document sections, whose trailing hyphen is part of the value.
 */
export const linkPhotos = (authToken: string, images: Id[], type: DocumentSection | 'carPics', carId: Id) =>
  post<SellerReply>(Endpoints.LINKS_CARS_PHOTOS, {
    token: getRequestSecret(),
    authToken,
    images,
    type,
    carId,
    apiVersion: 2,
  }).then(bodyOrEmpty);

export const createUpdateCarObject = (authToken: string, carId: Id, key: string, value: string) => ({
  authToken,
  carId,
  key,
  value,
});

/**
 * Changes one value per call. It has to be text, so numbers and flags are converted by the caller.
 */
export const updateCarData = (authToken: string, carId: Id, key: string, value: string) =>
  post<SellerReply>(Endpoints.UPDATE_CAR_DATA, createUpdateCarObject(authToken, carId, key, value)).then(
    bodyOrEmpty,
  );
