import type { Language } from '../wording.ts';

/** Whom a reply is written for: in which language, and at which origin they reach us. */
export type Reader = { language: Language; origin: string };
