/*
 * Shows a listing preview with a price-drop badge, and the sheet about the last price. The preview
 * is fed fixed props, while the sheet is opened by a button that calls its handle through a ref.
 */
import { useRef } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { StaticTexts } from '@/constants/static-texts';
import { BadgeType } from '@/helpers/market/seller-badges';
import { settings } from '@/platform/settings';
import { LastPriceSheet } from '@/screens/seller/badges/last-price-sheet';
import { ListingPreviewCell } from '@/widgets/listing-preview/listing-preview-cell';
import { Opener, Specimen, say } from '../specimen';

export function SellerBadges() {
  // Null until the sheet has mounted, hence the `?.` in the press handler, which then does
  // nothing.
  const sheet = useRef<BottomSheetHandle>(null);
  // Each field is wrapped as `{ text }`, and figures go in as strings: the price as bare digits,
  // the mileage already formatted with its unit.
  const adDetailsData = {
    makeModel: { text: say('Toyota Prado', 'تويوتا برادو') },
    trim: { text: 'VXR' },
    year: { text: '2021' },
    mileage: { text: say('82,000 km', '82,000 كم') },
    bodyType: { text: 'suv' },
    city: { text: 'Dubai' },
    advertisingPrice: { text: '100000' },
  };

  return (
    <>
      <Specimen name="ListingPreviewCell" edgeToEdge>
        <ListingPreviewCell
          adDetailsData={adDetailsData}
          bannerImage={`${settings.APP_API_URL}cars/10001/side?w=720`}
          badgeType={BadgeType.priceDropped}
          priceDropped={12}
          selectedBadge={StaticTexts.GOOD_PRICE_LABEL}
          isFinance={1}
        />
      </Specimen>
      <Specimen name="LastPriceSheet">
        <Opener
          title={say('About the last price', 'عن السعر النهائي')}
          onPress={() => sheet.current?.openBottomSheet()}
        />
        <LastPriceSheet
          ref={sheet}
          lastPrice={92_000}
          feeCalculationRanges={[{ min: 0, max: 'infinity', fee: 2500 }]}
        />
      </Specimen>
    </>
  );
}
