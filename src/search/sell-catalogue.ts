export type SellMakeHit = { objectID: string; value: string };

/** A model of which the body type is not known has one variant, with an empty `bodyType`, or none. */
export type SellModelHit = {
  objectID: string;
  make: string;
  model: string;
  variants: { bodyType: string; trims: string[] }[];
};

export type ModelCatalogue = {
  modelList: { model: string }[];
  /** Under the model. */
  trimList: Record<string, string[]>;
  /** Under "make-model". */
  bodyTypeList: Record<string, string[]>;
  /** Under "make-model-bodyType". */
  bodyTypeTrimList: Record<string, string[]>;
};

export function catalogueOf(hits: readonly SellModelHit[]): ModelCatalogue {
  const catalogue: ModelCatalogue = { modelList: [], trimList: {}, bodyTypeList: {}, bodyTypeTrimList: {} };

  for (const { make, model, variants } of hits) {
    catalogue.modelList.push({ model });
    catalogue.trimList[model] = [...new Set(variants.flatMap(({ trims }) => trims))];
    catalogue.bodyTypeList[`${make}-${model}`] = variants.map(({ bodyType }) => bodyType).filter(Boolean);
    for (const { bodyType, trims } of variants)
      catalogue.bodyTypeTrimList[`${make}-${model}-${bodyType}`] = trims;
  }
  return catalogue;
}
