import { computed } from 'mobx';
import { useDeferredValue, useEffect, useState } from 'react';

import { lastPage, toCardRequest, type CardRequest } from './lastPage';

/** Requests the cards of a row, and returns those of the last time at once. Only for observer components. */
export function useCardReply(cards: CardRequest) {
  const request = toCardRequest(cards);
  const [endedRequest, setEndedRequest] = useState('');
  const { loads } = lastPage;
  // Computed, so that the replies to other rows don't render this one.
  const reply = computed(() => lastPage.replies[request]).get();

  // With every new page, the requests that had failed are sent again.
  useEffect(() => {
    let isCurrent = true;
    void lastPage.loadCards(request).then(() => isCurrent && setEndedRequest(request));
    return () => {
      isCurrent = false;
    };
  }, [request, loads]);

  // Deferred, because a dozen cards take a while to render, and the page must go on scrolling.
  const drawnReply = useDeferredValue(reply);
  return { reply: drawnReply, isLoading: endedRequest !== request || drawnReply !== reply };
}
