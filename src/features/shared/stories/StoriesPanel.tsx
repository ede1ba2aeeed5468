/*
 * Frames a row of stories, given as `children`, in a tinted panel of fixed height with an icon and
 * a heading above it. The picture at the bottom and the optional button are positioned absolutely,
 * so they take no room from the row, which stretches over what the heading leaves. A press on the
 * button goes to the deep link router.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { Link } from '#/stores/records/Link';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_heart, CONSTANT_starActive } from '#/ui/tokens/glyphNames';
import { CONSTANT_STORIES_BACKGROUND } from '#/ui/tokens/images';

export interface StoriesPanelProps {
  /**
   * The default text stands in only for `undefined`; an empty string is kept and leaves the
   * heading blank.
   */
  title?: string;
  titleColor?: Color;
  /** A star above the title in place of a heart. */
  starIcon?: boolean;
  /** The text of a button below the row. Without it there is no button. */
  actionText?: string;
  /**
   * Where the button leads. With `actionText` but no link here, the button is drawn and a press
   * does nothing.
   */
  ctaActionProps?: Link;
  children: ReactNode;
}

/** A row of stories on a panel of its own, with a title. */
export function StoriesPanel({
  title = 'Customer stories',
  titleColor = 'primary004',
  starIcon = false,
  actionText,
  ctaActionProps,
  children,
}: StoriesPanelProps) {
  return (
    <Column alignItems="center" height={366} paddingTop={40} backgroundColor="brandTint">
      <SmartImage source={CONSTANT_STORIES_BACKGROUND} style={styles.background} />
      <FontIcon
        name={starIcon ? CONSTANT_starActive : CONSTANT_heart}
        size={18}
        color={theme.colors.primary002}
      />
      <Text role="heading" variant="heading" marginTop={8} marginBottom={40} color={titleColor}>
        {title}
      </Text>
      <Column flex={1} maxWidth="100%">
        {children}
      </Column>
      {actionText ? (
        <PrimaryButton
          text={actionText}
          clickAction={() =>
            ctaActionProps?.link && deepLinkRouter(ctaActionProps.link, ctaActionProps.modalData)
          }
          icon={{ element: <Icon name="ChevronRight" width={14} fill="neutral001" />, position: 'right' }}
          containerStyle={styles.button}
        />
      ) : null}
    </Column>
  );
}

/**
 * Both are measured from the panel's bottom. The picture covers 0 to 74 and the button 60 to 104,
 * so they overlap by 14 points; the button is rendered later and lies on top.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 74 },
  button: { position: 'absolute', bottom: 60, gap: 8, height: 44, borderRadius: 8 },
});
