/*
 * Asks for photos that prove the service history or the service contract, two steps that share one
 * component and differ in texts, place, section and the step that follows.
 */
import type { DocumentSection } from '@/network/operations/pre-publishing';
import { afterContract, afterHistory, type NextStep } from '../rules';
import { StepScreen } from '../step-screen';
import { ImagesUploaderComponent } from '../uploader/images-uploader-component';
import { useProof } from '../uploader/use-proof';
import { useStep } from '../use-step';

type ProofProps = {
  title: string;
  request: string;
  number: number;
  section: DocumentSection;
  next: NextStep;
};

function ServiceProof({ title, request, number, section, next }: ProofProps) {
  // The title goes into the message too, so rewording a step's title also rewords what is said
  // after an edit.
  const editedMessage = `${title} details updated succesfully!`;
  const step = useStep({ next, editedMessage, failureMessage: 'generic_error_message' });
  const { uploads, requests, saved } = useProof(step, section);
  // With nothing to link the step is skipped, so save is not called with an empty list here as it
  // is for the car's photos.
  const linkImages = () => (requests.length > 0 ? step.save(requests, saved) : step.skip());

  return (
    <StepScreen title={title} step={step} number={number} onSubmit={() => uploads.validate(linkImages)}>
      <ImagesUploaderComponent uploads={uploads} title={request} />
    </StepScreen>
  );
}

export const ServiceHistory = () => (
  <ServiceProof
    title="Service history"
    request="Please provide proof of your car's service history."
    number={2}
    section="history-"
    next={afterHistory}
  />
);

/**
 * Availability follows whatever the details say, since afterContract does not look at them.
 */
export const ServiceContract = () => (
  <ServiceProof
    title="Service contract"
    request="Please provide proof of your car's service contract."
    number={3}
    section="contract-"
    next={afterContract}
  />
);
