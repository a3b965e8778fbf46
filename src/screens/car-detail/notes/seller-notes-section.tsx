/*
 * Previews the seller's tags and notes on the car page and opens the full notes when the preview
 * can't hold them. The rules build one text from the record; that text decides whether the section
 * appears, whether it can be opened, and what the next screen receives.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { PressArea } from '@/components/buttons/press-area';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { CarDetailInfoStyles as shared } from '../info/styles';
import { SectionDivider } from '../shared/section-divider';
import { SectionTitle } from '../shared/section-title';
import { TileGrid } from '../shared/tile-grid';
import { ReadMoreText } from './read-more-text';
import { createFinalContent, PREVIEW_WORDS, shouldShowSellerNotesDetails } from './rules';

type SellerNotesSectionProps = {
  carDetailData: CarDetailResponse | undefined;
  isSoldCar: boolean;
  logSectionEvent?: (section: string) => void;
};

export function SellerNotesSection({ carDetailData, isSoldCar, logSectionEvent }: SellerNotesSectionProps) {
  const info = carDetailData?.car?.info ?? {};
  const tags = info.seller_tags ?? [];
  const finalContent = createFinalContent(info);
  // While there is no record, the text is empty and the tags are an empty list, so the divider is
  // left out as well. A hook added to this component has to go above this return.
  if (isSoldCar || (!finalContent && tags.length === 0)) return null;

  const hasMore = shouldShowSellerNotesDetails(finalContent, tags.length);

  function openSellerNotesDetail() {
    logSectionEvent?.(AnalyticsEventNames.CAR_DETAIL_SECTIONS.seller_notes);
    // The joined text is passed on, so the full screen shows the same wording as the preview.
    NavigationService.navigate(appScreens.car_seller_notes, { carDetailData, tags, finalContent });
  }

  // The "more" link gets no handler of its own and leaves the tap to the press area. Both the cut
  // and `hasMore` use `PREVIEW_WORDS`, so a shortened text can be opened.
  return (
    <>
      <PressArea
        onPress={hasMore ? openSellerNotesDetail : undefined}
        style={[shared.section, styles.section]}
      >
        <SectionTitle title={info.seller_notes?.seller_notes_section_title} hasArrow={hasMore} />
        {tags.length > 0 && <TileGrid isPreview tiles={tags} />}
        {!!finalContent && <ReadMoreText text={finalContent} numberOfWords={PREVIEW_WORDS} />}
      </PressArea>
      <SectionDivider below={15} />
    </>
  );
}

const styles = StyleSheet.create({ section: { gap: 8, marginTop: 20 } });
