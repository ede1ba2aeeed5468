import { useState, type ReactNode } from 'react';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

interface ReadMoreCardProps<Data> {
  title?: string;
  /** A list, or a text. */
  data: Data;
  defaultVisibleItemCount?: number;
  /** Otherwise the content stays expanded once it was. */
  showViewLess?: boolean;
  /** Instead of "View all" and "View less" with their chevrons. */
  labels?: { more: string; less: string };
  /** Renders the part of `data` that is to be seen. */
  children: (shown: Data, isCollapsed: boolean) => ReactNode;
}

/** The start of a long list or text, with a toggle for the rest. */
export function ReadMoreCard<Data extends string | readonly unknown[]>({
  title,
  data,
  defaultVisibleItemCount = 4,
  showViewLess = false,
  labels,
  children,
}: ReadMoreCardProps<Data>) {
  const [isExpanded, setIsExpanded] = useState(false);
  const isLong = data.length > defaultVisibleItemCount;
  const isCollapsed = isLong && !isExpanded;
  const { more = 'View all', less = 'View less' } = labels ?? {};

  return (
    <Column gap={12}>
      {title ? (
        <Text variant="heading" color="textPrimary">
          {title}
        </Text>
      ) : null}
      {data.length > 0 &&
        children(isCollapsed ? (data.slice(0, defaultVisibleItemCount) as Data) : data, isCollapsed)}
      {isLong && (isCollapsed || showViewLess) && (
        <Touchable
          aria-expanded={!isCollapsed}
          flexDirection="row"
          alignItems="center"
          alignSelf="flex-start"
          gap={6}
          onPress={() => setIsExpanded(isCollapsed)}
        >
          <Text variant="semiBold">{isCollapsed ? more : less}</Text>
          {!labels && <Icon name={isCollapsed ? 'ChevronDown' : 'ChevronTop'} width={10} />}
        </Touchable>
      )}
    </Column>
  );
}
