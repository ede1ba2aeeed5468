/*
 * Shows one ticket file as a row with two separate press areas, one that opens the file and one
 * that deletes it. The row keeps no state and leaves both actions to its parent.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { Delete, Document } from '#/ui/tokens/vectorIcons';

interface TicketFileRowProps {
  fileName: string;
  onOpen: () => void;
  /** Without it the file can't be deleted. */
  onDelete?: () => void;
}

/**
 * Without onDelete the icon stays in place, faded and disabled, so locked and editable rows line
 * up. The two areas are siblings, so pressing the icon doesn't open the file.
 */
export function TicketFileRow({ fileName, onOpen, onDelete }: TicketFileRowProps) {
  return (
    <Row alignItems="center" gap={16} paddingHorizontal={16} borderRadius={8} backgroundColor="surface">
      <Touchable flex={1} flexDirection="row" alignItems="center" gap={12} minHeight={52} onPress={onOpen}>
        <Document width={20} height={20} fill={theme.colors.primary003} />
        <Text variant="body" flex={1} numberOfLines={1} color="textPrimary">
          {fileName}
        </Text>
      </Touchable>
      <Touchable
        aria-label={`Delete ${fileName}`}
        opacity={onDelete ? 1 : 0.3}
        disabled={!onDelete}
        onPress={onDelete}
      >
        <Delete width={20} height={20} fill={theme.colors.danger} />
      </Touchable>
    </Row>
  );
}
