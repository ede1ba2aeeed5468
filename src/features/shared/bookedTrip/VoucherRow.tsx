/*
 * Draws a booked item as a round picture beside a small title and a name. isProcessing lays a dark
 * veil with a turning glyph over the picture. isDataSkipped overrules much of the rest: it takes
 * the default picture, prefers voucherTitle as the name and keeps the veil away even while the
 * booking is processing. The row holds no state, so what it shows follows from its props alone.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { PressableBox } from '#/ui/kit/PressableBox';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_black1,
  CONSTANT_darkOverlayAlpha,
  CONSTANT_shade1,
  CONSTANT_shade4,
  CONSTANT_white,
} from '#/ui/tokens/colors';

import { ProgressGlyph } from './ProgressGlyph';

export interface VoucherRowProps {
  /** Without it the row isn't a button. */
  onClick?: () => void;
  /**
   * Ignored when isDataSkipped is set, as defaultSource then takes its place.
   */
  sectionImage?: PictureSource;
  /** Shown when the picture is missing or can't be loaded. */
  defaultSource?: PictureSource;
  /** Shows all of the picture. */
  isImageContain?: boolean;
  /** The small line above the name. */
  title?: string;
  /**
   * Leaves out the small line even when there is a title.
   */
  hideTitle?: boolean;
  /**
   * Longer titles are cut off after this many lines, 1 unless given.
   */
  titleNumberOfLines?: number;
  /** The name of the booked item. */
  content?: string;
  /**
   * The same limit for the name, which also applies to voucherTitle when that is shown.
   */
  contentNumberOfLines?: number;
  /** The booking isn't confirmed yet. */
  isProcessing?: boolean;
  /** There is no more to the voucher than its own title. */
  isDataSkipped?: boolean;
  /**
   * Shown as the name only with isDataSkipped. If it is missing or empty even then, content is
   * shown after all.
   */
  voucherTitle?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The corner radius is half of this, 64 / 2 = 32, which makes the picture a circle. A change here
 * keeps it round.
 */
const PICTURE_SIZE = 64;

/** A booked item in a list. */
export function VoucherRow({
  onClick,
  sectionImage,
  defaultSource,
  isImageContain = false,
  title,
  hideTitle = false,
  titleNumberOfLines = 1,
  content,
  contentNumberOfLines = 1,
  isProcessing = false,
  isDataSkipped = false,
  voucherTitle,
  containerStyle,
}: VoucherRowProps) {
  // With content "City tour" and voucherTitle "Day pass", the name is "Day pass" when
  // isDataSkipped is set and "City tour" otherwise. Setting isDataSkipped also makes the picture
  // fill its circle, whatever isImageContain says.
  return (
    <PressableBox
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={8}
      style={containerStyle}
      onPress={onClick}
    >
      <Box style={styles.picture}>
        <SmartImage
          source={isDataSkipped ? defaultSource : sectionImage}
          fallbackSource={defaultSource}
          resizeMode={isImageContain && !isDataSkipped ? 'contain' : 'cover'}
          style={StyleSheet.absoluteFill}
        />
        {isProcessing && !isDataSkipped && (
          <Box style={[StyleSheet.absoluteFill, styles.veil]}>
            <ProgressGlyph color={CONSTANT_white} />
          </Box>
        )}
      </Box>
      <Column flex={1} gap={4}>
        {!hideTitle && title ? (
          <Text
            variant="captionStrong"
            numberOfLines={titleNumberOfLines}
            textTransform="uppercase"
            color={CONSTANT_shade1}
          >
            {title}
          </Text>
        ) : null}
        <Text fontSize={17} lineHeight={22} numberOfLines={contentNumberOfLines} color={CONSTANT_black1}>
          {(isDataSkipped && voucherTitle) || content}
        </Text>
      </Column>
    </PressableBox>
  );
}

/**
 * The image and the veil both fill the picture's box absolutely, so its hidden overflow is what
 * clips them to the circle. The veil is rendered after the image and therefore lies on top.
 */
const styles = StyleSheet.create({
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: PICTURE_SIZE / 2,
    borderColor: CONSTANT_shade4,
  },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: CONSTANT_darkOverlayAlpha(0.5) },
});
