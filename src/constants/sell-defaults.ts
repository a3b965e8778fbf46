/**
 * Collects the limits, choices and wording of the sell flow. The mileage limits stand here twice,
 * 186000 miles and 300000 km, once at the top and once in SELL_CATERIA, so change both together. A
 * specification's value is not its position: "Other" is third in the list but has 5.
 */
export const sellDefaults = {
  MAX_MILAGE_US: 186000,
  MAX_MILAGE_OTHER: 300000,
  SPECIFICATIONS_LIST: [
    { title: 'American', key: 'american', t_key: 'car_highlights_key_2', icon: '', value: 0 },
    { title: 'GCC', key: 'gcc', t_key: 'car_highlights_key_1', icon: '', value: 1 },
    { title: 'Other', key: 'other', t_key: 'car_highlights_key_6', icon: '', value: 5 },
    { title: "I don't know", key: "i-don't-know", t_key: '', icon: '', value: 7 },
  ],
  SELL_CATERIA: {
    max_kms: 300000,
    max_miles: 186000,
    city: ['dubai', 'sharjah', 'abudhabi', 'abu dhabi', '3', '1', '6'],
    year: 2010,
    msg: 'If Rovendix is unable to handle your request, we will share details with our partner.',
  },
  AVAILABILITY_SLOTS: ['9 am - 12 pm', '12 pm - 4 pm', '4 pm - 7 pm'],

  /** The step of the seller's price sliders and suggested prices. */
  ROUND_OF_VALUE: 500,
  PRICE_INCREASE_ERROR:
    'Looks like you are trying to increase the price of your car. Please give us a call in order to do this.',
  REQUEST_CALL_BACK_LABEL: 'Request call back',
} as const;
