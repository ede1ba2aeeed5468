/*
 * Picks the upload form for one checklist document by the route's type and gives it the checklist
 * item and a callback for the running upload. The callback waits for the outcome, then for this
 * screen to have focus, and only then goes back to the checklist.
 */
import type { ComponentType } from 'react';

import { followUpload } from '#/features/shared/bookedTrip/documentUploads';
import { SCREEN_CHECKLIST } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { Header } from '#/ui/common/headers/Header';
import { Screen } from '#/ui/screen/Screen';

import type { DocumentFormProps } from './DocumentFormProps';
import { PanCardUploadForm } from './passenger/PanCardUploadForm';
import { PassportUploadForm } from './passenger/PassportUploadForm';
import { TicketUploadForm } from './tickets/TicketUploadForm';

/**
 * A type without an entry gives undefined despite the Record type, and the screen then shows just
 * its header.
 */
const FORMS: Record<string, ComponentType<DocumentFormProps>> = {
  PANCARD: PanCardUploadForm,
  PASSPORT: PassportUploadForm,
  TICKETS: TicketUploadForm,
};

/** Where one document of the trip's checklist is handed in. */
export function CheckListDetailsScreen({ navigation, route }: ScreenProps<'CheckListDetails'>) {
  const { headerText, type, item } = route.params;
  const Form = FORMS[type];

  async function follow(upload: Promise<boolean>) {
    // Without a truthy result the form stays open, so its files can be sent again.
    if (!(await followUpload(item, upload))) return;
    await untilFocused(navigation);
    navigation.navigate(SCREEN_CHECKLIST);
  }

  if (!Form) return <Screen header={<Header title={headerText} />} />;
  return <Form title={headerText} data={item} onSend={follow} />;
}
