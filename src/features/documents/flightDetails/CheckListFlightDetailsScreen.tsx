import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { Header } from '#/ui/common/headers/Header';
import { Column } from '#/ui/primitives/Column';
import { Screen } from '#/ui/screen/Screen';

import { ChecklistFormField } from './ChecklistFormField';

/** Two fields whose captions come with the link that opens the screen. What is typed into them isn't sent. */
export function CheckListFlightDetailsScreen({ route }: ScreenProps<'CheckListFlightDetails'>) {
  const labels = route.params?.labels;
  const [first, second] = Array.isArray(labels) ? labels : [];
  return (
    <Screen header={<Header />} backgroundColor="surfaceMuted" avoidKeyboard>
      <Column gap={16} padding={16}>
        <ChecklistFormField label={first} />
        <ChecklistFormField label={second} />
      </Column>
    </Screen>
  );
}
