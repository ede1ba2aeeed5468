/*
 * Puts a question above a sideways row of tiles, of which several can be selected. The selection
 * belongs to the caller: a press only reports the text of a quality, and a tile changes once new
 * `selectedQualities` come in.
 */
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import { AgentQualityTile, type AgentQuality } from './AgentQualityTile';

interface AgentQualitySectionProps {
  agentOptionData?: readonly AgentQuality[];
  /**
   * Holds the `qualityText` of each selected item. The text is the list key too, so two items must
   * not share one.
   */
  selectedQualities?: readonly string[];
  selectQuality?: (qualityText: string) => void;
  unselectQuality?: (qualityText: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function AgentQualitySection({
  agentOptionData = [],
  selectedQualities = [],
  selectQuality = () => {},
  unselectQuality = () => {},
  containerStyle,
}: AgentQualitySectionProps) {
  return (
    <Column
      gap={16}
      width="100%"
      paddingVertical={16}
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor="divider"
      style={containerStyle}
    >
      <Text role="heading" variant="smallStrong" textAlign="center" color="textPrimary">
        What did you like the most?
      </Text>
      <FlatList
        horizontal
        data={agentOptionData}
        keyExtractor={({ qualityText }) => qualityText}
        showsHorizontalScrollIndicator={false}
        renderItem={({ item }) => {
          // Decides which callback the tile gets: with `['Polite']` selected, pressing Polite
          // calls `unselectQuality('Polite')`, while another tile calls `selectQuality`. A new
          // selection brings a new `renderItem`, which makes the list redraw its rows.
          const isSelected = selectedQualities.includes(item.qualityText);
          return (
            <AgentQualityTile
              agentQuality={item}
              isSelected={isSelected}
              onPress={isSelected ? unselectQuality : selectQuality}
            />
          );
        }}
      />
    </Column>
  );
}
