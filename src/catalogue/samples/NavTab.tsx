/*
 * Shows a row of tabs, once by itself and once in white on a dark box. Sections holds the index of
 * the active tab, hands it down as tabScroll and takes the new one from scrollToSection, so no
 * page has to be scrolled.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { NavTab } from '#/ui/common/tabs/NavTab';
import { Box } from '#/ui/primitives/Box';

/**
 * Reviews is hidden but keeps its place at index 2 of this list.
 */
const tabs = ['Overview', 'Rooms + Transfers', 'Reviews', 'Amenities', 'Visa', 'About'].map((name) => ({
  name,
  identifier: name,
  visible: name !== 'Reviews',
}));

function Sections({ color }: { color?: string }) {
  const [active, setActive] = useState(1);
  return (
    <NavTab
      tabs={tabs}
      tabScroll={active}
      scrollToSection={(_, index) => setActive(index)}
      textStyle={color ? { color } : undefined}
    />
  );
}

export const navTabSamples: Samples = {
  'One of them invisible': () => <Sections />,
  'On a picture': () => (
    <Box backgroundColor="neutral008">
      <Sections color="white" />
    </Box>
  ),
};
