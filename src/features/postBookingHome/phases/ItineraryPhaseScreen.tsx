import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useLoad } from '#/foundation/api/useLoad';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { PhaseAccordion } from './PhaseAccordion';
import { fetchTripOwners } from './requests';
import { tripPhases } from './tripPhases';

/** How far the selected trip has come, and who looks after each part of the way. */
export const ItineraryPhaseScreen = observer(function ItineraryPhaseScreen() {
  const { selectedItinerary, selectedItineraryId } = rootStore.itineraries;
  const { stage, cancelled } = selectedItinerary.itinerary ?? {};
  const load = useLoad(() => fetchTripOwners(selectedItineraryId), [selectedItineraryId], {
    enabled: selectedItineraryId !== '',
  });
  const [openPhase, setOpenPhase] = useState(stage === 'PRETRIP' ? 2 : 3);

  return (
    <Screen header={<Header title="All Phases" />} backgroundColor="accent001">
      <Loaded load={load}>
        {(owners) => (
          <ScrollView contentContainerStyle={{ padding: 16, paddingBottom: 24 }}>
            {tripPhases({ stage, cancelled }, owners).map((phase, index) => (
              <PhaseAccordion
                key={phase.name}
                phaseNumber={index + 1}
                phase={phase}
                isOpen={openPhase === index + 1}
                onPress={() => setOpenPhase(index + 1)}
              />
            ))}
          </ScrollView>
        )}
      </Loaded>
    </Screen>
  );
});
