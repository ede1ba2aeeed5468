import { Text } from '#/ui/primitives/Text';

export function JournalSetupTitle({ title }: { title: string }) {
  return (
    <Text
      role="heading"
      variant="title"
      marginHorizontal={48}
      marginVertical={24}
      textAlign="center"
      color="textPrimary"
    >
      {title}
    </Text>
  );
}
