/*
 * Joins the panel that adds files to the list that shows them, through the one useOwnFiles state
 * that both share.
 */
import { observer } from 'mobx-react-lite';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Screen } from '#/ui/screen/Screen';

import { AddFilePanel } from './AddFilePanel';
import { FileUploadList } from './FileUploadList';
import { useOwnFiles } from './useOwnFiles';

/** The traveller's own store of files on the back end. */
export const FileUploadScreen = observer(function FileUploadScreen({
  navigation,
  route,
}: ScreenProps<'FileUpload'>) {
  const { userId } = rootStore.userStore.userDisplayDetails;
  // The route may be opened without params, so the trip and the prefix can be undefined.
  const files = useOwnFiles({ userId, itineraryId: route.params?.itineraryId, prefix: route.params?.source });

  // Files already being uploaded don't count as unsent, since their upload goes on after the
  // screen closes.
  const goBack = useConfirmedBack(files.areSomeUnsent, 'imagePicker', navigation);

  return (
    <Screen
      header={renderStackHeader({ headerText: 'File Uploads', leftAction: goBack })}
      footer={<AddFilePanel onAdd={files.add} />}
      avoidKeyboard
    >
      <FileUploadList files={files} />
    </Screen>
  );
});
