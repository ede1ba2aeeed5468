import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';

import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';

import { PhaseAccordion } from './PhaseAccordion';
import { tripPhases } from './tripPhases';
import { useTripOwners } from './useTripOwners';

/** How far the selected trip has come, and who looks after each part of the way. */
export const ItineraryPhaseScreen = observer(function ItineraryPhaseScreen() {
  const { selectedItinerary, selectedItineraryId } = rootStore.itineraries;
  const stage = selectedItinerary.itinerary?.stage;
  const { isLoading, owners } = useTripOwners(selectedItineraryId);
  const [openPhase, setOpenPhase] = useState(stage === 'PRETRIP' ? 2 : 3);
  const { bottom } = useEdgeInsets();

  return (
    <Box flex={1} backgroundColor="accent001">
      <Header title="All Phases" />
      {isLoading && (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size="large"
          color={theme.colors.primary002}
          style={{ marginTop: 40 }}
        />
      )}
      {owners && (
        <ScrollView contentContainerStyle={{ padding: 16, paddingBottom: bottom + 24 }}>
          {tripPhases(stage, owners).map((phase, index) => (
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
    </Box>
  );
});
