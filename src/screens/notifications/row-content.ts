/*
 * Turns a notification entry into what its row displays: a localized time line, and a picture
 * address with its fit. Both functions fill gaps in the entry, so a missing time or image still
 * gives a result.
 */
import dayjs from 'dayjs';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { ScreenDimensions } from '@/constants/dimensions';
import { isDev } from '@/constants/edition';
import { formatClock, formatShortDay } from '@/helpers/dates';
import type { NotificationEntry } from '@/network/operations/notifications';
import { settings } from '@/platform/settings';

const UNKNOWN_TIME = '1975-06-05 17:09:38';
const WHOLE_PICTURE_EVENT = 57;
/**
 * Worked out once, when the module loads; a screen 400 wide asks for w=200.
 */
const PICTURE_QUERY = `?w=${ScreenDimensions.getScreenWidth() / 2}&auto=format,compress&sat=20&vib=10`;

/** "Jun 5 at 5:09 pm". */
export function timeLineOf({ sent_at }: NotificationEntry) {
  // A missing time is ruled out first, since dayjs(undefined) is the present moment and counts as
  // valid.
  const isReadable = sent_at && dayjs(sent_at).isValid();
  const sent = dayjs(isReadable ? sent_at : UNKNOWN_TIME);
  return [formatShortDay(sent.toDate(), 'D'), translate('at'), formatClock(sent)].join(' ');
}

export function pictureOf({ image, svg_path, events_id }: NotificationEntry) {
  // Matters only for an entry with svg_path; the others use the API address itself.
  const imageServer = isDev() ? `${settings.APP_API_URL}internal/` : AppConstants.PhotoDownloadPrefixUrl;
  return {
    uri: `${svg_path ? imageServer : settings.APP_API_URL}${image ?? ''}${PICTURE_QUERY}`,
    fit: Number(events_id) === WHOLE_PICTURE_EVENT ? 'contain' : 'cover',
  } as const;
}
