/*
 * Draws the accident section of the car page, with its title and short statement. When the
 * record's flag says so, a tap logs the section and opens the accident screen with the same
 * record.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import { toBoolien } from '@/helpers/numbers';
import { NavigationService } from '@/navigation/navigation-service';
import type { AccidentHistory as AccidentRecord } from '@/network/operations/car-detail';
import { CarDetailInfoStyles as shared } from '../info/styles';
import { SectionDivider } from '../shared/section-divider';
import { SectionTitle } from '../shared/section-title';

type AccidentHistoryProps = { accidentHistory: AccidentRecord; logSectionEvent?: (section: string) => void };

export function AccidentHistory({ accidentHistory, logSectionEvent }: AccidentHistoryProps) {
  const title = useTranslation('accident_history_label');
  // One flag decides the arrow, the info icon and the press handler, so the section looks tappable
  // exactly when a tap does something. Keep the three together.
  const hasPage = toBoolien(accidentHistory.info_icon_visible);

  // The whole record goes along as a param, so the next screen can draw at once without a request.
  // Logging is optional, and leaving it out doesn't stop the navigation.
  function openPage() {
    logSectionEvent?.(AnalyticsEventNames.CAR_DETAIL_SECTIONS.accident_history);
    NavigationService.navigate(appScreens.accident_history_screen, { accidentHistory });
  }

  return (
    <>
      <SectionDivider below={20} />
      <PressArea onPress={hasPage ? openPage : undefined} style={[shared.section, styles.section]}>
        <SectionTitle
          title={title}
          hasArrow={hasPage}
          afterTitle={hasPage && <Icon avoidTransform source={AppIcons.IC_INFO_ICON} size={20} />}
        />
        <Text>{accidentHistory.accident}</Text>
      </PressArea>
    </>
  );
}

const styles = StyleSheet.create({ section: { gap: 5, paddingTop: 20 } });
