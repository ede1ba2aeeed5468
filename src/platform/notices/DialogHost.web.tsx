import { DialogCard } from './DialogCard.web';
import { useShownDialog } from './dialog.web';

export function DialogHost() {
  const dialog = useShownDialog();
  return dialog && <DialogCard key={dialog.id} {...dialog} />;
}
