import { AndroidConfig, type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const { addImports, appendContentsInsideDeclarationBlock } = AndroidConfig.CodeMod;
const NO_NIGHT = 'AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)';

/**
 * The app has no dark look. On a dark phone Android would draw its own parts for one: white arrows and buttons over
 * white pages. An iPhone is told in Info.plist, by Expo.
 */
export const withLightLook: ConfigPlugin = (config) =>
  withMainApplication(config, (file) => {
    const { contents } = file.modResults;
    if (contents.includes(NO_NIGHT)) return file;
    const withImport = addImports(contents, ['androidx.appcompat.app.AppCompatDelegate'], false);
    file.modResults.contents = appendContentsInsideDeclarationBlock(
      withImport,
      'override fun onCreate',
      `  ${NO_NIGHT}\n  `,
    );
    return file;
  });
