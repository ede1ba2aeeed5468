/*
 * Lets the user type a phrase and hand it over for translation, or change the language. One button
 * slot at the end of the row serves both: it translates while the keyboard is up and there is
 * text, and otherwise opens the language selector. The typed text is the only state kept here; the
 * language and what happens to a phrase belong to the parent. The keyboard's own submit key and
 * the translate button share `submit`.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';

import { hideKeyboard } from '#/platform/display/keyboard';
import { useIsKeyboardVisible } from '#/platform/display/useIsKeyboardVisible';
import type { PhraseLanguage } from '#/stores/records/Phrases';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_changeIcon, CONSTANT_translateIcon } from '#/ui/tokens/glyphNames';

import { recordPhraseClick } from './recordPhraseClick';

interface CustomPhraseBarProps {
  selectedLanguage: PhraseLanguage;
  selectPhrase: (phrase: string) => void;
  openLanguageSelector: () => void;
}

/** A field for a phrase of one's own, beside the language. */
export function CustomPhraseBar({
  selectedLanguage,
  selectPhrase,
  openLanguageSelector,
}: CustomPhraseBarProps) {
  const [text, setText] = useState('');
  const isKeyboardVisible = useIsKeyboardVisible();
  // `||` shows the code when the name is missing or empty.
  const language = selectedLanguage.languageName || selectedLanguage.languageCode;

  // The text is not cleared, so it stays in the field for editing. Once the keyboard is gone, the
  // slot goes back to the language button even though there is text.
  const submit = () => {
    // An empty field selects nothing, but the keyboard still closes.
    if (text) selectPhrase(text);
    hideKeyboard();
  };

  return (
    <Row
      alignItems="center"
      height={56}
      paddingLeft={16}
      borderTopWidth={StyleSheet.hairlineWidth}
      borderColor="outline"
    >
      <TextInput
        placeholder="Or, type a custom message"
        returnKeyType={text ? 'done' : 'none'}
        flex={1}
        height={40}
        paddingHorizontal={16}
        borderRadius={20}
        fontSize={15}
        backgroundColor="divider"
        value={text}
        onChangeText={(typed) => {
          // Has to come before `setText`: it animates the next layout change, here the swap of the
          // two buttons on the first or last character.
          LayoutAnimation.easeInEaseOut();
          setText(typed);
        }}
        onSubmitEditing={submit}
      />
      {isKeyboardVisible && text ? (
        <Touchable
          {...button}
          aria-label="Translate"
          onPress={() => {
            // Recorded here and not in `submit`, so the click counts for the button but not for
            // the keyboard's submit key.
            recordPhraseClick('translate');
            submit();
          }}
        >
          <FontIcon name={CONSTANT_translateIcon} size={24} color={CONSTANT_firstColor} />
        </Touchable>
      ) : (
        <Touchable
          {...button}
          aria-label={`Language, ${language}`}
          onPress={() => {
            recordPhraseClick('changeLanguage');
            openLanguageSelector();
          }}
        >
          <Text variant="bodyStrong" color="brand">
            {language}
          </Text>
          <FontIcon name={CONSTANT_changeIcon} size={17} color={CONSTANT_firstColor} />
        </Touchable>
      )}
    </Row>
  );
}

/**
 * Shared by both buttons so that the slot keeps its height and padding when they swap. `as const`
 * keeps values such as 'row' as literal types, which the style props expect, instead of widening
 * them to string.
 */
const button = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 6,
  height: '100%',
  paddingHorizontal: 16,
} as const;
