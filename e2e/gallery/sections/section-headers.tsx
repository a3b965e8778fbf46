/*
 * Lays out the section headers in groups, with and without icons, subtitles and right-hand parts.
 * Those that fold share a single `expanded` flag through two bundles of props, `closed` and
 * `open`, which hold opposite values, so toggling one header flips all that were given a bundle.
 * Headers without a bundle take no part in this. Titles come either as wording from `say` or as
 * text keys such as `car_details`.
 */
import { useState } from 'react';
import { TitleImageRow } from '@/components/cards/title-image-row';
import { OldSpinner } from '@/components/progress/old-spinner';
import { DetailScreenSectionHeader } from '@/components/section-headers/detail-screen-section-header';
import { InspectionSectionHeader } from '@/components/section-headers/inspection-section-header';
import { LoadingInspectionSectionHeader } from '@/components/section-headers/loading-inspection-section-header';
import { PostPublishScreenSectionHeader } from '@/components/section-headers/post-publish-screen-section-header';
import { SectionHeader } from '@/components/section-headers/section-header';
import { SectionHeaderWithDownArrow } from '@/components/section-headers/section-header-with-down-arrow';
import { SectionRightComponent } from '@/components/section-headers/section-right-component';
import { SingleInspectionItemHeader } from '@/components/section-headers/single-inspection-item-header';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Specimen, say } from '../specimen';

const { colors } = AppTheme;

export function SectionHeaders() {
  // False at first, so headers with `closed` get false and those with `open` get true. One toggle
  // swaps the two groups, and a second restores them.
  const [expanded, setExpanded] = useState(false);
  // Both bundles carry this same function. It flips the shared flag and not the header's own view
  // of it: a header given `open` folds when `expanded` becomes true.
  const toggle = () => setExpanded(!expanded);
  // The names fit the first render only. Both bundles must come from the one flag, or the folded
  // and unfolded forms would stop being opposites after a toggle. They are spread ahead of the
  // other props, so a header that named its own `expanded` or `toggle` would override the bundle.
  const [closed, open] = [
    { expanded, toggle },
    { expanded: !expanded, toggle },
  ];
  // Worked out during render because `say` looks up the language when it is called; a constant at
  // module level would keep the language of the moment of loading.
  const report = say('Inspection report', 'تقرير الفحص');
  const pricing = say('Pricing', 'التسعير');

  // Mind the shape of `rightComponent`: most headers here take a ready element, but
  // `LoadingInspectionSectionHeader` takes a function that returns one. `SectionRightComponent` in
  // turn accepts a string or a number as its title, as with 12 below.
  return (
    <>
      <Specimen name="SectionHeader" edgeToEdge>
        <SectionHeader {...closed} title={report} leftIcon={AppIcons.STEPS_TICK_ICON} />
        <SectionHeader {...open} title={pricing} rightComponent={<SectionRightComponent title="85,000" />} />
      </Specimen>
      <Specimen name="DetailScreenSectionHeader" edgeToEdge>
        <DetailScreenSectionHeader
          {...closed}
          title={report}
          subtitleText={say('212 checks', '212 نقطة فحص')}
        />
        <DetailScreenSectionHeader {...closed} showDownRightArrow isDynamic title="car_details" />
        <DetailScreenSectionHeader {...open} title={pricing} />
      </Specimen>
      <Specimen name="PostPublishScreenSectionHeader, SectionRightComponent" edgeToEdge>
        <PostPublishScreenSectionHeader
          {...closed}
          title="edit_ad_label"
          subtitleText={say('Photos, notes and features', 'الصور والملاحظات والمزايا')}
          leftIcon={AppIcons.EDIT_AD_ICON}
          rightComponent={<SectionRightComponent title={12} />}
        />
        <PostPublishScreenSectionHeader
          title="notification"
          showRightArrow={false}
          leftIcon={AppIcons.NOTIFICATION_BELL_ICON}
          rightComponent={<SectionRightComponent isDynamic title="off_label" bgColor={colors.gray_100} />}
        />
      </Specimen>
      <Specimen name="SectionHeaderWithDownArrow" edgeToEdge>
        <SectionHeaderWithDownArrow
          {...closed}
          title={pricing}
          subtitleText={say('Updated today', 'حُدّث اليوم')}
        />
      </Specimen>
      <Specimen name="InspectionSectionHeader, LoadingInspectionSectionHeader">
        <InspectionSectionHeader showInspection title={report} subtitleText={say('12 March', '12 مارس')} />
        <LoadingInspectionSectionHeader
          title={report}
          rightComponent={() => <OldSpinner color={colors.white} style={{ flexGrow: 0 }} />}
        />
      </Specimen>
      <Specimen name="SingleInspectionItemHeader, TitleImageRow">
        <SingleInspectionItemHeader
          {...closed}
          iconLabel="engine"
          title={say('Engine and transmission', 'المحرك وناقل الحركة')}
          subView={
            <Text style={{ marginStart: 28, color: colors.green }}>{say('34 passed', '34 سليمة')}</Text>
          }
        />
        <SingleInspectionItemHeader {...open} iconLabel="scratches" title={say('Scratches', 'الخدوش')} />
        <TitleImageRow
          data={{
            title: say('Front bumper', 'الصدام الأمامي'),
            photosLength: 3,
            displayPhoto: 'cars/10001/front',
            photos: [],
          }}
        />
      </Specimen>
    </>
  );
}
