/*
 * Fetches the cars similar to an inspected one into a ref, so their arrival does not render the
 * screen again.
 */
import { useEffect, useRef } from 'react';
import { ApiService } from '@/network/api-service';
import { inBackground } from '@/network/operation';
import type { SimilarCarEntry } from '@/network/operations/car-extras';

/** For the success screen. A request never waits for them. */
export function useSimilarCars(inspectionID: number) {
  const similarCars = useRef<SimilarCarEntry[]>([]);

  useEffect(() => {
    // Without an id no request is made and the list stays empty.
    if (!inspectionID) return;
    inBackground(
      ApiService.sharedInstance.getCarDetailSimilarCars(inspectionID).then((reply) => {
        // Anything but an array becomes an empty list, so callers can read `current` unchecked.
        similarCars.current = Array.isArray(reply?.similarCars) ? reply.similarCars : [];
      }),
    );
  }, [inspectionID]);

  return similarCars;
}
