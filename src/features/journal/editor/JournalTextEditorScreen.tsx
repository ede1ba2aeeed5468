import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput as NativeTextInput } from 'react-native';

import { HeaderButton } from '#/features/journal/HeaderButton';
import { showFailure } from '#/features/journal/journalAlerts';
import { useDelayedEffect } from '#/features/journal/useDelayedEffect';
import { useSubmit } from '#/foundation/api/useSubmit';
import {
  SCREEN_JOURNAL_IMAGE_PICKER,
  SCREEN_JOURNAL_PUBLISH,
  SCREEN_JOURNAL_TAB,
} from '#/foundation/constants/routeNames';
import { CONSTANT_journalAlertMessages } from '#/foundation/constants/uiTexts';
import { useAskingOnBack } from '#/foundation/navigation/askingScreens';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { showAlert } from '#/foundation/utils/showAlert';
import { useIsKeyboardVisible } from '#/platform/display/useIsKeyboardVisible';
import { isRichTextSupported } from '#/platform/webView/richText';
import { rootStore } from '#/stores/rootStore';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { confirmLeaving } from '#/ui/navigation/confirmLeaving';
import { Box } from '#/ui/primitives/Box';
import { TextInput } from '#/ui/primitives/TextInput';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_black1 } from '#/ui/tokens/colors';
import { CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import type { BodyEditorHandle } from './BodyEditor';
import { PlainTextEditor } from './PlainTextEditor';
import { RichTextEditor } from './RichTextEditor';
import { StoryThumbnails } from './StoryThumbnails';
import { useStoryTexts } from './useStoryTexts';

const BodyEditor = isRichTextSupported ? RichTextEditor : PlainTextEditor;

/** Writes the heading and the body of a story. */
export const JournalTextEditorScreen = observer(function JournalTextEditorScreen({
  navigation,
  route,
}: ScreenProps<'JournalTextEditor'>) {
  const { activePage = '', activeStory = '' } = route.params ?? {};
  const { journalStore } = rootStore;
  const texts = useStoryTexts(activePage, activeStory, navigation);
  const { storyId, title, discardDraft } = texts;
  const [wasPublished] = useState(() => journalStore.isJournalPublished);
  const titleInput = useRef<NativeTextInput>(null);
  const body = useRef<BodyEditorHandle>(null);

  const [isBodyFocused, setIsBodyFocused] = useState(false);
  const isKeyboardVisible = useIsKeyboardVisible();
  // On Android a field keeps the focus when the keyboard is put away.
  const isEditingBody = isBodyFocused && (isKeyboardVisible || isRichTextSupported);

  // A body from another phone comes in a new field.
  useEffect(() => setIsBodyFocused(false), [texts.initialRichText]);

  function noteBodyFocus(isFocused: boolean) {
    setIsBodyFocused(isFocused);
    // The page tells late that it was tapped: the heading may have taken the focus meanwhile.
    if (isFocused && !isBodyFocused && titleInput.current?.isFocused()) body.current?.focus();
  }

  useDelayedEffect(1000, () => !isBodyFocused && navigation.isFocused() && titleInput.current?.focus());

  const [save, isSaving] = useSubmit(async () => {
    body.current?.blur();
    const { header, message } = CONSTANT_journalAlertMessages.noTitleForStory;
    if (!title) return showAlert(header, message);

    const story = await texts.settle('failedToSubmitJournalStory');
    if (!story) return;
    const savedStory = storyId || (await journalStore.createNewStory(activePage));
    if (savedStory) navigation.setParams({ activeStory: savedStory });
    if (!savedStory || !(await journalStore.submitStory(savedStory, story.title, story.richText))) {
      return showFailure('failedToSubmitJournalStory');
    }
    discardDraft();
    await untilFocused(navigation);
    if (wasPublished)
      navigation.navigate(SCREEN_JOURNAL_PUBLISH, { isStoryMode: true, activeStory: savedStory, activePage });
    else navigation.navigate(SCREEN_JOURNAL_TAB);
  });

  function goBack() {
    if (!isKeyboardVisible && !isEditingBody) return confirmLeaving('textEditor', navigation, discardDraft);
    body.current?.blur();
    Keyboard.dismiss();
  }
  useBackButton(true, goBack);
  useAskingOnBack(true);

  function pickImages() {
    if (!navigation.isFocused()) return;
    Keyboard.dismiss();
    // Pushed: going back to a picker below would close the editor with all that is typed in it.
    navigation.push(SCREEN_JOURNAL_IMAGE_PICKER, { activePage, activeStory: storyId });
  }

  const doneButton = <HeaderButton text="Done" isBusy={isSaving} onPress={() => void save()} />;
  return (
    <Screen
      avoidKeyboard
      isSending={isSaving}
      header={
        <SimpleHeader
          title="Write Story"
          navigation={navigation}
          leftAction={goBack}
          RightButton={doneButton}
        />
      }
    >
      <Box display={isEditingBody ? 'none' : 'flex'}>
        <StoryThumbnails pageId={activePage} storyId={storyId} onPress={pickImages} />
        <TextInput
          ref={titleInput}
          value={title}
          placeholder="Give your post a heading..."
          returnKeyType="next"
          marginHorizontal={24}
          paddingHorizontal={0}
          paddingVertical={8}
          borderBottomWidth={1}
          borderColor="divider"
          fontFamily={CONSTANT_primarySemiBold}
          fontSize={20}
          color={CONSTANT_black1}
          placeholderTextColor="textDisabled"
          outlineWidth={0}
          onChangeText={(heading) => texts.write({ title: heading })}
          onSubmitEditing={() => setTimeout(() => body.current?.focus(), 500)}
        />
      </Box>
      <BodyEditor
        key={texts.initialRichText}
        ref={body}
        storedText={texts.initialRichText}
        isEditing={isEditingBody}
        onChange={(richText) => texts.write({ richText })}
        onEditingChange={noteBodyFocus}
      />
    </Screen>
  );
});
