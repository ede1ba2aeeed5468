import { Children, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';

interface ColumnLayoutProps {
  columns?: number;
  columnStyle?: StyleProp<ViewStyle>;
  /** The style of the second column, the fourth and so on */
  oddColumnStyle?: StyleProp<ViewStyle>;
  /** The style of the first column, the third and so on */
  evenColumnStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Deals its children to columns in turn, so that each column is as long as its own children. */
export function ColumnLayout({
  columns = 2,
  columnStyle,
  oddColumnStyle,
  evenColumnStyle,
  children,
}: ColumnLayoutProps) {
  const items = Children.toArray(children);
  return (
    <Row>
      {Array.from({ length: columns }, (_, column) => (
        <Column key={column} style={[columnStyle, column % 2 === 0 ? evenColumnStyle : oddColumnStyle]}>
          {items.filter((_item, index) => index % columns === column)}
        </Column>
      ))}
    </Row>
  );
}
