export type SearchParams = {
  /** The search has changed; true when it now has a make or model. */
  onSearchTextSelected?: (hasTag: boolean) => void;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    Search: SearchParams | undefined;
  }
}
