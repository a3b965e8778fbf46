import type { ImageDimensions } from '@/config/remote-config';
import { AppConstants } from '@/constants/app-constants';
import { ScreenDimensions } from '@/constants/dimensions';
import { isDev } from '@/constants/edition';
import { IMAGE_ADDONS, IMAGE_TYPE } from '@/constants/image-types';
import { settings } from '@/platform/settings';

export type ImageUrlRequest = {
  type?: string;
  /** The image's path on its server. */
  name?: string | null;
  server?: string;
  /** The server of the types `IMAGE` and `SCRATCHES_IMAGE`. */
  prefix?: string;
  dimensions?: ImageDimensions | '';
  isSold?: boolean;
};

type HostedListing = {
  inspectionStatus?: number | string | null;
  certified_dealer_id?: number | string | null;
};

// Read once, so that a photo keeps its address, and its place in the cache, for the whole run.
const WIDTH = ScreenDimensions.getScreenWidth();
const SCREEN_WIDE = `w=${WIDTH}&h=${0.75 * WIDTH}`;

let instance: PhotoImageURL | undefined;

/** Builds the addresses of photos; the image servers scale them and turn them grey on request. */
export class PhotoImageURL {
  static get photoInstance() {
    instance ??= new PhotoImageURL();
    return instance;
  }

  private constructor() {}

  getImageURL(request: ImageUrlRequest) {
    const source = sourceOf(request);
    const url = source ? `${this.getUrlPrefix(source.host, request.name ?? '')}?${source.size}` : '';
    return this.addonsParams(url, request.isSold && IMAGE_ADDONS.IS_SOLD);
  }

  /** A staging build takes every image from its backend. */
  getUrlPrefix(server: string | undefined, name: string, internal = true) {
    if (isDev()) return `${settings.APP_API_URL}${internal ? 'internal/' : ''}${name}`;
    return server ? `${server}/${name}` : `${AppConstants.PhotoDownloadPrefixUrl}${name}`;
  }

  getImageServer(mainServer: string | undefined) {
    return isDev() ? `${settings.APP_API_URL}internal/` : mainServer;
  }

  checkCNDserver(listing: HostedListing, otherServer: string | undefined, mainServer: string | undefined) {
    const isHostedApart = Number(listing.inspectionStatus) > 10 || Number(listing.certified_dealer_id) > 0;
    return this.getImageServer(isHostedApart ? otherServer : mainServer);
  }

  /** For a file that the backend itself holds; the path begins with "/". */
  baseUrlPrefix(path: string | null | undefined, emptyIfMissing = false) {
    return emptyIfMissing && !path ? '' : `${settings.APP_API_URL.slice(0, -1)}${path ?? ''}`;
  }

  addonsParams(url: string, addon: string | false | undefined) {
    return addon === IMAGE_ADDONS.IS_SOLD ? `${url}&sat=-100` : url;
  }
}

function sourceOf({ type, server, prefix, dimensions }: ImageUrlRequest) {
  switch (type) {
    case IMAGE_TYPE.IMAGE:
      return { host: prefix, size: dimensions ? `w=${dimensions.w}&h=${dimensions.h}` : `w=${WIDTH}` };
    case IMAGE_TYPE.SOLID_IMAGE:
      return { host: server, size: `w=${2 * WIDTH}` };
    case IMAGE_TYPE.IMAGE_THUMBNIL:
      return { host: server, size: dimensions ? thumbnailSize(dimensions) : SCREEN_WIDE };
    case IMAGE_TYPE.EXPLORE_IMAGE_THUMBNIL:
      return { host: server, size: SCREEN_WIDE };
    case IMAGE_TYPE.SOLID_IMAGE_THUMBNIL:
      return { size: SCREEN_WIDE };
    case IMAGE_TYPE.SCRATCHES_IMAGE:
      return { host: prefix, size: 'w=60&h=60' };
    case IMAGE_TYPE.NOTIFICATION_IMAGE:
      return { size: `w=${WIDTH}&h=${0.7 * WIDTH}` };
    default:
      return undefined;
  }
}

function thumbnailSize({ w, h }: ImageDimensions) {
  return `w=${Math.ceil(0.7 * w)}${h ? `&h=${Math.ceil(0.7 * h)}` : ''}`;
}
