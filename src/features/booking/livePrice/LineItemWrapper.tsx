/*
 * Shows a titled group of price lines as a list. Each item is drawn by a LivePriceLineItem inside
 * Each, and the display currency is handed through to it.
 */
import { Each } from '#/ui/common/errors/Each';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import type { LineItem } from './describeLivePrice';
import { LivePriceLineItem } from './LivePriceLineItem';

interface LineItemWrapperProps {
  title: string;
  items: readonly LineItem[];
  displayCurrency?: string;
}

export function LineItemWrapper({ title, items, displayCurrency }: LineItemWrapperProps) {
  // An empty group vanishes together with its title.
  if (items.length === 0) return null;
  // The lines between rows are the list's own background showing through gaps of 1, so rows need a
  // background of their own. Hiding the overflow clips them to the round corners.
  return (
    <Column gap={12}>
      <Text role="heading" variant="bodyStrong" textAlign="center" color="textPrimary">
        {title}
      </Text>
      <Column
        role="list"
        aria-label={title}
        gap={1}
        borderRadius={12}
        backgroundColor="divider"
        overflow="hidden"
      >
        <Each of={items}>
          {(item) => <LivePriceLineItem item={item} displayCurrency={displayCurrency} />}
        </Each>
      </Column>
    </Column>
  );
}
