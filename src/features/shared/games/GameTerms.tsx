/*
 * Draws a game's banner and, below it, the terms from its config, turned from HTML into native
 * text by HtmlView. Either part is left out when its field is empty, though the padded box stays.
 */
import type { GameConfig } from '#/stores/records/Game';
import { HtmlView } from '#/ui/common/html/HtmlView';
import { Image } from '#/ui/kit/Image';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_darkOverlayAlpha, theme } from '#/ui/tokens/colors';
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

interface GameTermsProps {
  config: GameConfig;
  color?: 'textPrimary' | 'textInverse';
  paddingBottom?: number;
}

/** A game's banner over its terms. */
export function GameTerms({
  config: { imageUrl, termsAndCondition },
  color = 'textPrimary',
  paddingBottom,
}: GameTermsProps) {
  // Shared by paragraphs, divs and list items, so the `color` passed in reaches each of them.
  const plain = {
    fontFamily: CONSTANT_primaryRegular,
    fontSize: 15,
    lineHeight: 22,
    color: theme.colors[color],
  };
  // List items take `plain` with a taller line, 24 instead of 22, while links keep the brand
  // colour whatever `color` is.
  const styleSheet = {
    p: plain,
    div: plain,
    li: { ...plain, lineHeight: 24 },
    a: { fontFamily: CONSTANT_primarySemiBold, color: theme.colors.brand },
  };

  return (
    <>
      {imageUrl ? (
        <Image source={{ image: imageUrl }} height={240} backgroundColor={CONSTANT_darkOverlayAlpha(0.08)} />
      ) : null}
      <Box padding={20} paddingBottom={paddingBottom}>
        {termsAndCondition ? <HtmlView html={termsAndCondition} styleSheet={styleSheet} /> : null}
      </Box>
    </>
  );
}
