/*
 * Shows one scrolling list with the files waiting to be sent on top and the stored ones below. It
 * holds no state: the data and the actions come from useOwnFiles, and each row gets its action
 * bound to its own id.
 */
import { FlatList } from 'react-native';

import { readRecords } from '#/foundation/utils/readRecords';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Text } from '#/ui/primitives/Text';
import { LoadFailed } from '#/ui/screen/LoadFailed';

import { NoFiles } from './NoFiles';
import { PendingUploadRow } from './PendingUploadRow';
import { SavedFileRow } from './SavedFileRow';
import type { OwnFiles } from './useOwnFiles';

export function FileUploadList({ files: { saved, pending, upload, cancel, remove } }: { files: OwnFiles }) {
  const savedFiles = readRecords(saved.data);

  // The pending files are in the list's header, because a row would unmount and lose its typed name while the
  // list scrolls.
  const top = (
    <>
      {pending.length > 0 && <SectionTitle text="Pending uploads" />}
      {pending.map((file) => (
        <PendingUploadRow key={file.id} item={file} onUpload={upload} onCancel={() => cancel(file.id)} />
      ))}
      {savedFiles.length > 0 && <SectionTitle text="Your files" />}
    </>
  );

  // A failed load comes first, so that it is never shown as an empty store. With one pending file
  // and none stored the result is null, because the header already has a row to show.
  function renderEmpty() {
    if (saved.hasFailed) return <LoadFailed onRetry={saved.reload} />;
    return pending.length === 0 ? <NoFiles isLoading={saved.isLoading} /> : null;
  }

  // With "handled", a tap on a row's button works while the keyboard is open, instead of only
  // closing it.
  return (
    <FlatList
      data={savedFiles}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      removeClippedSubviews={false}
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: 20, paddingBottom: 16 }}
      ListHeaderComponent={top}
      ListEmptyComponent={renderEmpty()}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <SavedFileRow item={item} onDelete={() => remove(item.id)} />
        </WidgetBoundary>
      )}
    />
  );
}

function SectionTitle({ text }: { text: string }) {
  return (
    <Text role="heading" variant="bodyStrong" marginTop={20} marginBottom={4} color="textPrimary">
      {text}
    </Text>
  );
}
