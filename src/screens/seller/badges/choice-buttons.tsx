import { View } from 'react-native';
import { QZButton, type QZButtonProps } from '@/components/buttons/qz-button';
import { badgeStyles } from './styles';

type Choice = Pick<QZButtonProps, 'title' | 'onPress' | 'loading' | 'loadingProps' | 'disabled'>;

/** A filled button over an outlined one. Their titles are shown as given. */
export function ChoiceButtons({ first, second }: { first: Choice; second: Choice }) {
  return (
    <View style={badgeStyles.buttons}>
      <QZButton {...first} containerStyle={badgeStyles.button} />
      <QZButton {...second} type="outline" containerStyle={badgeStyles.button} />
    </View>
  );
}
