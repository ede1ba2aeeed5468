/*
 * Shows a row of tappable story circles, bare or on a titled panel, and opens the stories behind
 * them. A tap looks up its batch in the root store: a known batch goes into `told` and opens the
 * viewer, while an unknown one hands the bubble's own link to the router. The viewer is rendered
 * beside the row, and `isOpen` alone shows or hides it.
 */
import { useState } from 'react';

import { CardStrip } from '#/features/shared/packageCards/CardStrip';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_STORY_OPENED } from '#/foundation/constants/analyticsEvents';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { Link } from '#/stores/records/Link';
import { rootStore } from '#/stores/rootStore';
import type { Color } from '#/ui/primitives/StyleProps';

import { StoriesPanel, type StoriesPanelProps } from './StoriesPanel';
import { StoryCircle } from './StoryCircle';
import { StoryViewer, type ToldStories } from './StoryViewer';

interface Bubble extends Link {
  name: string;
  image: string;
  /** The id of the stories that a tap opens. Without stories, the tap follows the link. */
  batchId?: string;
  textColor?: Color;
}

/**
 * Props not named in `StoriesCard` gather in `panel`, and have an effect only when the row is
 * drawn on a panel.
 */
export interface StoriesCardProps extends Omit<StoriesPanelProps, 'children'> {
  items?: readonly Bubble[];
  /** Draws the row on a panel, with a title. */
  useBackgroundImage?: boolean;
  /** Followed when the stories are closed with the back button. */
  onEndActionProps?: Link;
  /** Sent with the analytics event. */
  widgetName?: string;
  screenName?: string;
}

/** Round pictures with stories behind them. */
export function StoriesCard({
  items,
  useBackgroundImage = false,
  onEndActionProps,
  widgetName,
  screenName,
  ...panel
}: StoriesCardProps) {
  // Unset until the first tap that finds stories, so no viewer is mounted before. It stays set
  // after closing, which keeps the viewer mounted while `isOpen` turns false.
  const [told, setTold] = useState<ToldStories>();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  function open({ name, batchId = '', link, modalData }: Bubble) {
    const { stories = {} } = rootStore.storiesStore.stories;
    const eventsAtrributes = { componentName: widgetName, screenName, uniqueName: name };
    if (stories[batchId]) {
      setTold({ stories, initBatch: batchId, eventsAtrributes });
      setIsOpen(true);
    } else {
      deepLinkRouter(link, modalData);
    }
    // Recorded for both outcomes, also when the tap only followed a link.
    recordEvent(EVENT_STORY_OPENED.name, eventsAtrributes);
  }

  const row = (
    <CardStrip of={items} cardWidth={78} gap={12}>
      {(bubble, index) => <StoryCircle {...bubble} index={index} onPress={() => open(bubble)} />}
    </CardStrip>
  );

  return (
    <>
      {useBackgroundImage ? <StoriesPanel {...panel}>{row}</StoriesPanel> : row}
      {told && (
        <StoryViewer
          told={told}
          isOpen={isOpen}
          onClose={close}
          onBack={() => {
            // Closes the viewer before the router moves on. The close button and the end of the
            // last story call `onClose` instead, and follow no link.
            close();
            if (onEndActionProps?.link) deepLinkRouter(onEndActionProps.link, onEndActionProps.modalData);
          }}
        />
      )}
    </>
  );
}
