/*
 * Fills the header of the More screen with a greeting and an account button, both depending on
 * whether the store says the user is signed in. The two pieces are built as elements first and
 * handed to CustomHeader through functions that return them. What the button does is decided by
 * the caller; only its title changes here, between view_profile and login.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { CustomHeader } from '@/components/headers/custom-header';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { nameGenerator } from '@/helpers/text';
import { useAppSelector } from '@/store/hooks';
import { isSignedIn } from '@/store/user/user';

const { colors, styleConstants, typography } = AppTheme;

export function MoreHeader({ onBack, onAccountPress }: { onBack(): void; onAccountPress(): void }) {
  const translate = useTranslate();
  const isKnown = useAppSelector(({ authReducer }) => isSignedIn(authReducer.userState));
  // Trimmed in the selector, with an absent name turned into an empty string, so the code below
  // can spread it without a check.
  const name = useAppSelector(({ authReducer }) => authReducer.authUserObject.name?.trim() ?? '');

  // Spreading the name splits it by code points, so a first character made of two UTF-16 units,
  // such as an emoji, is not cut in half; 'Sara' gives 'S'. An empty name gives undefined and
  // leaves the badge without a letter. The badge is hidden from screen readers because the
  // greeting beside it carries the name.
  const user = (
    <>
      {isKnown ? (
        <View aria-hidden style={styles.badge}>
          <Text style={[styles.text, faces.bold]}>{[...name][0]}</Text>
        </View>
      ) : (
        <Icon avoidTransform source={AppIcons.HS_LOGOUT_USER} size={30} />
      )}
      <Text role="heading" numberOfLines={1} style={[styles.text, styles.greeting, faces.bold]}>
        {isKnown ? `${translate('Hi,')} ${nameGenerator(name)}` : translate('guest')}
      </Text>
    </>
  );
  const button = (
    <QZButton
      isDynamic
      btnType="outlined"
      title={isKnown ? 'view_profile' : 'login'}
      onPress={onAccountPress}
      containerStyle={styles.action}
      buttonStyle={styles.pill}
      titleStyles={styles.pillText}
    />
  );

  return (
    <CustomHeader
      whiteback
      onBackPress={onBack}
      customTitleComponent={() => user}
      customRightButtonComponent={() => button}
    />
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.white_100,
  },
  text: { color: colors.white, fontSize: typography.lg },
  greeting: { flexShrink: 1, marginStart: 10 },
  action: { marginEnd: styleConstants.universal_margin },
  pill: { height: 32, paddingHorizontal: 16, borderRadius: 16 },
  pillText: { color: colors.white, fontSize: typography.sm },
});
