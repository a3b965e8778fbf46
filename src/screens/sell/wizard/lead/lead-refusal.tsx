/*
 * Shows the full page that tells a seller the car is not accepted, with a back button on top.
 * Whether it shows and what leaving does are up to the caller; the text is worked out from the
 * current criteria at each render.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { LEAD_REFUSED } from '@/store/seller-actions/sell-lead';
import { FullPage } from '../../parts/full-page';
import { Verdict } from '../../parts/verdict';
import { refusalTextOf, sellCriteria } from './rules';

/**
 * The label is fetched by a hook inside the JSX. That holds only because it runs on every render,
 * so don't put this part behind a condition on visible.
 */
export function LeadRefusal({ visible, onLeave }: { visible: boolean; onLeave: () => void }) {
  return (
    <FullPage visible={visible} label={LEAD_REFUSED}>
      <PressArea aria-label={useTranslation('go_back')} onPress={onLeave} style={styles.back}>
        <Icon source={AppIcons.WHITE_ARROW_LEFT_ICON} size={24} tintColor={AppTheme.colors.black} />
      </PressArea>
      <Verdict icon={AppIcons.SAD_ICON} heading={LEAD_REFUSED} text={refusalTextOf(sellCriteria())} />
    </FullPage>
  );
}

const styles = StyleSheet.create({
  back: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
});
