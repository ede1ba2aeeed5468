import type { ReactNode } from 'react';

import { SmartImage, type SmartImageProps } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

interface JournalPromptProps {
  picture: SmartImageProps['source'];
  title?: string;
  message?: string;
  /** The button that takes the next step. */
  children: ReactNode;
}

/** Asks the traveller to take the next step while there is nothing to read yet. */
export function JournalPrompt({ picture, title, message, children }: JournalPromptProps) {
  return (
    <Box>
      <SmartImage source={picture} style={{ width: '100%', aspectRatio: 1 }} />
      <Box alignItems="center" gap={8} padding={24}>
        <Text role="heading" variant="title" textAlign="center" color="textPrimary">
          {title}
        </Text>
        <Text variant="body" marginBottom={16} textAlign="center" color="textSecondary">
          {message}
        </Text>
        {children}
      </Box>
    </Box>
  );
}
