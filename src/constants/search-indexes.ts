/** The sorted copies of the main listing index, whose own name is a build setting. */
export const sortedIndexes = {
  MOST_RECENT_INDEX_NAME: 'All_Rovendix_Cars_published_sorted',
  VETTORA_FIRST_INDEX: 'All_Rovendix_Cars_by_show_inspection_desc',
  HIGHEST_DISCOUNT_INDEX_NAME: 'All_Rovendix_Cars_by_price_drop_percentage_desc',
  RECENT_DISCOUNT_INDEX_NAME: 'All_Rovendix_Cars_by_recent_discount_desc',
  PRICE_ASC_INDEX_NAME: 'All_Rovendix_Cars-by-price-asc',
  PRICE_DESC_INDEX_NAME: 'All_Rovendix_Cars-by-price-desc',
  YEAR_ASC_INDEX_NAME: 'All_Rovendix_Cars-by-year-asc',
  YEAR_DESC_INDEX_NAME: 'All_Rovendix_Cars-by-year-desc',
  MILEAGE_ASC_INDEX_NAME: 'All_Rovendix_Cars-by_mileage_asc',
  MILEAGE_DESC_INDEX_NAME: 'All_Rovendix_Cars-by_mileage_desc',
  RATE_ASC_INDEX_NAME: 'All_Rovendix_Cars-by-rate-asc',
  RATE_DESC_INDEX_NAME: 'All_Rovendix_Cars-by-rate-desc',
} as const;

export const makeModelIndexes = {
  production: 'Makes_MotherModels',
  staging: 'Makes_MotherModels_Staging',
} as const;

/** What a seller chooses the car from. */
export const sellIndexes = { makes: 'Sell_Makes', models: 'Sell_Models' } as const;
