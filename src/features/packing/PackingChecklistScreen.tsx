/*
 * Loads the packing list of the selected trip and shows it on two tabs. Both are derived from the
 * store's `checkListItems` at each render, so a tick changes them together without another load.
 */
import { observer } from 'mobx-react-lite';

import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import type { PackingSection } from '#/stores/tripTools/packingList';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { withParentScreenBack } from '#/ui/common/headers/withParentScreenBack';
import { PagedTabs } from '#/ui/common/tabs/PagedTabs';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { PackingListTab } from './PackingListTab';

/**
 * Used on both lists, so that no section title stands above nothing.
 */
const hasRows = ({ data }: PackingSection) => data.length > 0;

/** What to pack for the selected trip, and what is packed already. */
export const PackingChecklistScreen = withParentScreenBack(
  observer(function PackingChecklistScreen({ navigation }: ScreenProps<'PackingChecklist'>) {
    const { packingChecklistStore: store, itineraries } = rootStore;
    const { selectedItineraryId } = itineraries;
    // The trip's id is the dependency, so selecting another trip loads again. The rows are read
    // from the store, not from this result.
    const load = useLoad(() => store.selectPackingChecklist(selectedItineraryId), [selectedItineraryId]);

    // Computed here and not in the callback below, so that this observer tracks the rows it reads.
    const sections = store.checkListItems.filter(hasRows);
    // A section with "Passport" ticked and "Camera" unticked keeps "Passport" alone. If nothing is
    // ticked the list is empty, and `PackingListTab` then shows its empty state.
    const packed = sections
      .map(({ title, data }) => ({ title, data: data.filter(({ isComplete }) => isComplete) }))
      .filter(hasRows);

    // `data` and `hasFailed` come after the spread, so the store's rows and error flag win over
    // those of the load.
    return (
      <Screen
        avoidKeyboard
        header={renderStackHeader({ headerText: 'Packing Checklist', leftAction: () => navigation.goBack() })}
      >
        <Loaded load={{ ...load, data: sections, hasFailed: store.hasError }}>
          {() => (
            <PagedTabs
              bar="fixed"
              swipeEnabled={false}
              pages={[
                { key: 'toPack', title: 'To pack', content: <PackingListTab sections={sections} /> },
                { key: 'packed', title: 'Packed', content: <PackingListTab sections={packed} isPackedTab /> },
              ]}
            />
          )}
        </Loaded>
      </Screen>
    );
  }),
);
