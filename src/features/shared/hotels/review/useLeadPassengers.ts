import { useState } from 'react';

import type { FormerPlaces } from '#/features/shared/hotels/booking/toStayWizardParams';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';

import { isPassengerFormValid } from './isPassengerFormValid';
import { blankPassenger, type LeadPassenger } from './LeadPassenger';
import { saveLeadPassengers } from './saveLeadPassengers';

interface Forms {
  /** By the room's place. */
  typed: readonly (LeadPassenger | undefined)[];
  /** The rooms that were chosen, until the stay has them. */
  chosen?: FormerPlaces;
}

/** The form of each room's lead guest. What was typed stays with its room when others are added or deleted. */
export function useLeadPassengers(count: number, first = blankPassenger) {
  const [{ typed, chosen }, setForms] = useState<Forms>({ typed: [first] });
  const [showsErrors, setShowsErrors] = useState(false);
  const [saved, setSaved] = useState<readonly LeadPassenger[]>([first]);

  if (chosen?.length === count) {
    setForms({
      typed: chosen.map((formerPlace) => (formerPlace === undefined ? undefined : typed[formerPlace])),
    });
  }

  const passengers = Array.from({ length: count }, (_, index) => typed[index] ?? blankPassenger);
  const errors = isPassengerFormValid(passengers);

  return {
    passengers,
    errors: showsErrors ? errors : [],
    /** Whether anything was typed that isn't saved. */
    hasChanges: !passengers.every((passenger) =>
      [blankPassenger, ...saved].some((one) => isDeepEqual(one, passenger)),
    ),

    update(index: number, fields: Partial<LeadPassenger>) {
      setForms((forms) => {
        const changed = [...forms.typed];
        changed[index] = { ...(changed[index] ?? blankPassenger), ...fields };
        return { ...forms, typed: changed };
      });
    },

    /** What is on its way counts as saved, so that going back then ends the payment without a question. */
    async save(itineraryId: string) {
      setSaved(passengers);
      try {
        await saveLeadPassengers(itineraryId, passengers);
      } catch (error) {
        setSaved(saved);
        throw error;
      }
    },

    /** Has the forms follow their rooms once there are as many as were chosen. */
    rearrange: (formerPlaces: FormerPlaces) => setForms((forms) => ({ ...forms, chosen: formerPlaces })),

    /** Shows the errors from this call on. Returns the position of the first form that has any, or -1. */
    findInvalid(): number {
      setShowsErrors(true);
      return errors.findIndex((fields) => Object.keys(fields).length > 0);
    },
  };
}

export type LeadPassengerForms = ReturnType<typeof useLeadPassengers>;
