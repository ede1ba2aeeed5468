/*
 * Shows the first waiting dialog; its id as key gives each a fresh card.
 */
import { useShownDialog } from './dialog.web';
import { DialogCard } from './DialogCard.web';

export function DialogHost() {
  const dialog = useShownDialog();
  return dialog && <DialogCard key={dialog.id} {...dialog} />;
}
