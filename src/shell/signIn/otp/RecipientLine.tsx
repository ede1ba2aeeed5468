import { TextLink } from '#/ui/common/buttons/TextLink';
import { FontIcon } from '#/ui/fonts/FontIcon';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_editIcon } from '#/ui/tokens/glyphNames';

interface RecipientLineProps {
  text: string;
  /** The number or address that got the password. */
  recipient: string;
  color?: Color;
  /** Changes the recipient. */
  onPress: () => void;
}

export function RecipientLine({ text, recipient, color, onPress }: RecipientLineProps) {
  return (
    <Text fontSize={15} lineHeight={22} marginTop={8} color={color ?? 'neutral006'}>
      {`${text} `}
      <TextLink
        aria-label={`Change ${recipient}`}
        variant="semiBold"
        color={color ?? 'neutral007'}
        textDecorationLine="none"
        onPress={onPress}
      >
        {`${recipient} `}
        <FontIcon name={CONSTANT_editIcon} size={13} />
      </TextLink>
    </Text>
  );
}
