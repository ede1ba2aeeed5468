import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { SCREEN_CHECKLIST } from '#/foundation/constants/routeNames';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Header } from '#/ui/common/headers/Header';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Box } from '#/ui/primitives/Box';
import { Screen } from '#/ui/screen/Screen';

interface DocumentFormFrameProps {
  title: string;
  buttonText: string;
  /** Whether files are chosen that going back would drop. */
  hasFiles: boolean;
  /** The button shows only while there is something to send. */
  canSend?: boolean;
  isSending: boolean;
  onSend: () => Promise<void>;
  children: ReactNode;
}

/** What the forms of all documents share: content that scrolls above a white bar with the button. */
export function DocumentForm({
  title,
  buttonText,
  hasFiles,
  canSend = hasFiles,
  isSending,
  onSend,
  children,
}: DocumentFormFrameProps) {
  const navigation = useNavigation();
  const { bottom } = useEdgeInsets();
  // An upload goes on after the form has closed.
  const goBack = useConfirmedBack(hasFiles && !isSending, 'imagePicker', navigation, () =>
    navigation.navigate(SCREEN_CHECKLIST),
  );

  return (
    <Screen header={<Header title={title} leftAction={goBack} />} backgroundColor="green002" edges={['top']}>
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
    </Screen>
  );
}
