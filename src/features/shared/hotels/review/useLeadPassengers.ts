import { useState } from 'react';

import { isPassengerFormValid } from './isPassengerFormValid';
import { blankPassenger, type LeadPassenger } from './LeadPassenger';

/** The form of each room's lead guest. When the number of rooms changes, what was typed stays. */
export function useLeadPassengers(count: number, first = blankPassenger) {
  const [typed, setTyped] = useState<Record<number, LeadPassenger>>({ 0: first });
  const [showsErrors, setShowsErrors] = useState(false);

  const passengers = Array.from({ length: count }, (_, index) => typed[index] ?? blankPassenger);
  const errors = isPassengerFormValid(passengers);

  return {
    passengers,
    errors: showsErrors ? errors : [],

    update(index: number, fields: Partial<LeadPassenger>) {
      setTyped((all) => ({ ...all, [index]: { ...(all[index] ?? blankPassenger), ...fields } }));
    },

    /** Shows the errors from this call on. Returns the position of the first form that has any, or -1. */
    findInvalid(): number {
      setShowsErrors(true);
      return errors.findIndex((fields) => Object.keys(fields).length > 0);
    },
  };
}

export type LeadPassengerForms = ReturnType<typeof useLeadPassengers>;
