import { useNavigation } from '@react-navigation/native';

import { SCREEN_YOUR_BOOKINGS } from '#/foundation/constants/routeNames';
import { TextLink } from '#/ui/common/buttons/TextLink';
import type { BoxProps } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

interface PaidNoticeProps extends BoxProps {
  /** What is paid and what is left, where that is known. */
  detail?: string;
}

/** Shown in place of the payment options when the traveller comes back to them after paying. */
export function PaidNotice({ detail, ...props }: PaidNoticeProps) {
  const navigation = useNavigation();
  return (
    <Column
      alignItems="center"
      gap={6}
      padding={16}
      borderWidth={1}
      borderColor="brand"
      borderRadius={12}
      backgroundColor="surface"
      {...props}
    >
      <Text role="status" variant="subheading" color="textPrimary">
        We got your payment!
      </Text>
      {detail ? (
        <Text textAlign="center" color="textSecondary">
          {detail}
        </Text>
      ) : null}
      <TextLink
        variant="semiBold"
        color="primary003"
        onPress={() => navigation.navigate(SCREEN_YOUR_BOOKINGS)}
      >
        View my bookings
      </TextLink>
    </Column>
  );
}
