import { AppConstants } from '@/constants/app-constants';
import { lookup } from '@/constants/lookup';

/** The index that holds the listings in each order, by sort type. */
export const indexesBySortType = lookup({
  trending_latest: { asc: AppConstants.BASIC_INDEX_NAME, desc: AppConstants.MOST_RECENT_INDEX_NAME },
  vettora_tm_first: { asc: AppConstants.VETTORA_FIRST_INDEX, desc: AppConstants.VETTORA_FIRST_INDEX },
  discount: { asc: AppConstants.RECENT_DISCOUNT_INDEX_NAME, desc: AppConstants.HIGHEST_DISCOUNT_INDEX_NAME },
  Price: { asc: AppConstants.PRICE_ASC_INDEX_NAME, desc: AppConstants.PRICE_DESC_INDEX_NAME },
  Year: { asc: AppConstants.YEAR_ASC_INDEX_NAME, desc: AppConstants.YEAR_DESC_INDEX_NAME },
  Mileage: { asc: AppConstants.MILEAGE_ASC_INDEX_NAME, desc: AppConstants.MILEAGE_DESC_INDEX_NAME },
  'Inspection Rating': { asc: AppConstants.RATE_ASC_INDEX_NAME, desc: AppConstants.RATE_DESC_INDEX_NAME },
});
