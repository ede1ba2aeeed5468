import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { CardStrip, type CardStripProps } from '#/features/shared/packageCards/CardStrip';
import { CONSTANT_exploreFeedCardLimit } from '#/foundation/constants/appConstants';

import type { CardReply, CardRequest } from './lastPage';
import { useCardReply } from './useCardReply';

interface FetchedCardRowProps<Reply, Item> extends Omit<CardStripProps<Item>, 'of' | 'children'> {
  request: CardRequest;
  /** Finds the cards in the back end's reply. */
  select: (reply: Reply | undefined) => readonly Item[] | undefined;
  limit?: number;
  /** Shown in place of the cards while they load. */
  placeholder?: ReactNode;
  children: (item: Item, displayCurrency: string) => ReactNode;
}

/** A row of cards that are requested when the row is first seen. Without cards it takes no room. */
export function FetchedCardRow<Reply, Item>({
  request,
  select,
  limit = CONSTANT_exploreFeedCardLimit,
  placeholder,
  children,
  ...strip
}: FetchedCardRowProps<Reply, Item>) {
  return (
    <Fetched request={request} placeholder={placeholder}>
      {({ data, displayCurrency = 'INR' }) => {
        const cards = select(data as Reply);
        if (!Array.isArray(cards) || cards.length === 0) return null;
        return (
          <CardStrip {...strip} of={cards.slice(0, limit)}>
            {(item) => children(item, displayCurrency)}
          </CardStrip>
        );
      }}
    </Fetched>
  );
}

interface FetchedProps {
  request: CardRequest;
  placeholder?: ReactNode;
  children: (reply: CardReply) => ReactNode;
}

const Fetched = observer(function Fetched({ request, placeholder, children }: FetchedProps) {
  const { reply, isLoading } = useCardReply(request);
  if (reply) return children(reply);
  return isLoading && placeholder;
});
