/*
 * Asks whether the warranty can pass to a new owner and collects photos as proof. On submit the
 * uploads are validated first; once all are there, the photos' link and the answer go through the
 * step's `save` as one chain.
 */
import { ApiService } from '@/network/api-service';
import { useUnsent } from '@/store/unsent';
import { YesOrNo } from '../question';
import { afterWarranty } from '../rules';
import { StepScreen } from '../step-screen';
import { ImagesUploaderComponent } from '../uploader/images-uploader-component';
import { useProof } from '../uploader/use-proof';
import { useStep } from '../use-step';

export function ManufacturedWarranty() {
  const step = useStep({
    next: afterWarranty,
    editedMessage: 'Manufacturer warranty details updated succesfully!',
    failureMessage: 'generic_error_message1',
  });
  const { uploads, requests, saved } = useProof(step, 'warranty-');
  const [answer, setAnswer] = useUnsent(step.entryName('warranty'), step.details.warrantyTransfer);

  function linkImages() {
    // The value is bound now, but nothing is sent until `save` calls the inner function.
    const saveAnswer = (value: string) => () =>
      ApiService.sharedInstance.updateCarData(step.authToken, step.carId, 'warrantyTransfer', value);
    // The link goes before the answer, so a refused link throws and the answer is not sent.
    if (answer) return step.save([...requests, saveAnswer(answer)], { ...saved, warrantyTransfer: answer });
    // Without an answer, new photos are still saved. With neither, `skip` moves on, and only for
    // an ad under creation.
    return requests.length > 0 ? step.save(requests, saved) : step.skip();
  }

  return (
    <StepScreen
      title="Manufacturer warranty"
      step={step}
      number={6}
      onSubmit={() => uploads.validate(linkImages)}
    >
      <YesOrNo
        question="Is your car’s Manufacturer Warranty transferrable to a new owner upon sale?"
        answer={answer ? answer === 'yes' : undefined}
        onAnswer={(isYes) => setAnswer(isYes ? 'yes' : 'no')}
      />
      <ImagesUploaderComponent uploads={uploads} title="Please provide proof of the manufacturer warranty" />
    </StepScreen>
  );
}
