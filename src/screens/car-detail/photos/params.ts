import type { ImageDimensions } from '@/config/remote-config';
import type { Id } from '@/network/wire';

export type ImageListParams = {
  /** The photos' names. */
  data?: readonly string[];
  /** The row to start at. */
  index?: number;
  /** The image server. */
  cdn?: string;
  dimensions?: ImageDimensions | '';
  /** "360Screen" when a 3D view lies below. */
  source?: string;
  inspectionID?: Id;
  /** With it, the second row opens the 3D view. */
  cappasityLink?: string;
  /** Told of the photo last seen, so that the pager of the car's page can follow. */
  onSwiperImageChange?: (index: number, name: string | undefined) => void;
};

export type ThreeDViewParams = Omit<ImageListParams, 'source'> & {
  urlToOpen?: string;
  /** Shown behind the error dialog. */
  photoUrl?: string;
  /** "detail" when opened from the car's page, and not from an image list. */
  source?: string;
};

export type PhotoBrowserParams = {
  media?: readonly { url: string }[];
  index?: number;
  onZoomViewerImageChange?: (index: number) => void;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    ImageListModal: ImageListParams | undefined;
    ThreeDViewScreen: ThreeDViewParams | undefined;
    PhotoBrowser: PhotoBrowserParams | undefined;
  }
}
