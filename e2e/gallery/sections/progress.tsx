/*
 * Shows the spinners, the progress bar and the bottom step indicator. Two of the specimens are
 * linked: both bars draw the one `progress` state, and both indicators get `advance` as their
 * submit handler, so submitting below moves the bars above.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BottomStepIndicator } from '@/components/progress/bottom-step-indicator';
import { OldSpinner } from '@/components/progress/old-spinner';
import { ProgressBar } from '@/components/progress/progress-bar';
import { AbsoluteSpinner, Spinner } from '@/components/progress/spinners';
import { Text } from '@/components/texts/text';
import { Specimen, say } from '../specimen';

export function Progress() {
  const [progress, setProgress] = useState(25);
  // Steps through 25, 50, 75, 100 and then 0. The remainder is taken by 125 because by 100 the
  // step from 75 would give 0, and the full bar would never be seen.
  const advance = () => setProgress((progress + 25) % 125);

  return (
    <>
      <Specimen name="Spinner, OldSpinner, AbsoluteSpinner" inRow>
        <Spinner />
        <OldSpinner />
        <View style={{ flex: 1, height: 60, justifyContent: 'center' }}>
          <Text isDynamic style={{ textAlign: 'center' }}>
            car_details
          </Text>
          <AbsoluteSpinner isVisible />
        </View>
      </Specimen>
      <Specimen name="ProgressBar" edgeToEdge>
        <ProgressBar currentProgress={progress} />
        <View style={{ alignItems: 'center' }}>
          <ProgressBar currentProgress={progress} width={126} height={6} borderRadius={24} duration={150} />
        </View>
      </Specimen>
      <Specimen name="BottomStepIndicator" edgeToEdge>
        <View style={{ height: 60 }}>
          <BottomStepIndicator
            isChanged
            label={say('Service history', 'سجل الصيانة')}
            handleSubmit={advance}
          />
        </View>
        <View style={{ height: 60 }}>
          <BottomStepIndicator isChanged={false} label={say('Publish', 'نشر')} handleSubmit={advance} />
        </View>
      </Specimen>
    </>
  );
}
