/*
 * Introduces the finance service with slides and, below them, cards that lead on from it. The
 * slides run by themselves; the page adds the way out and the row that buys this car with finance.
 * That row closes the page and reports to the opener through a callback from the route, and its
 * picture is built from the photo's path and a server named in the remote config.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { IntroScreenBackgroundContainer } from '@/components/layout/intro-screen-background-container';
import { useInsets } from '@/components/layout/use-insets';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { FirebaseManager } from '@/config/firebase-manager';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { isKSA } from '@/constants/edition';
import { IMAGE_TYPE } from '@/constants/image-types';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import type { ScreenProps } from '@/navigation/route-params';
import { FINANCE_ICON_SIZE, FinanceRowCard } from '@/widgets/finance-pre-approval-card/finance-row-card';
import { GetFinancePreApprovalCard } from '@/widgets/finance-pre-approval-card/get-finance-pre-approval-card';
import { ServiceSlides } from './service-slides';

const { colors } = AppTheme;
const MARGIN = 20;

export function FinancePreApproval({ navigation, route }: ScreenProps<'finance_pre_approval_new_screen'>) {
  const { onBuyFinancePress, bannerImage } = route.params ?? {};
  const translate = useTranslate();
  const { bottom } = useInsets();

  // The page closes first, and then the opener hears of the choice with `financeMode` set. The
  // callback is optional, so without it a press does no more than close the page.
  function buyWithFinance() {
    navigation.goBack();
    onBuyFinancePress?.({ financeMode: true });
  }

  // KSA gets only the row for this car, without the pre-approval card. The bottom inset is added
  // to the margin, so an inset of 34 gives a padding of 54 and the last card stays above the
  // system's bar. A missing or empty `bannerImage` shows the placeholder, which keeps
  // `thumbnailOf` from being called without a path.
  return (
    <IntroScreenBackgroundContainer>
      <PressArea aria-label={translate('close_label')} onPress={navigation.goBack} style={styles.close}>
        <Icon source={AppIcons.IC_BLACK_CROSS} size={16} tintColor={colors.white} />
      </PressArea>
      <ServiceSlides />
      <View style={[styles.cards, { paddingBottom: MARGIN + bottom }]}>
        {!isKSA() && <GetFinancePreApprovalCard from="Detail" />}
        <FinanceRowCard
          icon={
            <CustomImage
              avoidTransform
              source={bannerImage ? { uri: thumbnailOf(bannerImage) } : AppImages.PLACE_HOLDER_IMAGE}
              style={styles.photo}
            />
          }
          title={translate('finance_details_text_1')}
          onPress={buyWithFinance}
        />
      </View>
    </IntroScreenBackgroundContainer>
  );
}

/**
 * Builds a full address from the path alone. The config is read at each call, not once at import,
 * so a server that arrives later is used from the next draw on.
 */
function thumbnailOf(name: string) {
  const { main_image_server } = FirebaseManager.sharedInstance.remoteConfig;
  const server = PhotoImageURL.photoInstance.getImageServer(main_image_server);
  return PhotoImageURL.photoInstance.getImageURL({ type: IMAGE_TYPE.IMAGE_THUMBNIL, name, server });
}

const styles = StyleSheet.create({
  close: {
    width: 40,
    height: 40,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 16,
    marginEnd: MARGIN,
    borderRadius: 20,
    backgroundColor: colors.white_100,
  },
  cards: { gap: 12, paddingTop: 12, paddingHorizontal: MARGIN },
  photo: { width: FINANCE_ICON_SIZE, height: FINANCE_ICON_SIZE, borderRadius: FINANCE_ICON_SIZE / 2 },
});
