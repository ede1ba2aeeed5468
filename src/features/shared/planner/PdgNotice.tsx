/*
 * Lays out a centred notice from its props alone: the icon, an optional title, a paragraph for
 * each line, and the children last.
 */
import type { ReactNode } from 'react';

import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

/** An information icon above centred lines. */
export function PdgNotice({
  title,
  lines,
  children,
}: {
  /**
   * An empty title is left out like a missing one, so no blank heading takes up space.
   */
  title?: string;
  /**
   * The texts serve as React keys too, so no two lines of a notice may be the same.
   */
  lines: readonly string[];
  children?: ReactNode;
}) {
  return (
    <Column alignItems="center" gap={8} padding={20}>
      <Box
        alignItems="center"
        justifyContent="center"
        width={56}
        height={56}
        marginBottom={8}
        borderRadius={28}
        backgroundColor="grey013"
      >
        <Icon name="Fyi" width={24} fill="neutral019" />
      </Box>
      {title ? (
        <Text role="heading" variant="heading" textAlign="center" color="neutral020">
          {title}
        </Text>
      ) : null}
      {lines.map((line) => (
        <Text key={line} textAlign="center" color="neutral019">
          {line}
        </Text>
      ))}
      {children}
    </Column>
  );
}
