import { OptionListModal } from './OptionListModal';
import type { OptionsLoad } from './OptionsLoad';

interface CurrencySelectorModalProps {
  title?: string;
  isVisible: boolean;
  /** Codes such as "EUR". */
  currenciesList: readonly string[];
  load?: OptionsLoad;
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
  const options = currenciesList.filter((code) => code !== takenCurrency);
  return <OptionListModal {...modal} title={title} options={options} onSelect={selectCurrency} />;
}
