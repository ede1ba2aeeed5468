import type { ReactNode } from 'react';

import type { Costings } from '#/stores/records/CostedItem';
import { Each } from '#/ui/common/errors/Each';
import { Box } from '#/ui/primitives/Box';

interface LineItemsProps<Item> {
  refs: readonly string[] | undefined;
  costings: Costings<Item> | undefined;
  /** The heading of an item, such as "Hotel". The headings are numbered when there are several. */
  kind: string;
  children: (item: Item, heading: string) => ReactNode;
}

/** One block for each costed item of a kind. */
export function LineItems<Item>({ refs = [], costings, kind, children }: LineItemsProps<Item>) {
  const blocks = refs.flatMap((ref, index) => {
    const item = costings?.costingById?.[ref];
    return item ? [{ item, heading: refs.length > 1 ? `${kind} #${index + 1}` : kind }] : [];
  });
  return (
    <Box paddingHorizontal={20}>
      <Each of={blocks}>{({ item, heading }) => children(item, heading)}</Each>
    </Box>
  );
}
