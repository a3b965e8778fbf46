/*
 * Shows tags, photo overlays, navigation cards and plain cards with sample content. The tag image,
 * the "Negotiable" label and the selling card's props are defined once and reused, so neighbouring
 * specimens differ in the props under comparison. The one piece of state records which navigation
 * card was pressed last.
 */
import { useState } from 'react';
import { Card, CardSection } from '@/components/cards/card';
import { NavCard } from '@/components/cards/nav-card';
import { ImageBackground } from '@/components/pictures/image-background';
import { AdViewed } from '@/components/tags/ad-viewed';
import { CollapsableTagItem } from '@/components/tags/collapsable-tag-item';
import { Tag3D } from '@/components/tags/tag-3d';
import { TagItem } from '@/components/tags/tag-item';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { Specimen, say } from '../specimen';

const { colors } = AppTheme;

export function Cards() {
  const [pressed, setPressed] = useState('');
  // The same tag picture is used for a `TagItem` and a `CollapsableTagItem`; the specimens beside
  // them leave it out, to show the layout with a label alone.
  const tag = { source: AppIcons.IC_TAG };
  const negotiable = say('Negotiable', 'قابل للتفاوض');
  // Spread into two `NavCard`s, the second of which adds a `source`. What looks different between
  // them is therefore due to `source`.
  const sell = {
    icon: AppIcons.SELL_ACTIVE_TAB_ICON,
    heading: say('Have another car to sell?', 'لديك سيارة أخرى للبيع؟'),
    subText: say('It takes two minutes', 'لن يستغرق ذلك سوى دقيقتين'),
    // The two selling cards both report "sell", and the offer card reports "offer". The contact
    // card has no handler, so pressing it leaves the report as it was.
    onPress: () => setPressed('sell'),
  };

  // `overflow: 'hidden'` on the photo is what cuts its corners to the radius of 12; it also clips
  // an overlay that reaches past the edge. `Tag3D` is placed with `end`, not `right`, so it
  // changes sides with the layout direction. In the `NavCard` and `Card` specimens, `isDynamic`
  // goes with text keys such as `contact_seller`, while text from `say` is passed without it.
  return (
    <>
      <Specimen name="TagItem" inRow>
        <TagItem
          label={negotiable}
          imageInfo={tag}
          innerContainerStyle={{ backgroundColor: colors.primary_100 }}
        />
        <TagItem label={negotiable} textBorderWidth={1} tagBorderColor={colors.gray_300} />
        <TagItem
          shortVariant
          label={say('Great deal', 'صفقة ممتازة')}
          textColor={colors.white}
          imageInfo={{ source: AppIcons.GREAT_DEAL_ARROW, imageStyle: { tintColor: colors.white } }}
          innerContainerStyle={{ backgroundColor: colors.great_badge }}
        />
      </Specimen>
      <Specimen name="CollapsableTagItem, AdViewed and Tag3D on a photo">
        <ImageBackground
          source={AppImages.PLACE_HOLDER_IMAGE}
          style={{
            height: 140,
            flexDirection: 'row',
            gap: 6,
            padding: 12,
            borderRadius: 12,
            overflow: 'hidden',
          }}
        >
          <CollapsableTagItem label={negotiable} imageInfo={tag} />
          <CollapsableTagItem label={say('Urgent sale', 'بيع عاجل')} />
          <AdViewed />
          <Tag3D containerStyles={{ end: 0, bottom: 8 }} />
        </ImageBackground>
      </Specimen>
      <Specimen name="NavCard" report={pressed}>
        <NavCard {...sell} />
        <NavCard {...sell} source="SellerAdList" />
        <NavCard
          source="DetailScreen"
          reserveCar
          icon={AppIcons.IC_MAKE_AN_OFFER}
          heading={say('Make an offer', 'قدّم عرضاً')}
          subText={say('AED 82,000', '82,000 درهم')}
          bottomText={say('Your last offer was sent yesterday', 'أُرسل عرضك الأخير أمس')}
          onPress={() => setPressed('offer')}
        />
        <NavCard
          source="DetailScreen"
          hideArrow
          isDynamic
          icon={AppIcons.IC_CALL_BLUE}
          heading="contact_seller"
        />
      </Specimen>
      <Specimen name="Card, CardSection">
        <Card>
          <CardSection>
            <Text isDynamic>car_details</Text>
          </CardSection>
          <CardSection>
            <Text isDynamic>accident_history_title</Text>
          </CardSection>
        </Card>
      </Specimen>
    </>
  );
}
