import type { ReactNode } from 'react';

import { readRecords } from '#/foundation/utils/readRecords';

import { WidgetBoundary } from './WidgetBoundary';

interface EachProps<Item> {
  of: readonly Item[] | undefined;
  children: (item: Item, index: number) => ReactNode;
}

/** Draws what the back end lists. An entry that can't be drawn is left out. */
export function Each<Item>({ of: items, children }: EachProps<Item>) {
  return readRecords(items).map((item, index) => (
    <WidgetBoundary key={index} data={item}>
      <Drawing draw={() => children(item, index)} />
    </WidgetBoundary>
  ));
}

/** A boundary only catches what fails in a component inside it. */
const Drawing = ({ draw }: { draw: () => ReactNode }) => draw();
