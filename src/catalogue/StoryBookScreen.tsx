import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';

import { StoryNavigator } from './StoryNavigator';
import { StoryPreview } from './StoryPreview';
import { useSelection } from './useSelection';

/** The app's components with sample data, for those who build them. */
export function StoryBookScreen({ component }: { component?: string }) {
  const { top } = useSafeAreaInsets();
  const [selection, select] = useSelection(component);
  const [isBrowsing, setIsBrowsing] = useState(false);

  return (
    <Column flex={1} paddingTop={top} backgroundColor="neutral001">
      <Pressable
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        height={48}
        paddingHorizontal={16}
        aria-expanded={isBrowsing}
        onPress={() => setIsBrowsing(!isBrowsing)}
      >
        <Text variant="semiBold" fontSize={17}>
          {selection ? `${selection.component}` : 'Choose a component'}
        </Text>
        <Icon name={isBrowsing ? 'ChevronTop' : 'ChevronDown'} width={14} />
      </Pressable>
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
    </Column>
  );
}
