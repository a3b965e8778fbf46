/*
 * Turns deal flags or a guidance label into what a price badge needs: label, colour, arrow and its
 * angle. Both lookups draw on the same five levels, so a badge looks the same whichever way it was
 * found.
 */
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';
import { StaticTexts } from '@/constants/static-texts';
import { toBoolien } from '@/helpers/numbers';
import type { DealFlags } from './listing-hit';

/** How a price stands against the market. */
export type DealTypeInfo = {
  /** A translation key. */
  label: string;
  bg: string;
  /** Degrees clockwise for the arrow, which points up at "0". */
  rotation: string;
  icon: ImageAsset;
};

/**
 * Lets callers read `label` from the result without first checking which of the two types it is.
 */
type NoDeal = { [Field in keyof DealTypeInfo]?: undefined };

const { colors } = AppTheme;
const { GREAT_PRICE_LABEL, GOOD_PRICE_LABEL, FAIR_DEAL_LABEL, HIGH_VALUE_LABEL } = StaticTexts;
const { IC_UP_ARROW_GREY, GREAT_DEAL_ARROW } = AppIcons;

/**
 * Returns a factory, so callers get a fresh object on every call and cannot change another's
 * badge.
 */
function level(label: string, bg: string, rotation: string, icon: ImageAsset) {
  return (): DealTypeInfo => ({ label, bg, rotation, icon });
}

const getGreatDealObj = level(GREAT_PRICE_LABEL, colors.great_badge, '0', IC_UP_ARROW_GREY);
const getGoodDealObj = level(GOOD_PRICE_LABEL, colors.good_badge, '45', IC_UP_ARROW_GREY);
const getFairDealObj = level(FAIR_DEAL_LABEL, colors.fair_badge, '90', IC_UP_ARROW_GREY);
const getAboveDealObj = level(HIGH_VALUE_LABEL, colors.above_badge, '135', GREAT_DEAL_ARROW);
/**
 * Shares its label with the "above" level and differs in colour and angle.
 */
const getPriceyDealObj = level(HIGH_VALUE_LABEL, colors.pricey_badge, '180', GREAT_DEAL_ARROW);

/** Of several flags the most modest wins. A pricey car gets no badge: test for `label`. */
function getDealTypeInfo(flags?: DealFlags | null): DealTypeInfo | NoDeal {
  // The order of these checks is the rule: fair and great together give fair.
  if (toBoolien(flags?.fair_deal)) return getFairDealObj();
  if (toBoolien(flags?.good_deal)) return getGoodDealObj();
  if (toBoolien(flags?.great_deal)) return getGreatDealObj();
  return {};
}

function getBadgeByGuidance(label?: string): DealTypeInfo | undefined {
  // The pricey level is left out because its label equals that of "above", so a label alone could
  // not tell them apart.
  const levels = [getGreatDealObj(), getGoodDealObj(), getFairDealObj(), getAboveDealObj()];
  return levels.find((candidate) => candidate.label === label);
}

export const DealTypeHelper = {
  getDealTypeInfo,
  getBadgeByGuidance,
  getGreatDealObj,
  getGoodDealObj,
  getFairDealObj,
  getAboveDealObj,
  getPriceyDealObj,
};
