/** The engagement platform's campaigns are set up on these texts. */
export const MoEngageEventNames = {
  // Home
  MoE_HOME_SCREEN_VIEWED: 'Home_Screen_Viewed',
  MoE_BANNER_CAROUSEL_TAPPED: 'Banner_Carousel_Tapped',
  MoE_SEARCH_BY_AD_TYPE: 'Search_By_Ad_Type',
  MoE_SEARCH_BY_LIFESTYLE: 'Search_by_Lifestyle',
  MoE_SEARCH_BY_CONDITION: 'Search_by_Condition',
  MoE_SEARCH_BY_BUDGET: 'Search_by_Budget',
  MoE_SEARCH_BY_BODY_TYPE: 'Search_by_Body_Type',

  // Search and listings
  MoE_CAR_LISTING_VIEWED: 'Car_Listing_Viewed',
  MoE_CAR_LISTING_FILTERED: 'Car_Listing_Filtered',
  MoE_NO_RESULT_FOUND_EVENT: 'No_Results_Found_Event',

  // Car pages
  MoE_CAR_DETAIL_SCREEN_VIEWED: 'Car_Detail_Screen_Viewed',
  MoE_CAR_SHARED: 'Car_Shared',
  MoE_PHOTO_3D_LOADED: 'Photo_3d_Loaded',
  MoE_RESERVE_CAR_FLOW_START: 'Reserve_Car_FlowStart',
  MoE_RESERVE_CAR_SUCCESS: 'Reserve_Car_Success',

  // The buyer's actions
  MoE_CAR_ENGAGEMENT: 'Car_Engagement',
  MoE_ASK_SCREEN_OPENED: 'Ask_Screen_Opened',
  MoE_FAQ_TAPPED: 'FAQ_Tapped',
  MoE_CUSTOM_QUESTION_ASKED: 'Custom_Question_Asked',
  MoE_CUSTOM_QUESTION_SUBMITTED: 'Custom_Question_Submitted',
  MoE_TEST_DRIVE_OPENED: 'Test_Drive_Opened',
  MoE_TEST_DRIVE_TRIGGERED: 'Test_Drive_Triggered',
  MoE_OFFER_SCREEN_OPENED: 'Offer_Screen_Opened',
  MoE_OFFER_MADE: 'Offer_Made',
  MoE_TRACK_PRICE_SCREEN_OPENED: 'Track_Price_Screen_Opened',
  MoE_TRACKED_PRICE: 'Tracked_Price',
  MoE_PRICE_ALERTS_ON: 'Price_Alerts_On',

  // AI assistant
  MoE_CHAT_OPENED_AI: 'Chat_Opened_AI',
  MoE_CHAT_RESPONSE_AI: 'Chat_Response_AI',
  MoE_CHAT_ERROR_AI: 'Chat_Error_AI',

  // Sign-in
  MoE_LOGIN_VIEWED: 'Login_Viewed',
  MoE_OTP_VERIFIED: 'OTP_Verified',

  // Sell and seller portal
  MoE_SELL_SCREEN_VIEWED: 'Sell_Screen_Viewed',
  MoE_PORTAL_VIEWED: 'Portal_viewed',
  MoE_OFFER_ACTION: 'Offer_Action',
  MoE_BADGE_ADDED: 'Badge_Added',
  MoE_UPDATED_LISTING_PRICE: 'Updated_Listing_Price',
  MoE_UPDATED_LAST_PRICE: 'Updated_Last_Price',
} as const;
