import { useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { LoadFailed } from '#/ui/screen/LoadFailed';

interface PicturePageProps {
  /** Renders the pictures, which call `onError` when they can't be loaded. */
  children: (onError: () => void) => ReactNode;
}

/** A dark page whose text is all in its pictures, so that it would be blank without them. */
export function PicturePage({ children }: PicturePageProps) {
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  return (
    <ScrollView key={attempt}>
      {failedAttempt === attempt && (
        <LoadFailed isOnDark paddingTop={160} onRetry={() => setAttempt(attempt + 1)} />
      )}
      {children(() => setFailedAttempt(attempt))}
    </ScrollView>
  );
}
