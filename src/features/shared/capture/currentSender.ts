import { rootStore } from '#/stores/rootStore';

const signedInUserId = () => rootStore.userStore.userDisplayDetails.userId;

/** The user and the trip that a document is sent for, fixed for all its requests. Throws without a user. */
export function currentSender() {
  const userId = signedInUserId();
  if (!userId) throw new Error('There is no user to send a document for');
  return {
    userId,
    itineraryId: rootStore.itineraries.selectedItineraryId,
    /** Called between two requests, as the next one would carry the token of whoever has signed in since. */
    requireSameUser() {
      if (signedInUserId() !== userId) throw new Error('The user has changed during an upload');
    },
  };
}
