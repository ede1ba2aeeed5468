import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

// The parts that the rows of pending files and of stored files share.

export function FileRow(props: BoxProps) {
  return (
    <Row alignItems="center" gap={12} minHeight={68} borderBottomWidth={1} borderColor="divider" {...props} />
  );
}

export function FileBadge({ type }: { type: string }) {
  return (
    <Box
      justifyContent="center"
      width={48}
      height={44}
      paddingHorizontal={2}
      borderRadius={6}
      backgroundColor="divider"
    >
      <Text variant="captionStrong" textAlign="center" numberOfLines={1} color="textSecondary">
        {type.toUpperCase()}
      </Text>
    </Box>
  );
}

/** An indeterminate progress bar, as wide as its parent. */
export function FileProgress(props: BoxProps) {
  return (
    <Box
      role="progressbar"
      alignItems="center"
      marginVertical={6}
      overflow="hidden"
      backgroundColor="brandTint"
      {...props}
    >
      <LoadingLine isVisible height={4} />
    </Box>
  );
}
