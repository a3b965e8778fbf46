/*
 * Passes the car's make, year, model and body type to a medium rectangle banner, under the ad unit
 * that the caller names.
 */
import type { ComponentProps } from 'react';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { AdSize, GoogleAdsBanner } from '@/widgets/google-ads-banner/google-ads-banner';

type PageAdProps = Partial<ComponentProps<typeof GoogleAdsBanner>> & {
  unit: string;
  record: CarDetailResponse | undefined;
};

/** A display ad that suits the car. */
export function PageAd({ unit, record, ...rest }: PageAdProps) {
  // Without a record the four values are undefined and the banner is still drawn. The other props
  // are spread last, so a caller can replace any default set here.
  const { make, year, model, bodyType } = record?.car?.info ?? {};
  return (
    <GoogleAdsBanner
      location="Car Detail"
      adUnitID={unit}
      adSize={AdSize.MEDIUM_RECTANGLE}
      carDetailData={{ make, year, model, bodyType }}
      {...rest}
    />
  );
}
