/*
 * Lets the user write the title and description of a journal, for a new one as well as for an
 * existing one. The texts live in `useSharedTexts`, which starts from the saved ones and can load
 * them afresh from the store. Saving first settles the texts, then sends them, and only leaves the
 * screen once that has worked. `isEditing` decides where it goes then, and also the labels and
 * what counts as an unsaved change.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, type TextInput } from 'react-native';

import { ForwardButton } from '#/features/journal/ForwardButton';
import { showFailure } from '#/features/journal/journalAlerts';
import { JournalSetupTitle } from '#/features/journal/JournalSetupTitle';
import { useDelayedEffect } from '#/features/journal/useDelayedEffect';
import { useSharedTexts } from '#/features/journal/useSharedTexts';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_JOURNAL_SETUP } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { rootStore } from '#/stores/rootStore';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Box } from '#/ui/primitives/Box';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

import { JournalInputField } from './JournalInputField';

/**
 * Reads the store at the moment of the call. Rendering uses it for the saved texts, and the loader
 * calls it again after a refresh to get the new ones.
 */
const readTexts = () => ({
  title: rootStore.journalStore.journalTitle,
  desc: rootStore.journalStore.journalDesc,
});

/** Gives the journal its title and description, or changes them. */
export const JournalStartScreen = observer(function JournalStartScreen({
  navigation,
  route,
}: ScreenProps<'JournalStart'>) {
  const { isEditing = false } = route.params ?? {};
  const { journalStore } = rootStore;
  // Supplies the placeholders and the length limits of both fields. The suggestions are never
  // filled in as text, so the user has to type something to go on.
  const { journalStartData: suggested } = journalStore;
  // Read anew on every render, so `hasChanges` compares with what the store holds now and not with
  // what it held when the screen opened.
  const saved = readTexts();
  // At the start the user's own texts equal the saved ones, which are also the version they are
  // based on.
  const { own, write, settle } = useSharedTexts({
    begun: { own: saved, basedOn: [saved] },
    // The texts are read only after the refresh is done. If it fails, undefined stands for
    // 'nothing loaded', so old texts aren't taken for fresh ones.
    load: async () => ((await journalStore.refreshJournalInformation()) ? readTexts() : undefined),
    navigation,
  });
  const { title, desc } = own;
  const titleInput = useRef<TextInput>(null);
  const descInput = useRef<TextInput>(null);

  // Puts the cursor into the title shortly after opening. If the user has already tapped the
  // description, the check stops the title from taking the focus away.
  useDelayedEffect(300, () => descInput.current?.isFocused() || titleInput.current?.focus());

  // Each step can end the save. No texts from `settle` means stopping without a further message,
  // and a failed update shows an alert and leaves the screen open with the typed texts.
  const [save, isSaving] = useSubmit(async () => {
    // The texts to send come from here and not from `title` and `desc`, because settling may give
    // a result that differs from what this render shows.
    const texts = await settle('failedToSubmitJournalTitle');
    if (!texts) return;
    if (!(await journalStore.updateJournalTitle(texts))) return showFailure('failedToSubmitJournalTitle');
    // The user may have moved on during the request. Navigating waits for the focus, so it acts on
    // this screen.
    await untilFocused(navigation);
    // Editing returns to where it was opened. A new journal goes on to the setup, and `replace`
    // keeps this screen out of the way back.
    if (isEditing) navigation.goBack();
    else navigation.replace(SCREEN_JOURNAL_SETUP);
  });

  // When editing, only a difference from the saved texts counts: changing 'Rome' to 'Rome 2' gives
  // true, and changing it back gives false. For a new journal any text in either field counts.
  const hasChanges = isEditing ? title !== saved.title || desc !== saved.desc : title !== '' || desc !== '';
  const question = isEditing ? 'journalEditingTitle' : 'journalTitleCreation';
  const goBack = useConfirmedBack(hasChanges, question, navigation);

  const headerText = isEditing ? 'Journal Setup' : 'Journal Start';
  // The button appears only when both texts are filled. Return in the title moves on to the
  // description, and `keyboardShouldPersistTaps` lets the button react to the first tap while the
  // keyboard is open.
  return (
    <Screen avoidKeyboard isSending={isSaving} header={renderStackHeader({ headerText, leftAction: goBack })}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <JournalSetupTitle title="Greet your readers with a captivating title." />
        <Box
          marginHorizontal={24}
          marginBottom={24}
          borderRadius={4}
          backgroundColor="surface"
          {...CONSTANT_elevationFive}
        >
          <JournalInputField
            ref={titleInput}
            label="Title"
            text={title}
            placeholder={suggested.title}
            maxCharacters={suggested.titleLength}
            minHeight={72}
            onChangeText={(typed) => write({ title: typed })}
            onSubmit={() => descInput.current?.focus()}
          />
          <Box height={1} backgroundColor="divider" />
          <JournalInputField
            ref={descInput}
            label="Description"
            text={desc}
            placeholder={suggested.desc}
            maxCharacters={suggested.descLength}
            minHeight={144}
            onChangeText={(typed) => write({ desc: typed })}
          />
        </Box>
        {title !== '' && desc !== '' && (
          <ForwardButton
            text={isEditing ? 'Update' : 'Continue'}
            hasArrow={!isEditing}
            containerStyle={{ alignSelf: 'center', marginBottom: 24 }}
            disabled={isSaving}
            onPress={() => void save()}
          />
        )}
      </ScrollView>
    </Screen>
  );
});
