/*
 * Lays out what a buyer sees once a test drive is booked or a question is sent: a banner, the next
 * steps, suggestion cards, similar cars and a button to browse on. Route params supply the
 * messages and the cars, while useTestDriveSuccess decides which cards show and holds the handlers
 * for leaving. The screen hands those handlers down and gives the hook's ref to the rating dialog,
 * which the hook may open from its mount effect. Step texts go through splitPoint, which separates
 * the linked words from the plain ones.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { ImageBackground } from '@/components/pictures/image-background';
import { faces } from '@/components/texts/faces';
import { InlineLink } from '@/components/texts/inline-link';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { WebLinking } from '@/helpers/web-linking';
import type { ScreenProps } from '@/navigation/route-params';
import { RateAppDialog } from '@/prompts/rating/rate-app-dialog';
import { GetFinancePreApprovalCard } from '@/widgets/finance-pre-approval-card/get-finance-pre-approval-card';
import { SimilarCars } from '@/widgets/similar-cars/similar-cars';
import { type CallBackPoint, splitPoint } from './rules';
import { TestDriveSuccessInfo } from './test-drive-success-info';
import { useTestDriveSuccess } from './use-test-drive-success';

const { colors, styleConstants, typography } = AppTheme;
/**
 * The column, the browse button, the back button's padding and the end of the scroll share this
 * margin.
 */
const MARGIN = styleConstants.universal_margin;

export function TestDriveSuccess(props: ScreenProps<'test_drive_success'>) {
  // The params as a whole may be missing, hence the empty object, and without similar cars the
  // list is empty. The headline prefers the message passed beside data; as it is chosen with ||,
  // an empty one also gives way to the message inside data.
  const { data, similarCars = [], callBackSuccessMsg } = props.route.params ?? {};
  // cards is taken out for the includes checks below; isQuestion, the dialog's ref and the press
  // handlers stay together as success.
  const { cards, ...success } = useTestDriveSuccess(props);
  const translate = useTranslate();
  const { bottom } = useInsets();

  // The order of the cards on screen is fixed here, not by their order in the array. A cash buyer
  // has ['sell'] and sees one card; a finance buyer in KSA whose maxEMI is known has an empty
  // array and sees none. The next steps are left out after a question, and callBackPoints that is
  // not an array counts as no points. RateAppDialog is rendered without a condition, because its
  // ref must be set by the time the hook's effect runs.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: MARGIN + bottom }}
      >
        <Banner headline={callBackSuccessMsg || data?.callBackSuccessMsg} onBack={success.goBack} />
        <View style={styles.column}>
          {!success.isQuestion && (
            <NextSteps points={Array.isArray(data?.callBackPoints) ? data.callBackPoints : []} />
          )}
          {cards.includes('sell') && (
            <TestDriveSuccessInfo
              title={translate('callback_success_4')}
              subText={translate('bj_qz_hassle_easy_safe').replace(/<\/?b>/g, '')}
              navText={translate('sell_my_car')}
              color={colors.accent_500}
              leftIcon={AppIcons.IC_SELL_CAR}
              leftIconBG={colors.accent_100}
              arrowForward={AppIcons.IC_ARROW_FORWARD_ORANGE}
              onPress={success.sellCar}
            />
          )}
          {cards.includes('finance') && (
            <TestDriveSuccessInfo
              title={translate('header_4').toUpperCase()}
              subText={translate('test_drive_success_financing_subtitle')}
              navText={translate('callback_success_7')}
              color={colors.primary_400}
              leftIcon={AppIcons.IC_BANK}
              leftIconBG={colors.primary_100}
              arrowForward={AppIcons.IC_ARROW_RIGHT}
              onPress={success.openQuestionnaire}
            />
          )}
          {cards.includes('preApproval') && (
            <GetFinancePreApprovalCard from={appScreens.test_drive_success} />
          )}
        </View>
        <SimilarCars data={similarCars} onCarSelect={success.openSimilarCar} />
        <QZButton
          isDynamic
          title="callback_success_16"
          onPress={success.browseMoreCars}
          containerStyle={styles.browse}
        />
      </ScrollView>
      <RateAppDialog ref={success.ratingDialog} />
    </View>
  );
}

function Banner({ headline, onBack }: { headline: string | undefined; onBack: () => void }) {
  const { top } = useInsets();

  // The inset goes into the padding, so the picture still fills the strip at the top while the
  // content stays below it. With an inset of 44 the content starts no higher than 64, and the back
  // button, placed absolutely, sits at 52. A missing or empty headline leaves no empty heading
  // behind.
  return (
    <ImageBackground
      source={AppImages.TEST_DRIVE_SUCCESS_TOP_BG}
      style={[styles.banner, { paddingTop: top + 20 }]}
    >
      <PressArea
        aria-label={useTranslation('go_back')}
        onPress={onBack}
        style={[styles.back, { top: top + 8 }]}
      >
        <Icon source={AppIcons.WHITE_ARROW_LEFT_ICON} size={24} />
      </PressArea>
      <View style={styles.tick}>
        <Icon avoidTransform source={AppIcons.WHITE_TICK_ICON} size={30} />
      </View>
      {!!headline && (
        <Text role="heading" style={[styles.headline, faces.bold]}>
          {headline}
        </Text>
      )}
    </ImageBackground>
  );
}

function NextSteps({ points }: { points: CallBackPoint[] }) {
  return (
    <View style={styles.steps}>
      <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
        callback_success_8
      </Text>
      {points.map((point) => {
        // With a link, 'Before you buy: [[Get a quote]] today' gives 'Get a quote' as linkWords,
        // drawn first, and the text around the marks as rest. linkWords stays empty for a point
        // without a link, so InlineLink is drawn only when there is something to open.
        const { linkWords, rest } = splitPoint(point);
        // The text doubles as the React key, so the points of one list must differ in their text.
        return (
          <View key={point.text} style={styles.point}>
            <Icon source={AppIcons.RIGHT_CIRCULAR_ARROW} size={20} />
            <Text style={[styles.text, styles.sentence]}>
              {!!linkWords && (
                <InlineLink
                  onPress={() => WebLinking.openURL(point.link ?? '')}
                  style={[styles.text, styles.link, faces.bold]}
                >
                  {linkWords}
                </InlineLink>
              )}
              {rest}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * start instead of left keeps the back button on the side where reading begins, in right-to-left
 * layouts too. sentence takes the width left beside the arrow icon, so a long step wraps within
 * its row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  banner: {
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    paddingHorizontal: 40,
    paddingBottom: 20,
    backgroundColor: colors.primary,
  },
  back: { position: 'absolute', start: 0, padding: MARGIN },
  tick: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: colors.green,
  },
  headline: { color: colors.white, fontSize: typography.xlg, lineHeight: 25, textAlign: 'center' },
  column: { gap: 12, paddingHorizontal: MARGIN, paddingTop: 20, paddingBottom: 16 },
  steps: { gap: 12, marginBottom: 8 },
  heading: { fontSize: typography.lg, lineHeight: 22 },
  point: { flexDirection: 'row', gap: 10 },
  text: { fontSize: typography.md, lineHeight: 20 },
  sentence: { flex: 1 },
  link: { color: colors.primary_400, textDecorationLine: 'underline' },
  browse: { marginHorizontal: MARGIN, marginTop: 8 },
});
