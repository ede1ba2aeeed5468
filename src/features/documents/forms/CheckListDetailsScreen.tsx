import type { ComponentType } from 'react';

import { followUpload } from '#/features/shared/bookedTrip/documentUploads';
import { SCREEN_CHECKLIST } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { Header } from '#/ui/common/headers/Header';
import { Screen } from '#/ui/screen/Screen';

import type { DocumentFormProps } from './DocumentFormProps';
import { PanCardUploadForm } from './passenger/PanCardUploadForm';
import { PassportUploadForm } from './passenger/PassportUploadForm';
import { TicketUploadForm } from './tickets/TicketUploadForm';

const FORMS: Record<string, ComponentType<DocumentFormProps>> = {
  PANCARD: PanCardUploadForm,
  PASSPORT: PassportUploadForm,
  TICKETS: TicketUploadForm,
};

/** Where one document of the trip's checklist is handed in. */
export function CheckListDetailsScreen({ navigation, route }: ScreenProps<'CheckListDetails'>) {
  const { headerText, type, item } = route.params;
  const Form = FORMS[type];

  // An upload goes on after the traveller has left, and mustn't fetch them back when it ends.
  const backToChecklist = () => navigation.isFocused() && navigation.navigate(SCREEN_CHECKLIST);

  async function follow(upload: Promise<boolean>) {
    if (await followUpload(item, upload)) backToChecklist();
  }

  return (
    <Screen
      header={<Header title={headerText} leftAction={backToChecklist} />}
      backgroundColor="green002"
      edges={['top']}
    >
      {/* The key keeps one passenger's files from passing to the next when the route gets new parameters. */}
      {Form && <Form key={item.passengerId} data={item} onSend={follow} />}
    </Screen>
  );
}
