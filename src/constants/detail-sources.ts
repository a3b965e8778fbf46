/** Where a car's page was opened from, in the words of the analytics reports. */
export const DETAIL_SOURCE_HASH = {
  listing: 'Listing',
  listingBestDeals: 'Listing_Best_Deals',
  listingRecommended: 'Listing_Recommended',
  listingFavorites: 'Listing_Favourites',
  listingRecentlyViewed: 'Listing_Recently_Viewed',
  homeBestDeals: 'Best_Deals',
  homeRecommended: 'Recommended',
  homeFavorites: 'Favourites',
  homeRecentlyViewed: 'Recently_Viewed',
  homeCarsOfInterestViewed: 'cars of interest',
  similarCars: 'Similar_Car',
  pushNotification: 'Push',
  pushNotificationListing: 'Push_Listing',
  deepLink: 'Deep_Link',
  savedSearch: 'Saved_Search',
  botRecommendation: 'Bot_Recommendation',
  dynamicLink: 'Dynamic_Link',
  alert: 'Alert',
  sellerPortal: 'Seller_Portal',
  buyerInquiry: 'Ask_Screen',
  loanCalculator: 'Loan_Calculator',
  testDrive: 'Request_Callback',
  listingRecommendedCarousel: 'Listing_Recommended_Carousel',
  detailRecommended: 'Detail_Recommended',
  notificationScreen: 'notification_history',
  detailSimilarMakeModel: 'Detail_Similar_Make_Model',
  appointments: 'appointments',
} as const;

/** The labels of the two recommended carousels, which are also the names of their events. */
export const VIEW_RECOMMENDED_LISTING = 'View_Recommended_Listing';
export const VIEW_RECOMMENDED_DETAIL = 'View_Recommended_Detail';
