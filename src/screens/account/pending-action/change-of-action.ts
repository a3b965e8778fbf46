import { changeOf } from '@/widgets/change/changes';
import type { PendingAction } from '../params';

/** The name under which the starting screen sends the same change. */
export const changeOfAction = ({ screenOrigin, apiParams }: PendingAction) =>
  changeOf(screenOrigin, 'carID' in apiParams ? apiParams.carID : undefined);
