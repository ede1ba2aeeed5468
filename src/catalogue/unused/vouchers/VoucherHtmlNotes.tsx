/*
 * Parses a note into a tree, cuts the tree at its lists, and draws the pieces between them as HTML
 * blocks. `splitAtLists` and `splitNode` call each other down the tree, so a list is found at any
 * depth.
 */
import type { Styled } from '#/catalogue/Styled';
import { HtmlBlocks } from '#/ui/common/html/HtmlBlocks';
import { isHtml } from '#/ui/common/html/isHtml';
import { parseHtml, type HtmlNode } from '#/ui/common/html/parseHtml';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_secondColor } from '#/ui/tokens/colors';
import { CONSTANT_infoIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_htmlStyleSheet } from '#/ui/tokens/layout';

/** Notes in HTML or plain text. A fixed row stands in for each list. */
export function VoucherHtmlNotes({ data, containerStyle }: Styled & { data: string }) {
  // Without data even the grey box and its margin are left out.
  if (!data) return null;
  // Plain text gets a div, so both kinds take the same path. Line breaks are deleted, not turned
  // into spaces: "in\r\n the" becomes "in the" through the space that was already there.
  const html = (isHtml(data) ? data : `<div>${data}</div>`).replace(/[\r\n]/g, '');

  return (
    <Box marginTop={48} backgroundColor="#C0C0C0" style={containerStyle}>
      {splitAtLists(parseHtml(html)).map((part, index) =>
        part === 'list' ? (
          <Row key={index} alignItems="center" gap={4}>
            <FontIcon name={CONSTANT_infoIcon} size={15} color={CONSTANT_secondColor} />
            <Text lineHeight={22} color={CONSTANT_black1}>
              Some Text Goes here
            </Text>
          </Row>
        ) : (
          <HtmlBlocks key={index} nodes={part} styleSheet={CONSTANT_htmlStyleSheet} textStyle={{}} />
        ),
      )}
    </Box>
  );
}

/** An element with a list inside is cut in two around it. */
function splitAtLists(nodes: readonly HtmlNode[]): (HtmlNode[] | 'list')[] {
  const parts: (HtmlNode[] | 'list')[] = [];
  for (const part of nodes.flatMap(splitNode)) {
    const last = parts.at(-1);
    // Joins neighbouring pieces so that a line stays together: "Be ", then a bold "early", then a
    // list give two parts, not three. The push changes only arrays made by `splitNode`, not the
    // parsed tree.
    if (part !== 'list' && Array.isArray(last)) last.push(...part);
    else parts.push(part);
  }
  return parts;
}

function splitNode(node: HtmlNode): (HtmlNode[] | 'list')[] {
  // Comes before the test for lists, so a list without children passes through as a node and gets
  // no fixed row.
  if (typeof node === 'string' || node.children.length === 0) return [[node]];
  if (node.tag === 'ul' || node.tag === 'ol') return ['list'];
  // Each piece gets a copy of the element around it, which keeps its tag: a div holding A, a list
  // and B becomes a div with A, the list, and a div with B.
  return splitAtLists(node.children).map((part) => (part === 'list' ? part : [{ ...node, children: part }]));
}
