/** An id arrives as a number or as its digits; compare ids as text. */
export type Id = number | string;

/** A figure that arrives as a number or as its digits. */
export type Numeric = number | string;

/** On when it is 1, "1" or true. */
export type Flag = number | string | boolean;

/** An amount with thousands separators: "45,000". */
export type PriceText = string;

export type Localized = { en: string; ar: string };

export type ApiResponse<Body = unknown> = { status: number; data: Body };

export type Wrapped<Data> = { status?: string; data?: Data };

/** The wrapping of most replies outside the seller API. */
export type Envelope<Data> = { status?: Numeric; status_code?: Numeric; response?: Wrapped<Data> };

export type QueryParams = Record<string, string | number | boolean | null | undefined>;

export type RequestHeaders = Record<string, string>;

/** A picture on the backend that has its name in it. `title` says the same, where the backend sends it. */
export type PictureTile = { icon?: string; title?: string };
