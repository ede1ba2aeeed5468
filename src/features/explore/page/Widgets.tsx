import { observer } from 'mobx-react-lite';

import { rootStore } from '#/stores/rootStore';

import type { PageWidget } from './PageWidget';
import { drawWidget, type Place } from './widgetTable';

export interface WidgetsProps extends Place {
  widgetData: PageWidget;
}

/** Draws one widget of a page. */
export const Widgets = observer(function Widgets({ widgetData, ...place }: WidgetsProps) {
  if (widgetData.type === 'STORIES_CARD' && !hasStories()) return null;
  return drawWidget(widgetData, place);
});

const hasStories = () => Object.keys(rootStore.storiesStore.stories.stories ?? {}).length > 0;
