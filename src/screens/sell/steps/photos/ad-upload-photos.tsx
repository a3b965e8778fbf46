/*
 * Collects the car's photos as the first step of the sell flow and links them to the ad.
 * useUploads holds the photos and their limits, while useStep saves and knows the step that
 * follows. With an approved inspection no photo is required and none is linked, so the step saves
 * with an empty list of requests.
 */
import { ApiService } from '@/network/api-service';
import { useAppSelector } from '@/store/hooks';
import { afterPhotos } from '../rules';
import { StepScreen } from '../step-screen';
import { ImagesUploaderComponent } from '../uploader/images-uploader-component';
import { idsOf, needsLinking } from '../uploader/rules';
import { useUploads } from '../uploader/use-uploads';
import { useStep } from '../use-step';

const MOST_PHOTOS = 15;
/**
 * Holds only while the inspection is not approved; after that the least number is 0.
 */
const FEWEST_PHOTOS = 2;

export function AdUploadPhotos() {
  const step = useStep({ next: afterPhotos, failureMessage: 'generic_error_message' });
  const { carId, authToken, details } = step;
  // Where any part of the path is missing this is false, and the seller's own photos are asked
  // for.
  const inspectionApproved = useAppSelector(
    (state) =>
      !!state.prePublishing.prePublishingCarData.reviewAndPublishSection?.otherDetails?.inspectionApproved,
  );
  const uploads = useUploads({
    linked: details.overAllImages ?? [],
    carId,
    maxImages: MOST_PHOTOS,
    min: inspectionApproved ? 0 : FEWEST_PHOTOS,
  });

  async function linkPhotos() {
    // Approved photos are left out of the request; the seller cannot remove those either.
    const ids = idsOf(uploads.images.filter(({ approved }) => !approved));
    const reply = await ApiService.sharedInstance.linkPhotos(authToken, ids, 'carPics', carId);
    // For the car's own photos the backend says "402" too when it has taken them.
    return reply.status === '402' ? { status: '200' } : reply;
  }

  return (
    <StepScreen
      title="Car photos"
      step={step}
      number={1}
      onSubmit={() =>
        uploads.validate(() =>
          step.save(!inspectionApproved && needsLinking(uploads.images, []) ? [linkPhotos] : []),
        )
      }
    >
      <ImagesUploaderComponent
        uploads={uploads}
        inspectionApproved={inspectionApproved}
        title="We were unable to photograph your car during the car inspection. Please upload up to 15 car photos below."
      />
    </StepScreen>
  );
}
