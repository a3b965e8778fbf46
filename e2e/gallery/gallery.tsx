/*
 * Shows the app's components on one scrolling page, so they can be seen and pressed outside the
 * screens that normally hold them. The table in `./sections` supplies the chips and the section
 * bodies, and the `only` state decides which bodies are rendered. The store, the safe area and the
 * toast, alert and log hosts are set up around the sections here, so a section can rely on them
 * without mounting its own.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AlertHost } from '@/app/alert-host';
import { QZButton } from '@/components/buttons/qz-button';
import { CustomHeader } from '@/components/headers/custom-header';
import { TagItem } from '@/components/tags/tag-item';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { ToastHost } from '@/components/toasts/toast-host';
import { AppTheme } from '@/constants/app-theme';
import { layoutDirection } from '@/platform/device/layout-direction';
import { restartApp } from '@/platform/device/restart';
import { useFontsReady } from '@/platform/views/fonts';
import { OnScreenLog } from '@/prompts/on-screen-log/on-screen-log';
import { StateStore } from '@/store/state-store';
import { sections } from './sections';
import { say } from './specimen';

const { colors, typography } = AppTheme;

/**
 * The direction is flipped first and the restart follows, so the app comes up again in the new
 * direction. The button's label names the language it leads to, not the current one.
 */
function switchLanguage() {
  layoutDirection.forceRTL(!layoutDirection.isRTL);
  restartApp();
}

/** Every section on one page; a chip, or `?section=` in the address, shows one alone. */
export function Gallery() {
  // Null means no single section is chosen. The address is read at mount only, and pressing a chip
  // changes this state but not the address. The value must equal a row's name exactly, after
  // decoding: `?section=Price%20bar` gives "Price bar". A name that matches no row leaves the
  // chips with nothing below them.
  const [only, setOnly] = useState(new URLSearchParams(location.search).get('section'));
  // Both hooks run before this return, so their order is the same on every render. Until the fonts
  // are ready nothing is mounted, not even the store provider.
  if (!useFontsReady()) return null;

  // When `only` is set the filter looks at the name alone, which is how a row with `standsAlone`
  // becomes visible. The log and the two hosts are siblings of the ScrollView, so they don't
  // scroll away with the sections, and coming later they draw above it where they overlap. With
  // `keyboardShouldPersistTaps="handled"` a button in a section gets its press even while the
  // keyboard is open.
  return (
    <Provider store={StateStore}>
      <SafeAreaProvider>
        <View style={styles.page} {...layoutDirection.rootProps}>
          <CustomHeader
            hideBackButton
            title={say('Gallery', 'المعرض')}
            customRightButtonComponent={() => (
              <QZButton
                type="clear"
                title={say('العربية', 'English')}
                titleStyles={{ color: colors.white }}
                btnContainerStyles={{ flex: 0 }}
                onPress={switchLanguage}
              />
            )}
          />
          <ScrollView keyboardShouldPersistTaps="handled">
            <View style={styles.chips}>
              {sections.map(({ name }) => (
                <TagItem
                  key={name}
                  shortVariant
                  label={name}
                  textColor={name === only ? colors.white : colors.primary_500}
                  innerContainerStyle={{
                    backgroundColor: name === only ? colors.primary_500 : colors.primary_100,
                  }}
                  onPress={() => setOnly(name === only ? null : name)}
                />
              ))}
            </View>
            {sections
              .filter(({ name, standsAlone }) => (only ? name === only : !standsAlone))
              .map(({ name, Section }) => (
                <View key={name} style={styles.section}>
                  <Text role="heading" style={[styles.title, faces.bold]}>
                    {name}
                  </Text>
                  <Section />
                </View>
              ))}
          </ScrollView>
          <OnScreenLog />
          <ToastHost />
          <AlertHost />
        </View>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 15 },
  section: { gap: 20, paddingVertical: 20, borderTopWidth: 8, borderColor: colors.gray_100 },
  title: { paddingHorizontal: 15, color: colors.primary, fontSize: typography.xlg20 },
});
