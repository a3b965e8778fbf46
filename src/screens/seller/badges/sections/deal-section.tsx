/*
 * Draws the form that earns a better deal badge through a new price, and the view that celebrates
 * it. The price, the selected level and the progress of the change all live in useDealBadge, so
 * the chips, the slider and the preview are drawn from the same state and report back to it.
 * Submitting goes through that hook too, which feeds the spinner, the confirmation dialog and
 * finally the success overlay.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/dialogs/overlay';
import { Icon } from '@/components/pictures/icon';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { TagItem } from '@/components/tags/tag-item';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { BadgeType } from '@/helpers/market/seller-badges';
import { quoted } from '@/helpers/text';
import { DealTypeHelper } from '@/search/deal-type-helper';
import { PriceChangeConfirmationModal } from '@/widgets/price-change-confirmation/price-change-confirmation-modal';
import { FormColumn } from '../../price-forms/published-ad-screen';
import { formStyles } from '../../price-forms/styles';
import { AdPreview } from '../ad-preview';
import { getDealChoices } from '../rules';
import { badgeStyles } from '../styles';
import { FeeLine, PriceCard, type SectionProps } from './price-card';
import { useDealBadge } from './use-deal-badge';

const { colors, styleConstants, typography } = AppTheme;

/**
 * The parts that cover the form (spinner, confirmation, success) are siblings of the column and
 * not children, so they do not take part in its layout.
 */
export function DealSection({ hasFeeLine }: SectionProps) {
  const translate = useTranslate();
  // The members used by name are taken out here, and the rest stay together as deal: the bounds,
  // the handlers and the success flag.
  const { ad, step, price, selectedBadge, ...deal } = useDealBadge();
  // This depends on the badges of the ad and not on the selected level, so picking a chip does not
  // shorten the row. A car at a fair price gets great and good. One at a good price, or without a
  // level flag, gets an empty list, and the whole block with its sentence is left out while the
  // price card stays.
  const choices = getDealChoices(ad);

  // The button names the selected level, so its title changes with the chips. The spinner gives
  // way as soon as the success flag is set, even if the step is still busy, or it would be drawn
  // along with the overlay.
  return (
    <>
      <FormColumn>
        {choices.length > 0 && (
          <View style={badgeStyles.points}>
            <Text style={[badgeStyles.sentence, faces.medium]}>{translate('choose_badge')}</Text>
            <View style={styles.chips}>
              {choices.map((level) => (
                <LevelTag
                  key={level}
                  level={level}
                  isChosen={level === selectedBadge}
                  onPress={() => deal.onChangeBadge(level)}
                />
              ))}
            </View>
          </View>
        )}
        <PriceCard
          heading="update_ad_price"
          bounds={deal.bounds}
          price={price}
          buttonTitle={`${translate('get').trim()} ${quoted(translate(selectedBadge))} ${translate('update_earn_badge2')}`}
          refusal={step.refusal}
          onChange={deal.updateAdvertisingPriceBadge}
          onSubmit={deal.submit}
        >
          {hasFeeLine && <FeeLine ad={ad} price={price} />}
        </PriceCard>
        <AdPreview hasCaption badgeType={BadgeType.deal} selectedBadge={selectedBadge} price={price} />
      </FormColumn>
      <AbsoluteSpinner isVisible={step.isBusy && !deal.isSuccessDealBadge} />
      <PriceChangeConfirmationModal {...step.confirmation} />
      <DealBadgeSuccess visible={deal.isSuccessDealBadge} level={selectedBadge} onLeave={deal.leave} />
    </>
  );
}

/**
 * Without onPress the tag is a mere label, as in the success view.
 */
type LevelTagProps = { level: string; isChosen: boolean; onPress?: () => void };

function LevelTag({ level, isChosen, onPress }: LevelTagProps) {
  // A level that the helper does not know yields an empty object, so the tag still renders, with
  // its label but no icon, and an arrow that is not turned.
  const { icon, bg, rotation = 0 } = DealTypeHelper.getBadgeByGuidance(level) ?? {};
  // One arrow picture serves the levels: its tint and its angle tell them apart. Until a chip is
  // chosen its arrow stays grey, whatever the level.
  const arrow = { tintColor: isChosen ? bg : colors.gray_500, transform: [{ rotate: `${rotation}deg` }] };

  // The coloured border and the selected state need both a choice and a handler. The success view
  // passes isChosen without onPress, so there the arrow has the level's colour while the border
  // stays grey.
  return (
    <TagItem
      isDynamic
      label={level}
      imageInfo={{ source: icon, imageStyle: arrow }}
      textColor={isChosen ? colors.black : colors.gray_700}
      textBorderWidth={styleConstants.border_width}
      tagBorderColor={isChosen && onPress ? bg : colors.gray_300}
      textStyle={styles.tagText}
      isSelected={onPress && isChosen}
      onPress={onPress}
    />
  );
}

/**
 * The level is the one still selected in the form below, so the selection has to stay put while
 * the overlay is visible.
 */
type SuccessProps = { visible: boolean; level: string; onLeave: () => void };

/** It closes by itself. On a dead line Back leaves it. */
function DealBadgeSuccess({ visible, level, onLeave }: SuccessProps) {
  const translate = useTranslate();

  return (
    <Overlay visible={visible} label={translate('well_done')} animationType="slide" onRequestClose={onLeave}>
      <View style={[formStyles.screen, styles.success]}>
        <Icon avoidTransform source={AppIcons.PUBLISH_SUCCESS_CLAP} size={96} />
        <Text role="heading" style={[styles.wellDone, faces.bold]}>
          {translate('well_done')}
        </Text>
        <Text style={[badgeStyles.sentence, styles.centred]}>
          {`${translate('badge_activation1')} ${quoted(translate(level))} ${translate('badge_activation2')}`}
        </Text>
        <LevelTag isChosen level={level} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tagText: { marginStart: 4 },
  success: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 40 },
  wellDone: { fontSize: typography.xlg24 },
  centred: { textAlign: 'center' },
});
