/*
 * Shows the three button components in their main variants, with sample labels in both languages.
 * The live buttons share one press counter, and its total is reported by the first specimen. A
 * press further down the section, on a search button for instance, therefore changes the number at
 * the top.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/buttons/button';
import { ButtonWithImage } from '@/components/buttons/button-with-image';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { TutorialStepNumber } from '@/components/progress/tutorial-step-number';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Specimen, say } from '../specimen';

const { colors } = AppTheme;

export function Buttons() {
  const [presses, setPresses] = useState(0);
  // The updater form adds to the latest count, so two presses handled before the next render still
  // count as two.
  const count = () => setPresses((before) => before + 1);
  // Common props for the three `ButtonWithImage` specimens, which then differ just in their label
  // and in the counter or dot. The white tint needs the dark backdrop that `onDark` asks for.
  const imageButton = {
    onPress: count,
    source: AppIcons.SEARCH_TAB_ICON,
    imageStyle: { tintColor: colors.white },
    containerStyle: { padding: 8 },
  };

  // Specimens with `isDynamic` pass text keys such as `make_offer`, while the others pass finished
  // text from `say`; mixing the two up would put a bare key in the wrong place. The loading and
  // the disabled button also get `count`, so a press that got through would show in the report.
  // The overlong label sits beside another button in a row, which leaves it less width and puts
  // its line limit to use.
  return (
    <>
      <Specimen name="QZButton" report={`${presses} pressed`}>
        <QZButton title={say('Book a test drive', 'احجز تجربة قيادة')} onPress={count} />
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <QZButton type="outline" isDynamic title="make_offer" onPress={count} />
          <QZButton type="clear" isDynamic title="remind_me_later" onPress={count} />
        </View>
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <QZButton loading title={say('Sending', 'جارٍ الإرسال')} onPress={count} />
          <QZButton disabled title={say('Not yet', 'ليس بعد')} onPress={count} />
        </View>
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <QZButton
            btnType="outlined"
            isDynamic
            title="contact_seller"
            icon={
              <Icon avoidTransform source={AppIcons.IC_CALL_BLUE} size={18} style={{ marginHorizontal: 6 }} />
            }
            buttonStyles={{ backgroundColor: colors.primary_100 }}
            onPress={count}
          />
          <QZButton
            title={say(
              'A label so long that it needs more than the two lines it gets',
              'عنوان طويل جداً يحتاج إلى أكثر من السطرين المتاحين له في هذا الزر',
            )}
            onPress={count}
          />
        </View>
      </Specimen>
      <Specimen name="Button">
        <View style={{ flexDirection: 'row', height: 40, marginHorizontal: -5 }}>
          <Button isDynamic onPress={count}>
            give_feedback_label
          </Button>
          <Button isDynamic onPress={count}>
            close_label
          </Button>
        </View>
      </Specimen>
      <Specimen name="ButtonWithImage, TutorialStepNumber" onDark inRow>
        <ButtonWithImage {...imageButton} accessibilityLabel={say('Search', 'بحث')} />
        <ButtonWithImage {...imageButton} accessibilityLabel={say('Filters', 'التصفية')} counter={3} />
        <ButtonWithImage {...imageButton} accessibilityLabel={say('Sort', 'الترتيب')} showDotWithoutCount />
        <View style={{ width: 28, height: 28 }}>
          <TutorialStepNumber currentStepNumber={2} />
        </View>
      </Specimen>
    </>
  );
}
