/*
 * Draws one question and its answer in a `FaqCard`, passing the answer as a ready HTML view so
 * that the card doesn't apply its own text style.
 */
import { HtmlView } from '#/ui/common/html/HtmlView';
import { isHtml } from '#/ui/common/html/isHtml';
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_fontCustom, CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import { FaqCard } from './FaqCard';

export interface Faq {
  question: string;
  /** Plain or HTML. */
  answer: string;
}

/**
 * Shared by `div` and `p`, so an answer looks the same whichever of them wraps its text.
 */
const paragraph = {
  ...CONSTANT_fontCustom(CONSTANT_primaryRegular, 15, 22),
  color: '#777777',
  marginVertical: 12,
};
const answerStyles = {
  div: paragraph,
  p: paragraph,
  ul: { marginVertical: 12 },
  ol: { marginVertical: 12 },
  li: { ...CONSTANT_fontCustom(CONSTANT_primaryRegular, 15, 24), color: '#777777' },
  a: { color: CONSTANT_firstColor, fontFamily: CONSTANT_primarySemiBold },
};

/** One of a list of questions, with the line below it. */
export function FaqItem({
  faq: { question, answer = '' },
  ...props
}: { faq: Faq } & Omit<BoxProps, 'children'>) {
  // Plain text is wrapped in a paragraph because the styles hang on tags: "Yes" becomes
  // "<p>Yes</p>" and gets the paragraph's font, colour and margins.
  const html = isHtml(answer) ? answer : `<p>${answer}</p>`;
  return (
    <Box {...props}>
      <FaqCard question={question} answer={<HtmlView html={html} styleSheet={answerStyles} />} />
      <Box height={1} marginTop={6} marginBottom={18} backgroundColor="neutral012" />
    </Box>
  );
}
