import type { SellCarObject } from '@/network/operations/sell';

export type CarStep = 'makes' | 'models' | 'year' | 'specifications' | 'trim' | 'city';

/** What every step hands to the next. */
type Handed = {
  /** The same record from the first step to the last. */
  sellCarObj?: SellCarObject;
  /** Counts the steps. */
  n?: number;
  successMessage?: string[];
  fromScreen?: string;
};

export type CarStepParams = Handed & {
  screen?: CarStep;
  bodyTypeList?: string[];
  /** Under "make-model-bodyType". */
  bodyTypeTrimList?: Record<string, string[]>;
  trimList?: string[];
};

/** "sellLead2" asks for mileage and price, "sellLead1" for a phone number. */
export type LeadStepParams = Handed & { screen?: 'sellLead1' | 'sellLead2' };

declare module '@/navigation/route-params' {
  interface RouteParams {
    SellFlow1: CarStepParams | undefined;
    SellFlow11: CarStepParams | undefined;
    SellFlow12: CarStepParams | undefined;
    SellFlow13: CarStepParams | undefined;
    SellFlow14: CarStepParams | undefined;
    SellFlow15: CarStepParams | undefined;
    SellFlow2: LeadStepParams | undefined;
    SellFlow21: LeadStepParams | undefined;
  }
}
