/*
 * Shows the title of a car and its facts, such as year, mileage and location, followed by a
 * separator. The texts come ready from the text generator, while the list data and the record
 * decide which of them can be shown yet. When the car is known by its ids alone and still loading,
 * two loaders take the place of the title and the first facts. An unsold car may also offer home
 * delivery, where the region allows it.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { VerticalDivider } from '@/components/layout/dividers';
import { RegionBasedAccess } from '@/components/layout/region-based-access';
import { Icon } from '@/components/pictures/icon';
import { Loader } from '@/components/progress/loader';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';
import type { DetailTexts } from '@/search/car/text-generators';
import { isKnownByMoreThanIds } from '../rules';
import { CarDetailInfoStyles as shared } from './styles';

type CarInformationProps = {
  algoliaData: KnownCar;
  carDetailData: CarDetailResponse | undefined;
  textGeneratorInstance: DetailTexts;
  isLoading: boolean;
  isCarSold: boolean;
  onHomeDeliveryPromptPress: () => void;
};

const { colors, typography } = AppTheme;

export function CarInformation(props: CarInformationProps) {
  const { algoliaData, carDetailData, textGeneratorInstance: texts, isLoading, isCarSold } = props;
  // The list data comes first, then the record. Since || passes over 0 as well as undefined, an
  // inspectionID of 0 with a record's 5012 gives "#5012".
  const inspectionId = algoliaData.inspectionID || carDetailData?.car?.inspectionId || 0;
  // A link names no mileage, and "0 km" would make the car a new one.
  const hasMileage = carDetailData !== undefined || algoliaData.mileage !== undefined;
  const deliveryOffer = useTranslation('home_delivery_text_2');
  // One colour serves title, facts and icons alike, so a sold car is greyed as a whole.
  const color = isCarSold ? colors.gray_700 : colors.black;

  // Loaders appear only while both hold: nothing but ids is known and loading goes on. Once
  // loading ends, even without a record, the texts are drawn. The location stands outside this
  // choice and simply stays away until it has a text.
  return (
    <>
      <View style={[shared.section, styles.lines]}>
        {isKnownByMoreThanIds(algoliaData) || !isLoading ? (
          <>
            <Text role="heading" style={[faces.medium, styles.title, { color }]}>
              {texts.carInfo()}
            </Text>
            <View style={[shared.row, styles.facts]}>
              <Fact icon={AppIcons.IC_CALENDER_OUTLINE} text={texts.year()} color={color} />
              {hasMileage && <Fact icon={AppIcons.MILEAGE_ICON} text={texts.mileage()} color={color} />}
              <Fact icon={AppIcons.IC_ID} text={`#${inspectionId}`} color={color} />
            </View>
          </>
        ) : (
          <>
            <Loader width={40} height={18} />
            <Loader width={15} height={18} />
          </>
        )}
        <Fact icon={AppIcons.IC_DETAIL_LOCATION} text={texts.location()} color={color} />
        {!isCarSold && (
          <RegionBasedAccess slug={AppConstants.HOME_DELIVERY_ENABLED}>
            <PressArea hitSlop={10} onPress={props.onHomeDeliveryPromptPress}>
              <Fact icon={AppIcons.HOME_DELIVERY_ICON} text={deliveryOffer} color={color} />
            </PressArea>
          </RegionBasedAccess>
        )}
      </View>
      <VerticalDivider containerStyle={[shared.separator, styles.separator]} />
    </>
  );
}

/**
 * One icon with its text. The colour is passed to both, as a tint for the icon and as the text
 * colour.
 */
function Fact({ icon, text, color }: { icon: ImageAsset; text: string; color: string }) {
  // A blank text drops the icon too, so callers can pass a text that may be empty without testing
  // it first.
  if (!text.trim()) return null;

  return (
    <View style={[shared.row, styles.fact]}>
      <Icon avoidTransform source={icon} size={17} tintColor={color} />
      <Text style={[styles.factText, { color }]}>{text.trim()}</Text>
    </View>
  );
}

/**
 * The facts wrap onto a new line when they do not fit side by side, and a single long text may
 * shrink within its row.
 */
const styles = StyleSheet.create({
  lines: { gap: 12 },
  title: { fontSize: typography.lg },
  facts: { flexWrap: 'wrap', gap: 12 },
  fact: { gap: 4 },
  factText: { flexShrink: 1 },
  separator: { marginTop: 24 },
});
