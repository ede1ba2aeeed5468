import { useEffect } from 'react';

import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

const SHOWN_FOR = 2000;

interface RequestReceivedProps {
  /** "Cancellation" or "Reschedule". */
  type: string;
  onDone: () => void;
}

export function RequestReceived({ type, onDone }: RequestReceivedProps) {
  const finish = useEffectEvent(onDone);
  useEffect(() => {
    const timer = setTimeout(() => finish(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Screen>
      <Column flex={1} alignItems="center" justifyContent="center" gap={16} padding={32}>
        <Box
          width={63}
          height={63}
          alignItems="center"
          justifyContent="center"
          borderRadius={32}
          backgroundColor="brand"
        >
          <Icon name="Check" width={32} fill="textInverse" />
        </Box>
        <Text role="alert" variant="title" textAlign="center" color="textPrimary">
          {`${type} Requested Successfully`}
        </Text>
        <Text variant="body" textAlign="center" color="textSecondary">
          Thank you for raising your trip cancellation/reschedule request. Our team will reach out to you in
          the next 48 working hours.
        </Text>
      </Column>
    </Screen>
  );
}
