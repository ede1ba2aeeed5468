/*
 * A text block with an optional picture beside it, followed by the options. A single option stands
 * under the text, while two or more move to a row that scrolls sideways below. `props` keeps the
 * texts together with the widget's name and callback, so it serves both `ToolTipText` and
 * `openFromWidget`.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { openFromWidget, type FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { readRecords } from '#/foundation/utils/readRecords';
import { useWindowSize } from '#/platform/display/window';
import type { ToolTipData, ToolTipOption as Option } from '#/stores/records/TripFeedWidget';
import { Each } from '#/ui/common/errors/Each';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';

import { ToolTipOption } from './ToolTipOption';
import { ToolTipText } from './ToolTipText';

/**
 * The record's own `image` type is replaced, so a caller passes any `PictureSource` or none.
 */
export interface ToolTipProps extends FeedWidgetProps, Omit<ToolTipData, 'image'> {
  image?: PictureSource;
  /** The picture stands to the left of the text. */
  imageFirst?: boolean;
}

/** Says something about the trip and offers what can be done. */
export function ToolTip({ image, imageFirst = false, options, containerStyle, ...props }: ToolTipProps) {
  // In a window 360 wide the picture is 108 wide, and its aspect ratio of 1 makes it as high.
  const size = useWindowSize().width * 0.3;
  // Without a picture `imageFirst` has no effect. With one, the JSX order stays text then picture,
  // and `row-reverse` puts the picture on the left.
  const isReversed = imageFirst && Boolean(image);
  // With no options `first` is undefined and `others` is empty, so neither the button nor the row
  // appears.
  const [first, ...others] = readRecords<Option>(options);
  // Serves the single option, recording the event and calling the callback before the link opens.
  // Options in the row go straight to `deepLinkRouter`.
  const open = (option: Option) => openFromWidget(props, option);

  return (
    <Column gap={16} style={containerStyle}>
      <Row
        alignItems="center"
        gap={16}
        paddingHorizontal={24}
        flexDirection={isReversed ? 'row-reverse' : 'row'}
      >
        <Column flex={1} gap={12} alignItems={isReversed ? 'flex-end' : 'flex-start'}>
          <ToolTipText {...props} textAlign={isReversed ? 'right' : 'left'} />
          {first && others.length === 0 ? <ToolTipOption {...first} action={() => open(first)} /> : null}
        </Column>
        {image ? (
          <SmartImage source={image} resizeMode="contain" style={[styles.image, { width: size }]} />
        ) : null}
      </Row>
      {others.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.options}
          style={styles.row}
        >
          <Each of={options}>
            {(option) => (
              <Box minWidth={112}>
                <ToolTipOption
                  {...option}
                  action={() => deepLinkRouter(option.link, option.modalData, option.deepLink)}
                />
              </Box>
            )}
          </Each>
        </ScrollView>
      )}
    </Column>
  );
}

/**
 * A `ScrollView` grows by default; `flexGrow: 0` keeps the row as high as its options. The padding
 * is on the content, so options scroll right up to the screen's edge.
 */
const styles = StyleSheet.create({
  image: { aspectRatio: 1, borderRadius: 8 },
  row: { flexGrow: 0 },
  options: { gap: 8, paddingHorizontal: 24 },
});
