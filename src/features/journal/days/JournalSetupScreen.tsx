import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import { JournalHeaderCard } from '#/features/journal/JournalHeaderCard';
import { JournalSetupTitle } from '#/features/journal/JournalSetupTitle';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { Screen } from '#/ui/screen/Screen';

import { JournalDayGroup } from './JournalDayGroup';

/** Asks which day of the trip a new story is about. */
export const JournalSetupScreen = observer(function JournalSetupScreen({ navigation }: ScreenProps) {
  const { completed, upcoming } = rootStore.journalStore.categorizedPages;
  return (
    <Screen header={renderStackHeader({ headerText: 'Choose a Day', leftAction: () => navigation.goBack() })}>
      <ScrollView>
        <JournalHeaderCard />
        <JournalSetupTitle title="An organized journal to enable easy reading." />
        <JournalDayGroup title="Days Completed" pages={completed} />
        <JournalDayGroup title="Upcoming" pages={upcoming} />
      </ScrollView>
    </Screen>
  );
});
