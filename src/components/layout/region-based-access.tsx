import type { ReactNode } from 'react';
import { FirebaseManager } from '@/config/firebase-manager';
import { isKSA } from '@/constants/edition';

export type RegionBasedAccessProps = {
  /** The name of a switch of the configuration, or "shown" for content that needs none. */
  slug?: string | 0;
  children?: ReactNode;
};

export function isAccessible(slug: RegionBasedAccessProps['slug']): boolean {
  if (!slug) return false;
  if (slug === 'shown') return true;
  const switches: Record<string, unknown> = FirebaseManager.sharedInstance.remoteConfig;
  const value = switches[slug];
  return Boolean(value) && Number(value) !== 0;
}

export const financeSlug = () => (isKSA() ? 'ksa_enable_finance' : 'enable_finance');

export const isFinanceEnabled = () => isAccessible(financeSlug());

export function RegionBasedAccess({ slug, children }: RegionBasedAccessProps) {
  return isAccessible(slug) ? children : null;
}
