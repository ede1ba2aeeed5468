/*
 * Shows blog articles as a strip of cards. The articles come inside the widget, so nothing is
 * requested here. A press goes through `openCard`, which follows the link and records the click
 * under `travelBlogs`.
 */
import { BLOCK_CARD_WIDTH, BlockCard } from '#/features/explore/cards/BlockCard';
import { openCard } from '#/features/explore/page/openCard';
import { CardStrip } from '#/features/shared/packageCards/CardStrip';
import type { DeepLinkTarget } from '#/foundation/links/openLink';
import type { Color } from '#/ui/primitives/StyleProps';

export interface BlogItem {
  blogText: string;
  /** The article's topic, shown above the title. */
  type?: string;
  bgColor?: Color;
  /**
   * Without a link a press is still recorded, and `openLink` gets an empty target.
   */
  deepLinking?: DeepLinkTarget;
}

/** What the company writes about travelling. */
export function BlogCardRow({ items }: { items?: readonly BlogItem[] }) {
  return (
    <CardStrip of={items} cardWidth={BLOCK_CARD_WIDTH} gap={12}>
      {({ blogText, type, bgColor, deepLinking }) => (
        <BlockCard
          title={blogText}
          smallTitle={type}
          bgColor={bgColor}
          action={() => openCard('travelBlogs', deepLinking)}
        />
      )}
    </CardStrip>
  );
}
