/*
 * Defines the dealers that drawSeller can give a car to. dealer() lays a few named sets of traits
 * over common defaults, so each entry shows only how it differs. The city ties a dealer to a
 * region, and the category limits which cars it gets.
 */
import { type Wording, wording } from '../wording.ts';
import { type City, cities } from './places.ts';

export type Dealer = {
  id: number;
  name: Wording;
  /**
   * Its region decides which cars the dealer can have, and a dealer's car takes this city as its
   * own.
   */
  city: City;
  category: 'simple' | 'certified_pre_owned';
  /** Also sells through the partner portal. */
  isPartner: boolean;
  showsFeatures: boolean;
  takesWhatsApp: boolean;
  takesReservations: boolean;
};

function dealer(id: number, name: Wording, city: City, traits: Partial<Dealer> = {}): Dealer {
  const usual = {
    category: 'simple',
    isPartner: false,
    showsFeatures: true,
    takesWhatsApp: true,
    takesReservations: false,
  } as const;
  // The traits come last so that they win over the defaults.
  return { id, name, city, ...usual, ...traits };
}

/**
 * drawSeller gives certified dealers no car older than five years, so each region also needs a
 * 'simple' dealer for the older ones.
 */
const certified = { category: 'certified_pre_owned', takesReservations: true } as const;
const partner = { isPartner: true, takesReservations: true };
const byPhoneOnly = { showsFeatures: false, takesWhatsApp: false };

export const dealers = [
  dealer(1, wording('Dune Line Motors', 'خط الكثبان للسيارات'), cities.dubai),
  dealer(2, wording('Saqr Approved', 'صقر المعتمدة'), cities.dubai, certified),
  dealer(3, wording('Lulwa Auto', 'لولوة أوتو'), cities.abuDhabi, certified),
  dealer(4, wording('Barjeel Cars', 'برجيل للسيارات'), cities.sharjah, byPhoneOnly),
  dealer(5, wording('Khor Motors', 'الخور للسيارات'), cities.dubai, partner),
  dealer(6, wording('Ghaf Auto', 'الغاف أوتو'), cities.ajman),
  dealer(7, wording('Tuwaiq Line', 'خط طويق'), cities.riyadh),
  dealer(8, wording('Khuzama Approved', 'الخزامى المعتمدة'), cities.riyadh, certified),
  dealer(9, wording('Rawshan Motors', 'روشان للسيارات'), cities.jeddah, partner),
  dealer(10, wording('Sahil Cars', 'الساحل للسيارات'), cities.dammam, byPhoneOnly),
];
