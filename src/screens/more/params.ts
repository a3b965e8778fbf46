export type MoreParams = {
  /** Opens the rating popup on arrival. */
  showFeedback?: boolean;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    MoreInitial: MoreParams | undefined;
  }
}
