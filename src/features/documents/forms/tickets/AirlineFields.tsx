/*
 * Offers two searchable airline fields, one for each direction, both fed from the same store list.
 * The choices belong to the parent; this component only loads the list and reports changes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { rootStore } from '#/stores/rootStore';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Spinner } from '#/ui/screen/Spinner';

import { SearchInputModal } from './SearchInputModal';
import type { Airlines } from './sendTickets';

const airlineFieldLabels = [
  ['onwardAirlines', 'Onward Airlines'],
  ['returnAirlines', 'Return Airlines'],
] as const;

interface AirlineFieldsProps {
  chosen: Airlines;
  onChange: (airlines: Airlines) => void;
  disabled: boolean;
}

export const AirlineFields = observer(function AirlineFields({
  chosen,
  onChange,
  disabled,
}: AirlineFieldsProps) {
  const { airlinesStore } = rootStore;
  const { airlines, isLoading, hasError } = airlinesStore;

  useEffect(() => {
    // A list that is already in the store is used again without a request.
    if (airlinesStore.airlines.length === 0) void airlinesStore.getAirlines();
  }, [airlinesStore]);

  // False when neither loading nor failed, which lets the modal show its list.
  const placeholder = isLoading ? (
    <Spinner />
  ) : (
    hasError && <LoadFailed onRetry={() => airlinesStore.getAirlines()} />
  );

  // Copying the chosen airlines first keeps the other direction's value when one changes.
  return airlineFieldLabels.map(([field, label]) => (
    <SearchInputModal
      key={field}
      label={label}
      value={chosen[field]}
      list={airlines}
      placeholder={placeholder}
      disabled={disabled}
      onSelect={(airline) => onChange({ ...chosen, [field]: airline.label })}
    />
  ));
});
