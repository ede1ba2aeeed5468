/*
 * Renders HTML with one of two style sheets, body or heading, which differ in font, size and
 * colour. Both are built once when the module loads, so renders share the same objects.
 */
import { HtmlView } from '#/ui/common/html/HtmlView';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

const link = { color: CONSTANT_firstColor, textDecorationLine: 'underline' } as const;
/**
 * Gives div, p and li the same text style, so the look doesn't depend on which of them wraps the
 * text. Links have a colour and underline of their own in both sheets.
 */
const sheetOf = (text: object) => ({ div: text, p: text, li: text, a: link });

const body = sheetOf({
  fontFamily: CONSTANT_primaryRegular,
  fontSize: 15,
  lineHeight: 22,
  color: CONSTANT_black2,
});
const heading = sheetOf({
  fontFamily: CONSTANT_primarySemiBold,
  fontSize: 17,
  lineHeight: 22,
  color: CONSTANT_black1,
});

/** The back end's HTML in the type of the visa screens. */
export function VisaHtml({ html, isHeading = false }: { html?: string; isHeading?: boolean }) {
  return <HtmlView html={html} styleSheet={isHeading ? heading : body} />;
}
