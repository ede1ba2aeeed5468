import { useState, type ReactNode } from 'react';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import type { BoxProps } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text, type TextProps } from '#/ui/primitives/Text';

import { HeaderBack, type HeaderBackProps } from './HeaderBack';
import { HeaderSearch } from './HeaderSearch';
import { HeaderTitle } from './HeaderTitle';

export interface HeaderProps extends Omit<BoxProps, 'children'> {
  /** Called by the back arrow, which goes back one screen by default. */
  leftAction?: () => void;
  hideBackArrow?: boolean;
  backIconProps?: HeaderBackProps;
  title?: string;
  titleAction?: () => void;
  titleProps?: TextProps;
  /** Drawn instead of the title. */
  titleElement?: ReactNode;
  /** Drawn at the right, instead of the "Edit" and search buttons. */
  rightButtonElement?: ReactNode;
  /** Called by an "Edit" button, which is shown only with this. */
  rightButtonAction?: () => void;
  /** Receives the text of the search field at every change. Without it there is no search button. */
  onSearch?: (text: string) => void;
}

/** The bar at the top of a screen, below the status bar. Other props are the bar's. */
export function Header({
  leftAction,
  hideBackArrow = false,
  backIconProps,
  title,
  titleAction,
  titleProps,
  titleElement,
  rightButtonElement,
  rightButtonAction,
  onSearch,
  ...props
}: HeaderProps) {
  const { top } = useEdgeInsets();
  const [isSearching, setIsSearching] = useState(false);

  const rightButton =
    rightButtonElement ??
    (rightButtonAction ? (
      <Touchable onPress={rightButtonAction}>
        <Text fontSize={15} lineHeight={19} color="textSecondary">
          Edit
        </Text>
      </Touchable>
    ) : (
      onSearch && (
        <Touchable aria-label="Search" onPress={() => setIsSearching(true)}>
          <Icon name="Search" width={18} fill="neutral008" />
        </Touchable>
      )
    ));

  return (
    <Row height={56 + top} paddingTop={top} backgroundColor="surface" {...props}>
      {isSearching && onSearch ? (
        <HeaderSearch onSearch={onSearch} onClose={() => setIsSearching(false)} />
      ) : (
        <Row flex={1} alignItems="center" paddingHorizontal={20}>
          {/* Above the title, so that it takes presses from around the arrow. */}
          <Row minWidth={32} zIndex={1}>
            {!hideBackArrow && <HeaderBack onPress={leftAction} {...backIconProps} />}
          </Row>
          <Column flex={1} alignItems="center">
            {titleElement ?? <HeaderTitle title={title} action={titleAction} titleProps={titleProps} />}
          </Column>
          <Row minWidth={32} justifyContent="flex-end">
            {rightButton}
          </Row>
        </Row>
      )}
    </Row>
  );
}
