// The two things the app says when a request fails.
export const WENT_WRONG = 'Something went wrong. Please try again';
export const OOPS = 'Oops! Something went wrong. Unable to process the request.';
