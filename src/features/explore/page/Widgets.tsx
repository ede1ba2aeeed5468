import { observer } from 'mobx-react-lite';

import { rootStore } from '#/stores/rootStore';
import { Box } from '#/ui/primitives/Box';

import type { PageWidget } from './PageWidget';
import { drawWidget, type Place } from './widgetTable';

interface WidgetsProps extends Place {
  widgetData: PageWidget;
}

/** Draws one widget of a page. A row of stories stays invisible until the stories are loaded. */
export const Widgets = observer(function Widgets({ widgetData, ...place }: WidgetsProps) {
  const widget = drawWidget(widgetData, place);
  if (widgetData.type !== 'STORIES_CARD') return widget;

  const { stories: page, hasError } = rootStore.storiesStore;
  const { stories } = page;
  if (stories ? Object.keys(stories).length === 0 : hasError) return null;
  // The row keeps its place while it is invisible, so that the page doesn't jump when the stories come.
  return <Box {...(!stories && unseen)}>{widget}</Box>;
});

const unseen = { 'aria-hidden': true, pointerEvents: 'none', opacity: 0 } as const;
