/*
 * Loads the explore page, sorts its story rows into collections and shows each on a page of its
 * own beneath a bar of tabs. Tabs and pages are built from the same list, so one index, held by
 * the pager, selects both. Pressing a story looks up its batch in the stories store and hands it
 * to a viewer that lies outside the loaded part.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import type { PageWidget } from '#/features/explore/page/PageWidget';
import { fetchServerPage } from '#/features/shared/serverPage/fetchServerPage';
import { StoryViewer, type ToldStories } from '#/features/shared/stories/StoryViewer';
import { useLoad } from '#/foundation/api/useLoad';
import { toastBottom } from '#/foundation/utils/toasts';
import { useWindowSize } from '#/platform/display/window';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { SidePage } from '#/ui/common/pages/SidePage';
import { usePager } from '#/ui/common/pages/usePager';
import { NavTab } from '#/ui/common/tabs/NavTab';
import { Box } from '#/ui/primitives/Box';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { COLLECTIONS, sortIntoCollections } from './sortIntoCollections';
import { WishlistStoriesCollection } from './WishlistStoriesCollection';

/**
 * The identifier is the position in COLLECTIONS and thus also the number of the page, so the order
 * here must match that of the pages.
 */
const tabs = COLLECTIONS.map(({ name }, identifier) => ({ name, identifier, visible: true }));

/**
 * Sorting is part of the load, so the screen receives finished collections and doesn't sort again
 * at each render.
 */
const loadCollections = () =>
  fetchServerPage<readonly PageWidget[]>('mobile_explore', []).then(sortIntoCollections);

/** The stories of the explore home, sorted into tabs. */
export function WishListCollection() {
  const { width } = useWindowSize();
  const { page, pager, openPage } = usePager(0, width);
  const load = useLoad(loadCollections, []);
  // Kept when the viewer closes, so the viewer stays mounted and only isOpen changes. Until a
  // first story is opened there is no viewer at all.
  const [told, setTold] = useState<ToldStories>();
  const [isOpen, setIsOpen] = useState(false);

  // The batch is looked up at the moment of the press. If the stories aren't in the store or lack
  // this batch, a toast appears and the viewer stays as it was.
  function openStory(batchId = '') {
    const batch = rootStore.storiesStore.stories.stories?.[batchId];
    if (!batch) return toastBottom('Unable to load');
    // The player is given this batch alone, so that it closes at the batch's end.
    setTold({ stories: { [batchId]: batch }, initBatch: batchId });
    setIsOpen(true);
  }

  // Scrolling by hand is off, so pages change through the tabs and the bar can't fall out of step
  // with a swipe. A tab for which no row was found gets an undefined collection, which the list
  // shows as its empty state.
  return (
    <Screen header={<Header title="Collections" />}>
      <Loaded load={load} loading={<LoadingAnimation />}>
        {(collections) => (
          <>
            <Box height={40}>
              <NavTab tabs={tabs} tabScroll={page} scrollToSection={openPage} />
            </Box>
            <ScrollView ref={pager} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
              {tabs.map(({ name }, index) => (
                <SidePage key={name} width={width} isOpen={index === page}>
                  <WishlistStoriesCollection
                    collection={collections[name]}
                    tabName={`${tabs[page]?.name}_Collection`}
                    onPressStory={openStory}
                  />
                </SidePage>
              ))}
            </ScrollView>
          </>
        )}
      </Loaded>
      {told && <StoryViewer told={told} isOpen={isOpen} onClose={() => setIsOpen(false)} />}
    </Screen>
  );
}
