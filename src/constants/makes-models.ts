/**
 * Holds English and Arabic names for makes and models, both tables starting empty.
 */
type Names = Record<string, { en: string; ar: string }>;

export const MAKES_MODELS_TRANSLATIONS: { makes: Names; models: Names } = { makes: {}, models: {} };
