import { createHolder } from '@/helpers/holder';

/** Told of every heart that the user fills: those count towards the rating prompt. */
export const favoriteAddedHolder = createHolder<() => void>(() => {});
