import type { ReactNode } from 'react';

import { BottomSheet } from '#/ui/kit/BottomSheet';
import { BottomSheetHeader } from '#/ui/kit/BottomSheetHeader';

export interface SheetProps {
  visible: boolean;
  onClose: () => void;
}

interface FormSheetProps extends SheetProps {
  title?: string;
  height: number;
  children: ReactNode;
}

/** A sheet of the passenger form. It can't be dragged down, so that its content scrolls. */
export function FormSheet({ title, children, ...sheet }: FormSheetProps) {
  return (
    <BottomSheet closeOnDragDown={false} {...sheet}>
      <BottomSheetHeader title={title} onClose={sheet.onClose} />
      {children}
    </BottomSheet>
  );
}
