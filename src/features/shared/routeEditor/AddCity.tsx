import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { RouteRail } from './RouteRail';

interface AddCityProps {
  text?: string;
  linkText?: string;
  /** The place where the city would be added, for screen readers, such as "after Paris". */
  place: string;
  disableAddCity?: boolean;
  onAddCity: () => void;
  /** Called by the link, and by the text above it. */
  addTransfer?: () => void;
}

/** The row between two cities, with the transfer and a button that adds a city. */
export function AddCity({
  text,
  linkText,
  place,
  disableAddCity = false,
  onAddCity,
  addTransfer,
}: AddCityProps) {
  const way = text ? (
    <Text variant="semiBold" color="textPrimary">
      {text}
    </Text>
  ) : null;

  return (
    <Row alignItems="center" gap={12} minHeight={68} paddingHorizontal={16}>
      <RouteRail dashes={5}>
        <Box
          width={12}
          height={12}
          borderWidth={2}
          borderRadius={6}
          borderColor="textDisabled"
          backgroundColor="surface"
        />
      </RouteRail>
      <Box flex={1}>
        {linkText ? (
          <Touchable gap={2} paddingVertical={12} onPress={addTransfer}>
            {way}
            <Text
              variant="captionStrong"
              textTransform="uppercase"
              textDecorationLine="underline"
              color="primary003"
            >
              {text ? linkText : `+ ${linkText}`}
            </Text>
          </Touchable>
        ) : (
          way
        )}
      </Box>
      <Button
        variant="outline"
        aria-label={`Add City ${place}`}
        text="Add City"
        textProps={{ fontSize: 12, lineHeight: 16 }}
        icon="Plus"
        iconProps={{ width: 10 }}
        minWidth={82}
        height={29}
        paddingHorizontal={8}
        paddingVertical={0}
        borderWidth={1}
        opacity={disableAddCity ? 0.4 : 1}
        disabled={disableAddCity}
        onPress={onAddCity}
      />
    </Row>
  );
}
