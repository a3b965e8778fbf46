/*
 * Walks the stops at places 6, 14, 22 and so on.
 */
import { walkShare } from './walk.ts';

walkShare(7);
