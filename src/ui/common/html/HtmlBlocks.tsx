/*
 * Draws parsed HTML as native views, with `HtmlBlocks` calling itself for the children of each
 * block. Neighbouring strings and inline elements are first gathered into runs, and `drawText`
 * makes one text of each run. A box doesn't pass text styles on to the texts in it, so every level
 * merges its own into `textStyle` and hands that down.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import { openUrl } from '#/foundation/links/openUrl';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade4 } from '#/ui/tokens/colors';

import { drawText, squeezeBlanks } from './drawText';
import { HtmlPicture } from './HtmlPicture';
import type { HtmlElement, HtmlNode } from './parseHtml';

/** Styles by tag, of both the box and the text in it. */
export type HtmlStyleSheet = Readonly<Record<string, TextStyle>>;

interface HtmlBlocksProps {
  nodes: readonly HtmlNode[];
  styleSheet: HtmlStyleSheet;
  /** The text style inherited from the blocks around. */
  textStyle: TextStyle;
  isNumbered?: boolean;
}

const heading = (fontSize: number): TextStyle => ({
  fontSize,
  lineHeight: fontSize + 6,
  fontWeight: '600',
  marginVertical: 8,
});

const LOOKS: Record<string, TextStyle> = {
  h1: heading(24),
  h2: heading(20),
  h3: heading(18),
  h4: heading(17),
  h5: heading(15),
  h6: heading(13),
  p: { marginVertical: 4 },
  blockquote: { paddingLeft: 16 },
  center: { textAlign: 'center' },
  hr: { height: 1, marginVertical: 12, backgroundColor: CONSTANT_shade4 },
  tr: { flexDirection: 'row', gap: 12 },
  th: { flex: 1, fontWeight: '600' },
  td: { flex: 1 },
};

/** Blocks below each other. Text between them is drawn like a block. */
export function HtmlBlocks({ nodes, styleSheet, textStyle, isNumbered = false }: HtmlBlocksProps) {
  // Counts only the `li` among these nodes, so other blocks between them use up no number. A
  // nested list is drawn by its own `HtmlBlocks` and starts at 1 again.
  let itemNumber = 0;
  return gatherText(nodes).map((block, index) => {
    if (Array.isArray(block)) {
      return (
        <Text key={index} style={textStyle}>
          {drawText(block, styleSheet)}
        </Text>
      );
    }

    const { tag, attributes, children } = block;
    if (tag === 'img') return <HtmlPicture key={index} attributes={attributes} />;

    // The sheet's style overrides the built-in one of the same tag. A `th` then splits into `flex`
    // for the box and `fontWeight` for the text.
    const { boxStyle, textStyle: ownTextStyle } = splitStyle({ ...LOOKS[tag], ...styleSheet[tag] });
    const innerTextStyle = { ...textStyle, ...ownTextStyle };
    const content = (
      <HtmlBlocks
        nodes={children}
        styleSheet={styleSheet}
        textStyle={innerTextStyle}
        isNumbered={tag === 'ol'}
      />
    );
    const { href } = attributes;
    // Only a link that holds a block, such as a picture, gets here; other links are part of a text
    // run. Without an `href` it is drawn as a plain box.
    if (tag === 'a' && href) {
      return (
        <Touchable key={index} role="link" style={boxStyle} onPress={() => openUrl(href)}>
          {content}
        </Touchable>
      );
    }
    if (tag !== 'li') {
      return (
        <Box key={index} style={boxStyle}>
          {content}
        </Box>
      );
    }
    itemNumber += 1;
    return (
      <Row key={index} gap={8} style={boxStyle}>
        <Text style={innerTextStyle}>{isNumbered ? `${itemNumber}.` : '•'}</Text>
        <Column flex={1}>{content}</Column>
      </Row>
    );
  });
}

/** Puts neighbours that belong to one text into one list, and leaves out what is only white space. */
function gatherText(nodes: readonly HtmlNode[]): (HtmlElement | HtmlNode[])[] {
  // For example 'One', `<b>`, `<p>`, '\n' become [['One', b], p, ['\n']], and the last list is
  // dropped below.
  const blocks: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const last = blocks.at(-1);
    if (typeof node === 'object' && node.isBlock) blocks.push(node);
    else if (Array.isArray(last)) last.push(node);
    else blocks.push([node]);
  }
  // Squeezing has to come before the filter: only then is a line break between two paragraphs
  // empty, and it would otherwise be drawn as a text of its own.
  return blocks
    .map((block) => (Array.isArray(block) ? squeezeBlanks(block) : block))
    .filter((block) => !Array.isArray(block) || block.some((node) => node !== ''));
}

/**
 * Goes by how the name begins: `lineHeight` and `textAlign` are for the text, `marginVertical` and
 * `backgroundColor` for the box.
 */
const isForText = (name: string) => /^(color|font|letter|line|text)/.test(name);

export function splitStyle(style: TextStyle = {}): { boxStyle: ViewStyle; textStyle: TextStyle } {
  const entries = Object.entries(style);
  return {
    boxStyle: Object.fromEntries(entries.filter(([name]) => !isForText(name))),
    textStyle: Object.fromEntries(entries.filter(([name]) => isForText(name))),
  };
}
