import { Platform } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Text } from '#/ui/primitives/Text';

const WIDTHS = [320, 430];

/** Loads the page again as a narrow or a wide phone, so that sizes worked out at the start fit too. */
export function PhoneWidths({ component }: { component: string }) {
  const { width: shownWidth } = useWindowSize();
  if (Platform.OS !== 'web') return null;

  return WIDTHS.map((width) => {
    const link = { href: `?catalogue=${component}&width=${width}` };
    return (
      <Text
        key={width}
        {...link}
        variant={width === shownWidth ? 'semiBold' : undefined}
        color="primary004"
        padding={13}
      >
        {width}
      </Text>
    );
  });
}
