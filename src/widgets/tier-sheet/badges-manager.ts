/*
 * Measures four configured pictures and keeps their sizes in memory on one shared instance.
 * `calculateBadgesSheetsDimensions` has to finish before the getters, which answer at once and
 * start no loading, can give real sizes.
 */
import { measurePicture } from '@/components/pictures/measure-picture';
import { FirebaseManager } from '@/config/firebase-manager';
import type { TierSheetImages } from '@/config/remote-config';
import type { Size } from '@/constants/dimensions';
import { calculateHeightWidth } from '@/helpers/layout';
import { loadUntilThere } from '@/platform/device/next-return';
import { getSheetPictureUrl } from './rules';

/**
 * Stands in for a size not yet known. Its height of 0 adds nothing to the height of a sheet.
 */
const UNMEASURED: Size = { width: 0, height: 0 };

let instance: BadgesManager | undefined;

/** Measures the pictures of the tier sheets early, so that a sheet opens at its final height. */
export class BadgesManager {
  static get sharedInstance() {
    instance ??= new BadgesManager();
    return instance;
  }

  #sizes: Partial<Record<keyof TierSheetImages, Size>> = {};

  async calculateBadgesSheetsDimensions() {
    const pictures = ['ad_type_image', 'vettora_image', 'autarko_image', 'mercanta_image'] as const;
    // The pictures are measured side by side, so a slow one does not hold up the others, and each
    // size can be read as soon as it is stored.
    await Promise.all(
      pictures.map((picture) => loadUntilThere(() => this.#calculateImageDimensions(picture))),
    );
  }

  getAdTypeInfoSheetDimensions() {
    return this.#sizes.ad_type_image ?? UNMEASURED;
  }

  getVettoraSheetDimensions() {
    return this.#sizes.vettora_image ?? UNMEASURED;
  }

  getAutarkoSheetDimensions() {
    return this.#sizes.autarko_image ?? UNMEASURED;
  }

  /**
   * The dealer sheet's picture goes by the key `mercanta_image` in the configuration.
   */
  getDealerSheetDimensions() {
    return this.#sizes.mercanta_image ?? UNMEASURED;
  }

  async #calculateImageDimensions(picture: keyof TierSheetImages) {
    // The configuration is read anew on each call, so a repeated call sees what has arrived since.
    const url = getSheetPictureUrl(FirebaseManager.sharedInstance.remoteConfig.bottom_sheet_images, picture);
    // A picture without an address is no failure: the call ends normally and the size stays
    // unmeasured.
    if (!url) return;
    const { width, height } = await measurePicture(url);
    this.#sizes[picture] = calculateHeightWidth(width, height);
  }
}
