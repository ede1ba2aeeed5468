/*
 * Draws a choice as a large tile with a round picture above its text, and optionally the pick
 * badge on its lower edge.
 */
import { Image } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

import { OurPickPill } from './OurPickPill';
import { PdgTile } from './PdgTile';

interface PdgRoundPictureTileProps {
  /**
   * The number that `require` gives for a bundled image, not a URL.
   */
  picture: number;
  text: string;
  selected: boolean;
  recommended?: boolean;
  onPress: () => void;
}

/** A tile with a round picture. Two of them fill a row. */
export function PdgRoundPictureTile({
  picture,
  text,
  selected,
  recommended = false,
  onPress,
}: PdgRoundPictureTileProps) {
  // The badge is 20 high and placed at -10, so half of it hangs below the tile; the space between
  // rows has to leave room for that.
  return (
    <PdgTile
      selected={selected}
      alignItems="center"
      justifyContent="center"
      gap={16}
      width="43%"
      height={180}
      onPress={onPress}
    >
      <Image source={picture} style={{ width: 70, height: 70, borderRadius: 35 }} />
      <Text variant="bodyStrong" color="neutral020">
        {text}
      </Text>
      {recommended && (
        <Box position="absolute" bottom={-10} zIndex={1}>
          <OurPickPill />
        </Box>
      )}
    </PdgTile>
  );
}
