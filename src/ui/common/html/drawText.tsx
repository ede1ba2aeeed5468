/*
 * Turns a run of strings and inline elements into the children of one text, calling itself for
 * nested tags. `drawText` returns strings unchanged, so `squeezeBlanks` has to go over the nodes
 * first, as `HtmlBlocks` sees to.
 */
import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { openUrl } from '#/foundation/links/openUrl';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Text } from '#/ui/primitives/Text';

import type { HtmlStyleSheet } from './HtmlBlocks';
import type { HtmlNode } from './parseHtml';

const LOOKS: Record<string, TextStyle> = {
  b: { fontWeight: '600' },
  strong: { fontWeight: '600' },
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  ins: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  strike: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
};

/** Text with its bold words, links and the like. */
export function drawText(nodes: readonly HtmlNode[], styleSheet: HtmlStyleSheet): ReactNode[] {
  return nodes.map((node, index) => {
    if (typeof node === 'string') return node;
    const { tag, attributes, children } = node;
    if (tag === 'br') return '\n';

    // The sheet comes second and so wins. Nested texts inherit from the text around them, so the
    // tag's own style is enough.
    const style = [LOOKS[tag], styleSheet[tag]];
    const content = drawText(children, styleSheet);
    const { href } = attributes;
    if (tag === 'a' && href) {
      return (
        <TextLink key={index} style={style} onPress={() => openUrl(href)}>
          {content}
        </TextLink>
      );
    }
    return (
      <Text key={index} style={style}>
        {content}
      </Text>
    );
  });
}

/** As browsers do: white space of any kind is one blank, and none at the start of a line. */
export function squeezeBlanks(nodes: readonly HtmlNode[]): HtmlNode[] {
  // Shared by the whole run, across elements: after 'a ' the blank that starts `<b> b</b>` is
  // dropped, which gives 'a b'.
  let isAfterBlank = true;
  const squeeze = (node: HtmlNode): HtmlNode => {
    if (typeof node === 'object') {
      if (node.tag === 'br') isAfterBlank = true;
      return { ...node, children: node.children.map(squeeze) };
    }
    // Spelled out because `\s` would also match the non-breaking space, which has to stay.
    const squeezed = node.replace(/[ \t\r\n\f]+/g, ' ');
    const text = isAfterBlank ? squeezed.replace(/^ /, '') : squeezed;
    // A string that was emptied leaves the flag alone; otherwise the next one could begin with a
    // second blank.
    if (text) isAfterBlank = text.endsWith(' ');
    return text;
  };
  return nodes.map(squeeze);
}
