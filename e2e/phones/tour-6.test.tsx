/*
 * Walks the stops at places 5, 13, 21 and so on.
 */
import { walkShare } from './walk.ts';

walkShare(6);
