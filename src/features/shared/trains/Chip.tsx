/*
 * Shows a short text in a small muted pill, or nothing when it is missing or empty.
 */
import { Pill } from '#/ui/primitives/Pill';

export function Chip({ text }: { text?: string }) {
  if (!text) return null;
  return (
    <Pill
      text={text}
      textProps={{ variant: 'small', color: 'textSecondary' }}
      borderRadius={4}
      backgroundColor="surfaceMuted"
    />
  );
}
