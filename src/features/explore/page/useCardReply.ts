import { computed } from 'mobx';
import { useDeferredValue, useEffect, useState } from 'react';

import { lastPage, toCardRequest, type CardRequest } from './lastPage';

/** Asks for the cards of a row. Those that it had before are there at once. Only for components that observe. */
export function useCardReply(cards: CardRequest) {
  const request = toCardRequest(cards);
  const [endedRequest, setEndedRequest] = useState('');
  const { loads } = lastPage;
  // Other rows' replies don't concern this one.
  const reply = computed(() => lastPage.replies[request]).get();

  // What has failed is tried again with every new page.
  useEffect(() => {
    let isCurrent = true;
    void lastPage.loadCards(request).then(() => isCurrent && setEndedRequest(request));
    return () => {
      isCurrent = false;
    };
  }, [request, loads]);

  // A dozen cards take a while to draw. Meanwhile the page goes on scrolling.
  const drawnReply = useDeferredValue(reply);
  return { reply: drawnReply, isLoading: endedRequest !== request || drawnReply !== reply };
}
