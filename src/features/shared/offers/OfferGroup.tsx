import type { ReactNode } from 'react';

import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

export function OfferGroup({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Column gap={12}>
      <Text
        role="heading"
        variant="smallStrong"
        textTransform="uppercase"
        letterSpacing={0.6}
        color="textMuted"
      >
        {title}
      </Text>
      {children}
    </Column>
  );
}
