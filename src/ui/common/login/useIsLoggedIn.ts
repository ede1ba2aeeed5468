import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { logError } from '#/foundation/logging/logError';
import { isLoggedIn } from '#/foundation/session/sessionCredential';

/** Whether to show a screen's content or `LoginRequiredPlaceholder`. Asked anew whenever the screen is entered. */
export function useIsLoggedIn(): boolean {
  const [answer, setAnswer] = useState(true);

  useFocusEffect(
    useCallback(() => {
      isLoggedIn().then(setAnswer, logError);
    }, []),
  );

  return answer;
}
