/*
 * Lays out an optional heading, a guidance text and the caller's buttons on a dark panel. The
 * buttons are centred in whatever height the texts leave.
 */
import type { ReactNode } from 'react';

import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

interface CapturePanelProps {
  /**
   * Missing or empty, it leaves no heading behind.
   */
  title?: string;
  guidance: string;
  children: ReactNode;
}

/** Says what to do below the picture of a document, and holds the buttons for it. */
export function CapturePanel({ title, guidance, children }: CapturePanelProps) {
  const { bottom } = useEdgeInsets();
  // The inset goes into both the minimum height and the bottom padding, so the room inside stays
  // the same: 300 - 48 = 252 without one, and 334 - 82 = 252 with an inset of 34.
  return (
    <Box
      minHeight={300 + bottom}
      gap={8}
      padding={24}
      paddingBottom={24 + bottom}
      backgroundColor="neutral025"
    >
      {title ? (
        <Text role="heading" variant="title" textAlign="center" color="textInverse">
          {title}
        </Text>
      ) : null}
      <Text textAlign="center" color="neutral003">
        {guidance}
      </Text>
      <Box flexGrow={1} justifyContent="center">
        {children}
      </Box>
    </Box>
  );
}
