/*
 * Shows a seller's draft ad and lets the seller complete it. `useAdDetails` holds the form and its
 * actions, while `pricingOf` derives the fees from the ad and the price in the editor. The
 * component wires both to the pickers, the price editor and the confirmation dialog. A
 * specification or body type that has been set moves from its picker into `Facts`.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { formatPrice } from '@/helpers/amounts';
import { onCallBtnTappedPrePublishing } from '@/helpers/device-actions';
import { getRegionalSpecs } from '@/helpers/market/listings';
import type { DraftAdDetails } from '@/network/operations/pre-publishing-data';
import { PriceChangeConfirmationModal } from '@/widgets/price-change-confirmation/price-change-confirmation-modal';
import { SuccessFeeView } from '@/widgets/success-fee/success-fee-view';
import { CarDetailsItem, detailStyles } from '../../car-details-item';
import { FeeLine, PriceEditor } from '../../price/price-editor';
import { feeLinesOf, pricingOf } from '../../price/rules';
import type { Draft } from '../../use-draft';
import { BodyTypePicker, bodyTypeNameOf, NON_GCC, SpecificationPicker } from './pickers';
import { type Specification, useAdDetails } from './use-ad-details';

const { colors, styleConstants, typography } = AppTheme;

export function CarDetails({ draft }: { draft: Draft }) {
  const { ad } = draft;
  const details = ad.adDetailsData ?? {};
  const form = useAdDetails(draft);
  // The specification '0' is a real choice. As a non-empty string it is truthy, so the checks
  // below take only an empty or missing value as not chosen.
  const { edited, isInspectionDone, specification, bodyType } = form;
  // Takes the price in the editor, not the one stored with the ad, so the fees follow an edit
  // before it is saved.
  const pricing = pricingOf(ad, edited.price);

  // A picker shows while its value is empty, but it is locked once the inspection is done or when
  // the ad already carries a text for it. The editor is as wide as the screen less a margin on
  // both sides: 360 with margins of 16 would give 328. The net line replaces the success fee view
  // after the inspection or when there is a fee percentage; '0' and a missing percentage both
  // count as none.
  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.heading, faces.bold]}>
        {ad.adDetailsText || 'Your ad details'}
      </Text>
      <Facts details={details} specification={specification} bodyType={bodyType} />
      {!specification && (
        <SpecificationPicker
          title={details.specifications?.title}
          isDisabled={isInspectionDone || !!details.specifications?.text}
          onChoose={form.chooseSpecification}
        />
      )}
      {!bodyType && (
        <BodyTypePicker
          title={details.bodyType?.title}
          keys={ad.bodyTypes ?? []}
          isDisabled={isInspectionDone || !!details.bodyType?.text}
          onChoose={form.chooseBodyType}
        />
      )}
      <View>
        <PriceEditor
          hasTooltip
          edited={edited}
          title={details.advertisingPrice?.title}
          width={ScreenDimensions.getScreenWidth() - 2 * styleConstants.universal_margin}
          endLabels={[formatPrice('1K', 'en'), formatPrice('+200k', 'en')]}
          placeholder="Enter price"
          fieldIcon={<Icon avoidTransform source={AppIcons.INPUT_PRICE_ICON} size={20} />}
          isRefusedRise={form.isRefusedRise}
          isSaving={form.isSavingPrice}
        />
        <QZButton
          title="Update advertising price"
          disabled={!form.canUpdatePrice}
          loading={form.isSavingPrice}
          onPress={form.updatePrice}
          btnContainerStyles={{ flex: 0 }}
        />
        {isInspectionDone || Number(pricing.feePercentage) ? (
          <FeeLine line={feeLinesOf(pricing)?.net} />
        ) : (
          <SuccessFeeView {...pricing} />
        )}
      </View>
      <PriceChangeConfirmationModal {...form.confirmation} />
    </View>
  );
}

type FactsProps = { details: DraftAdDetails; specification: Specification; bodyType: string };

function Facts({ details, specification, bodyType }: FactsProps) {
  // Each of these may be missing. Spreading undefined passes no props, so the item is drawn
  // without texts instead of throwing.
  const { makeModel, year, city, trim, mileage, cardetailsWrong } = details;
  // Among the regional specifications 0 is the American one.
  const specificationName = specification === '0' ? NON_GCC : getRegionalSpecs(specification)?.title;

  // Entries that depend on a condition come after the fixed ones in their column, so their arrival
  // does not shift those. Pressing the question runs the same handler as the helpline's icon in
  // the header.
  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        <CarDetailsItem {...makeModel} />
        <CarDetailsItem {...year} />
        <CarDetailsItem {...city} />
        {!!bodyType && <CarDetailsItem title={details.bodyType?.title} text={bodyTypeNameOf(bodyType)} />}
      </View>
      <View style={styles.column}>
        <CarDetailsItem {...trim} />
        <CarDetailsItem {...mileage} />
        {!!specification && <CarDetailsItem title={details.specifications?.title} text={specificationName} />}
        {cardetailsWrong && (
          <PressArea onPress={onCallBtnTappedPrePublishing} style={detailStyles.item}>
            <Text style={[detailStyles.title, styles.question]}>{cardetailsWrong.title}</Text>
            <Text style={[detailStyles.text, styles.link, faces.bold]}>{cardetailsWrong.text}</Text>
          </PressArea>
        )}
      </View>
    </View>
  );
}

/**
 * The heading's margin of -8 takes back part of the section's gap of 24, which leaves 16 before
 * the facts.
 */
const styles = StyleSheet.create({
  section: { gap: 24, paddingTop: 20 },
  heading: { marginBottom: -8, fontSize: typography.xlg },
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 14 },
  question: { fontStyle: 'italic' },
  link: { color: colors.primary_500 },
});
