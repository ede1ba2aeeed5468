import { useState } from 'react';
import { SectionList } from 'react-native';

import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';

import { sampleGroups } from './sampleGroups';
import { filterStories, type Selection } from './stories';

export function StoryNavigator({ onSelect }: { onSelect: (selection: Selection) => void }) {
  const [filter, setFilter] = useState('');
  const groups = filterStories(sampleGroups, filter);

  return (
    <>
      <TextInput
        placeholder="Filter"
        value={filter}
        onChangeText={setFilter}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        height={44}
        marginHorizontal={16}
        paddingHorizontal={12}
        borderRadius={8}
        fontSize={16}
        backgroundColor="neutral009"
      />
      <SectionList
        sections={groups.map(({ title, stories }) => ({ title, data: stories }))}
        keyExtractor={(story) => JSON.stringify(story)}
        keyboardShouldPersistTaps="handled"
        stickySectionHeadersEnabled={false}
        initialNumToRender={40}
        renderSectionHeader={({ section }) => (
          <Text
            role="heading"
            fontSize={13}
            color="textMuted"
            marginTop={24}
            marginBottom={4}
            marginLeft={16}
          >
            {section.title}
          </Text>
        )}
        renderItem={({ item, index, section }) => (
          <>
            {item.component !== section.data[index - 1]?.component && (
              <StoryLink
                text={item.component}
                isComponent
                onPress={() => onSelect({ ...item, title: undefined })}
              />
            )}
            <StoryLink text={item.title} onPress={() => onSelect(item)} />
          </>
        )}
      />
    </>
  );
}

function StoryLink(props: { text: string; isComponent?: boolean; onPress: () => void }) {
  return (
    <Pressable
      justifyContent="center"
      minHeight={44}
      paddingLeft={props.isComponent ? 16 : 32}
      paddingRight={16}
      onPress={props.onPress}
    >
      <Text variant={props.isComponent ? 'semiBold' : undefined} fontSize={15}>
        {props.text}
      </Text>
    </Pressable>
  );
}
