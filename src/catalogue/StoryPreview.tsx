import type { ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { logError } from '#/foundation/logging/logError';
import { ErrorBoundary } from '#/ui/common/errors/ErrorBoundary';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade3, CONSTANT_white1 } from '#/ui/tokens/colors';

import { sampleGroups } from './sampleGroups';
import type { Selection } from './stories';

/** One sample in all the space there is, or all samples of a component below each other. */
export function StoryPreview({ group, component, title }: Selection) {
  const samples = sampleGroups[group]?.[component] ?? {};
  const Sample = samples[title ?? ''];
  if (Sample) return <StoryFrame Sample={Sample} isAlone />;

  return (
    <ScrollView>
      {Object.entries(samples).map(([name, Sample]) => (
        <Box key={name} marginBottom={24}>
          <Text fontSize={13} color="textMuted" marginHorizontal={16} marginBottom={6}>
            {name}
          </Text>
          <StoryFrame Sample={Sample} />
        </Box>
      ))}
    </ScrollView>
  );
}

function StoryFrame({ Sample, isAlone = false }: { Sample: ComponentType; isAlone?: boolean }) {
  return (
    <Box
      flex={isAlone ? 1 : undefined}
      borderWidth={StyleSheet.hairlineWidth}
      borderColor={CONSTANT_shade3}
      backgroundColor={CONSTANT_white1}
    >
      <ErrorBoundary
        fallback={
          <Text padding={16} color="danger">
            This sample failed to render.
          </Text>
        }
        onError={(error, errorInfo) => logError(error, { errorInfo })}
      >
        <Sample />
      </ErrorBoundary>
    </Box>
  );
}
