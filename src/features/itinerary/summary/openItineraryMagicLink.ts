import { createMagicLink } from '#/features/itinerary/requests';
import { requireData } from '#/foundation/api/requireData';
import { openLink } from '#/foundation/links/openLink';
import { toastBottom } from '#/foundation/utils/toasts';

/** Opens the itinerary on the company's website, with the user signed in. */
export async function openItineraryMagicLink(itineraryId: string): Promise<void> {
  try {
    openLink({ link: requireData(await createMagicLink(itineraryId)).magicUrl });
  } catch {
    toastBottom('Unable to open Itineary');
  }
}
