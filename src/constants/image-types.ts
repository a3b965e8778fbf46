/**
 * Names the kinds of picture and the picture add-on; enumerations hands out this same IMAGE_TYPE
 * object, not a copy.
 */
export const IMAGE_TYPE = {
  IMAGE: 'image',
  SOLID_IMAGE: 'solid-image',
  IMAGE_THUMBNIL: 'image-thumbnil',
  EXPLORE_IMAGE_THUMBNIL: 'explore-image-thumbnil',
  SOLID_IMAGE_THUMBNIL: 'solid-image-thumbnil',
  SCRATCHES_IMAGE: 'scratches-image',
  NOTIFICATION_IMAGE: 'notification-image',
} as const;

export const IMAGE_ADDONS = { IS_SOLD: 'IS_SOLD' } as const;
