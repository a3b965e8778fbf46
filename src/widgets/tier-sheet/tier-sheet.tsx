/*
 * Shows the bottom sheet that explains one kind of listing. The owner picks an entry of the table
 * by `kind`; the entry supplies translation keys, a picture's key and the name of a measuring
 * method. The component resolves the last two through the remote configuration and BadgesManager,
 * then hands all of it to AdTypeBottomSheet.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AdTypeBottomSheet, type Dealer } from './ad-type-bottom-sheet';
import { BadgesManager } from './badges-manager';
import { getSheetPictureUrl } from './rules';

/**
 * `as const` keeps each `size` a literal method name, so `BadgesManager.sharedInstance[size]()` is
 * checked by the compiler.
 */
const SHEETS = {
  inspected: {
    texts: { title: 'vettora_cars', descriptionText: 'vettora_description_2' },
    picture: 'vettora_image',
    size: 'getVettoraSheetDimensions',
  },
  sellerManaged: {
    texts: { title: 'autarko_cars', descriptionText: 'autarko_description_3' },
    picture: 'autarko_image',
    size: 'getAutarkoSheetDimensions',
  },
  dealer: {
    texts: { title: 'dealer_label', isDealer: true },
    picture: 'mercanta_image',
    size: 'getDealerSheetDimensions',
  },
  allTiers: {
    texts: { title: 'ad_type_info_title', descriptionText: 'ad_type_info_desc' },
    picture: 'ad_type_image',
    size: 'getAdTypeInfoSheetDimensions',
  },
} as const;

export type TierSheetKind = keyof typeof SHEETS;

type TierSheetProps = Dealer & {
  kind: TierSheetKind;
  visible: boolean;
  /** The sheet has gone, whatever closed it; its owner clears `visible`. */
  onClose: () => void;
};

/** What a tier of listings means. Without the configuration's pictures there is no sheet. */
export function TierSheet({ kind, ...rest }: TierSheetProps) {
  const images = FirebaseManager.sharedInstance.remoteConfig.bottom_sheet_images_v2;
  if (!images) return null;

  const { texts, picture, size } = SHEETS[kind];
  // `rest` is spread after `texts`, so a prop of the same name from the owner replaces the table's
  // value.
  return (
    <AdTypeBottomSheet
      {...texts}
      {...rest}
      bottomSheetImageUrl={getSheetPictureUrl(images, picture)}
      mainImageDimensions={BadgesManager.sharedInstance[size]()}
    />
  );
}
