/*
 * Offers a list of currency codes, without the one already taken elsewhere, by handing it to the
 * generic option list. A code is its own row text there, and the props not named here pass through
 * unchanged.
 */
import type { LoadProgress } from '#/ui/screen/NotLoaded';

import { OptionListModal } from './OptionListModal';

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
  ...modal
}: CurrencySelectorModalProps) {
  // With "EUR" and "USD" in the list and "EUR" taken, only "USD" is left; with nothing taken every
  // code stays.
  const options = currenciesList.filter((code) => code !== takenCurrency);
  return <OptionListModal {...modal} title={title} options={options} onSelect={selectCurrency} />;
}
