import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { Spinner } from '@/components/progress/spinners';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { useOpenedAd } from '@/store/use-opened-ad';
import { usePublishedAd } from '@/store/use-published-ad';
import { formStyles } from './styles';

/** A field in use stays this far above the keyboard, so that its error and its button show. */
const FIELD_CLEARANCE = 110;

/** A header over forms that start from the portal's ad. They wait for it, and are never shown for another car. */
export function PublishedAdScreen({ title, children }: { title: string; children: ReactNode }) {
  const navigation = useNavigation();
  const { ad, isLoading } = usePublishedAd();
  const carId = useOpenedAd();
  const hasAd = ad.price !== undefined && ad.carId === carId;

  return (
    <View style={formStyles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader whiteback title={title} onBackPress={navigation.goBack} />
      {/* A spinner over the forms leaves the way back free. */}
      <View style={formStyles.screen}>
        {hasAd && children}
        {!hasAd && isLoading && <Spinner />}
        {!hasAd && !isLoading && (
          <Text isDynamic style={styles.failure}>
            generic_error_message
          </Text>
        )}
      </View>
    </View>
  );
}

export function FormColumn({ children }: { children: ReactNode }) {
  const { bottom } = useInsets();
  return (
    <KeyboardAwareScrollView
      bottomOffset={FIELD_CLEARANCE}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[formStyles.column, { paddingBottom: bottom + 24 }]}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  failure: { margin: 40, fontSize: AppTheme.typography.md, textAlign: 'center' },
});
