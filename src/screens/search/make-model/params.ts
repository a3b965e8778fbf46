export type FilterMakeModelParams = {
  /** Gets the chosen make, or make and model, in English. Called once at most. */
  addToTags?: (tag: string) => void;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    filter_make_modal: FilterMakeModelParams | undefined;
  }
}
