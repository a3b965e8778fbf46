import type { ReactNode } from 'react';
import { FirebaseManager } from '@/config/firebase-manager';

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

export function RegionBasedAccess({ slug, children }: RegionBasedAccessProps) {
  return isAccessible(slug) ? children : null;
}
