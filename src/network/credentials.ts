/*
 * Supplies the secrets and headers that requests are sent with. All are functions, so values are
 * read at each call and every header object is a new one that a caller can extend.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { settings } from '@/platform/settings';

export const getRequestSecret = () => AppConstants.kCarDetailSecretValue;

export const getSellerApiToken = () => settings.SELLER_API_TOKEN;

export const getDefaultHeaders = () => ({ Accept: 'application/json', 'Content-Type': 'application/json' });

export const getNoCacheHeaders = () => ({
  'Content-Type': 'application/json; charset=UTF-8',
  Accept: 'application/json',
  'Cache-Control': 'no-cache',
});

// Endpoints differ in how they spell the secret's name; some want it in the query or the body.
export const getSecretKeyHeader = () => ({ secretKey: getRequestSecret() });

export const getLowerCaseSecretKeyHeader = () => ({ secretkey: getRequestSecret() });

export const getWebApplicationSecretKeyHeader = () => ({ WebApplication: getRequestSecret() });

export const getSecretKeyV3Header = () => ({ ...getSecretKeyHeader(), version: 'v3' });

/**
 * The secret comes from remote config, not from the constants; while it has no value there, the
 * header is sent with "Bearer " and nothing after it.
 */
export function getSecretKeyBearerHeader() {
  const secret = FirebaseManager.sharedInstance.getRemoteConfigValueFor(
    AppConstants.AD_SIZE_CLIENT_SECRET_KEY,
  );
  return { clientsecretkey: `Bearer ${secret ?? ''}` };
}
