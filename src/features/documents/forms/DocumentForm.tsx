import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';

interface DocumentFormFrameProps {
  buttonText: string;
  /** The button shows only while there is something to send. */
  canSend: boolean;
  isSending: boolean;
  onSend: () => Promise<void>;
  children: ReactNode;
}

/** What the forms of all documents share: content that scrolls above a white bar with the button. */
export function DocumentForm({ buttonText, canSend, isSending, onSend, children }: DocumentFormFrameProps) {
  const { bottom } = useEdgeInsets();
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: 16, padding: 16, paddingBottom: bottom + 24 }}
      >
        {children}
      </ScrollView>
      {canSend && (
        <Box padding={16} paddingBottom={bottom + 16} backgroundColor="surface">
          <GradientButton
            text={isSending ? 'Uploading...' : buttonText}
            width="100%"
            disabled={isSending}
            onPress={() => void onSend()}
          />
        </Box>
      )}
    </>
  );
}
