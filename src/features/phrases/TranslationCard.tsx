/*
 * Reads the selected phrase and its translation straight from the phrases store, while the speech
 * state and its switch come from the parent. The middle box shows moving dots during a
 * translation, then the text, and nothing once a translation has failed. The buttons need a
 * selected phrase and no error. Pinning goes to the store, and the pin button follows the store's
 * list of pinned phrases.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { AnimatedDotsText } from '#/ui/common/loaders/AnimatedDotsText';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1, CONSTANT_shade2, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_pinIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_speakerAnimatedIcon, CONSTANT_speakerInactiveIcon } from '#/ui/tokens/images';

import { recordPhraseClick } from './recordPhraseClick';

interface TranslationCardProps {
  /**
   * While this is true the speaker button stays enabled, whatever the translation does, so that
   * the voice can be stopped. Otherwise it needs a finished translation that isn't empty.
   */
  isSpeaking: boolean;
  onSpeak: () => void;
}

/** The selected phrase, its translation, and the buttons that speak and pin it. */
export const TranslationCard = observer(function TranslationCard({
  isSpeaking,
  onSpeak,
}: TranslationCardProps) {
  const { phrasesStore: store } = rootStore;
  const { selectedPhrase, translatedPhrase, isTranslating, translatingError } = store;
  // A phrase is recognised by its exact text, so the pin also shows as set when the phrase was
  // selected from another page or typed in the same words.
  const isPinned = store.pinnedPhrases.includes(selectedPhrase);
  // Longer translations get smaller letters to fit the four lines allowed: 20 characters still
  // show at 30, and 21 at 24. The line height is 36 for both.
  const fontSize = translatedPhrase.length > 20 ? 24 : 30;

  // The event and the store call both go by `isPinned` from the last render, so they agree even if
  // the store changes its list during the call.
  const togglePin = () => {
    recordPhraseClick(isPinned ? 'unPin' : 'pin');
    // The promise isn't awaited. The button changes when the observed list does, not when the tap
    // is handled.
    void (isPinned ? store.unPinPhrase(selectedPhrase) : store.pinPhrase(selectedPhrase));
  };

  return (
    <Column
      alignItems="center"
      gap={8}
      minHeight={184}
      marginTop={54}
      paddingHorizontal={24}
      paddingBottom={16}
    >
      <Text variant="body" minHeight={24} numberOfLines={2} textAlign="center" color="textMuted">
        {selectedPhrase}
      </Text>
      <Box aria-live="polite" flexGrow={1} justifyContent="center">
        {isTranslating && (
          <AnimatedDotsText
            text={'Translating\n'}
            numOfDots={3}
            {...large}
            height={72}
            fontSize={30}
            color="brand"
          />
        )}
        {!isTranslating && !translatingError && (
          <Text {...large} numberOfLines={4} fontSize={fontSize} color={CONSTANT_black1}>
            {translatedPhrase}
          </Text>
        )}
      </Box>
      <Row gap={16} height={42}>
        {selectedPhrase !== '' && !translatingError && (
          <>
            <Touchable
              {...round}
              aria-label={isSpeaking ? 'Stop speaking' : 'Speak'}
              disabled={!isSpeaking && (isTranslating || !translatedPhrase)}
              onPress={() => {
                recordPhraseClick('playAudio');
                onSpeak();
              }}
            >
              <Picture
                source={isSpeaking ? CONSTANT_speakerAnimatedIcon : CONSTANT_speakerInactiveIcon}
                contentFit="contain"
                accessibilityLabel=""
                style={{ width: 24, height: 24 }}
              />
            </Touchable>
            <Touchable
              {...round}
              {...(isPinned && filled)}
              aria-label={isPinned ? 'Unpin' : 'Pin'}
              onPress={togglePin}
            >
              <FontIcon
                name={CONSTANT_pinIcon}
                size={20}
                color={isPinned ? CONSTANT_white : CONSTANT_shade1}
              />
            </Touchable>
          </>
        )}
      </Row>
    </Column>
  );
});

/**
 * Shared by the dots and the translation so that the text keeps its place when one replaces the
 * other. The dots' height of 72 is two of these lines of 36, as their text ends in a line break.
 */
const large = { variant: 'semiBold', lineHeight: 36, textAlign: 'center' } as const;

/**
 * A radius of 21 is half of 42, which makes the button a circle. The row of buttons has the same
 * fixed height of 42, also when it is empty, so the card doesn't jump when they appear.
 */
const round = {
  alignItems: 'center',
  justifyContent: 'center',
  width: 42,
  height: 42,
  borderRadius: 21,
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: CONSTANT_shade2,
} as const;

/**
 * Must be spread after `round`, whose `borderColor` it replaces. For an unpinned phrase the spread
 * value is `false`, which adds no props.
 */
const filled = { borderColor: 'surface', backgroundColor: CONSTANT_shade1 } as const;
