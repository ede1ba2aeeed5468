/*
 * Offers currency codes as a dense list to pick one from. The codes become options for
 * OptionPickerModal, which also takes visibility and load state and does the closing.
 */
import type { LoadProgress } from '#/ui/screen/NotLoaded';

import { OptionPickerModal } from './OptionPickerModal';

interface CurrencySelectorModalProps {
  title?: string;
  isVisible: boolean;
  /** Codes such as "EUR". */
  currenciesList: readonly string[];
  load?: LoadProgress;
  /** Isn't offered, because it is chosen elsewhere. */
  takenCurrency?: string;
  selectCurrency: (code: string) => void;
  onClose: () => void;
}

export function CurrencySelectorModal({
  title = 'Output Currency',
  currenciesList,
  takenCurrency,
  selectCurrency,
  onClose,
  ...modal
}: CurrencySelectorModalProps) {
  // With "EUR" and "USD" listed and "EUR" taken, one row remains, "USD".
  return (
    <OptionPickerModal
      {...modal}
      title={title}
      isDense
      options={currenciesList.filter((code) => code !== takenCurrency).map((text) => ({ text }))}
      closeModal={onClose}
      onSelectOption={({ text }) => selectCurrency(text)}
    />
  );
}
