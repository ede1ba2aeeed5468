/*
 * Shows the texts of `info.data` joined in one pressable strip, and the same entries one below the
 * other in a bottom sheet. `InfoStrip` holds whether the sheet is open; a press on the strip sets
 * it, and the sheet and its close button share one function to clear it. In both parts `looks` is
 * spread after the defaults, so a card can restyle them.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { BottomSheet, type BottomSheetProps } from '#/ui/kit/BottomSheet';
import type { PartLooks } from '#/ui/kit/useCardLook';
import { Box } from '#/ui/primitives/Box';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import type { speedboatTransfer } from '#/ui/theme/speedboatTransfer';

export interface Info {
  /**
   * Appears only in the sheet, above the entries.
   */
  title?: string;
  /** An entry without an icon gets a bullet; one whose icon is null gets nothing. */
  data?: readonly { icon?: IconSource | null; text?: string }[];
  /** At the head of the strip */
  Icon?: IconSource;
}

interface InfoStripProps {
  info: Info;
  /**
   * Spread last onto the sheet, so it can replace the height and even `visible` or `onClose`. The
   * close button inside still calls the strip's own `close`.
   */
  sheetProps?: Partial<BottomSheetProps>;
  looks: PartLooks<typeof speedboatTransfer>;
}

/** Notes at the foot of a card. A press shows them in full. */
export function InfoStrip({ info, sheetProps, looks }: InfoStripProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Without entries the strip still appears, with its icon and an empty text. A single entry is
  // shown whole; from two on, the joined text is cut to one line and "Read more" follows it. A
  // press opens the sheet in either case.
  const { data = [] } = info;
  const close = () => setIsOpen(false);

  // `onPress` stands after `looks.infoProps`, so a look can't take away the opening of the sheet.
  // "Read more" has the colour of the text unless `infoReadMoreProps` names another.
  return (
    <>
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap={8}
        marginTop={8}
        paddingHorizontal={18}
        paddingVertical={12}
        borderBottomLeftRadius={12}
        borderBottomRightRadius={12}
        {...looks.infoProps}
        onPress={() => setIsOpen(true)}
      >
        {drawIcon(info.Icon ?? 'Fyi', { width: 18, ...looks.infoIconProps })}
        <Text
          flex={1}
          fontSize={13}
          lineHeight={18}
          numberOfLines={data.length > 1 ? 1 : undefined}
          {...looks.infoTextProps}
        >
          {data.map(({ text }) => text).join(' ')}
        </Text>
        {data.length > 1 && (
          <Text color={looks.infoTextProps?.color} {...looks.infoReadMoreProps}>
            Read more
          </Text>
        )}
      </Pressable>
      <BottomSheet
        visible={isOpen}
        onClose={close}
        height={500}
        animationType="slide"
        dragFromTopOnly
        {...sheetProps}
      >
        <InfoSheet info={info} looks={looks} onClose={close} />
      </BottomSheet>
    </>
  );
}

/**
 * Keeps the heading outside the `ScrollView`, so the close button stays in reach while long notes
 * scroll. An entry's icon is compared with undefined strictly, because null has a meaning of its
 * own and must not bring the bullet back.
 */
function InfoSheet({ info, looks, onClose }: Omit<InfoStripProps, 'sheetProps'> & { onClose: () => void }) {
  return (
    <>
      <Row
        alignItems="center"
        gap={12}
        paddingHorizontal={20}
        paddingVertical={22}
        borderBottomWidth={1}
        borderColor="neutral002"
        {...looks.headingProps}
      >
        <CloseButton width={32} height={32} iconProps={{ width: 18, fill: 'grey007' }} onPress={onClose} />
        <Text role="heading" fontSize={17} color="textPrimary" {...looks.headingTextProps}>
          For your information
        </Text>
      </Row>
      <ScrollView>
        <Column gap={16} paddingHorizontal={20} paddingVertical={16}>
          {info.title ? (
            <Text fontSize={15} lineHeight={22} fontWeight="600" {...looks.modalTitleProps}>
              {info.title}
            </Text>
          ) : null}
          {info.data?.map(({ icon, text }, index) => (
            <Row key={index} gap={12}>
              {icon === undefined ? (
                <Box marginTop={9} width={4} height={4} borderRadius={4} backgroundColor="neutral003" />
              ) : (
                drawIcon(icon ?? undefined, { width: 14, height: 22 })
              )}
              <Text flex={1} fontSize={15} lineHeight={22} {...looks.modalItemTextProps}>
                {text}
              </Text>
            </Row>
          ))}
        </Column>
      </ScrollView>
    </>
  );
}
