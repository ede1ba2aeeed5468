import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { InfoCardOverlay } from '#/shell/overlays/InfoCardOverlay';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { PhoneWidths } from './PhoneWidths';
import { StoryNavigator } from './StoryNavigator';
import { StoryPreview } from './StoryPreview';
import { useSelection } from './useSelection';

/** The app's components with sample data, for those who build them. */
export function StoryBookScreen({ component, navigation }: Partial<ScreenProps> & { component?: string }) {
  const { top } = useSafeAreaInsets();
  const [selection, select] = useSelection(component);
  const [isBrowsing, setIsBrowsing] = useState(false);

  return (
    <Column flex={1} paddingTop={top} backgroundColor="surface">
      <Row alignItems="center" height={48} paddingLeft={16} paddingRight={3}>
        <Pressable
          flexDirection="row"
          flex={1}
          alignItems="center"
          gap={8}
          aria-expanded={isBrowsing}
          onPress={() => setIsBrowsing(!isBrowsing)}
        >
          <Text variant="semiBold" fontSize={17}>
            {selection?.component}
          </Text>
          <Icon name={isBrowsing ? 'ChevronTop' : 'ChevronDown'} width={14} />
        </Pressable>
        {selection && <PhoneWidths component={selection.component} />}
      </Row>
      {isBrowsing ? (
        <StoryNavigator
          onSelect={(story) => {
            select(story);
            setIsBrowsing(false);
          }}
        />
      ) : (
        selection && <StoryPreview key={JSON.stringify(selection)} {...selection} />
      )}
      {/* Opened by its own address, the catalogue has none of the app's overlays above it. */}
      {!navigation && <InfoCardOverlay />}
    </Column>
  );
}
