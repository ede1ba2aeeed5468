/*
 * Lists the documents of a substage, one block each: the text, a dot with a glyph if there is one,
 * and a muted box for the notes. The header renders it without checking the list first, so a
 * substage may come without one.
 */
import { InfoDot } from '#/features/visa/widgets/InfoDot';
import type { VisaSubstage } from '#/stores/records/Visa';
import { Each } from '#/ui/common/errors/Each';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_white } from '#/ui/tokens/colors';

/** The documents of a stage's row, each with its state and a note. */
export function VisaStageBulletList({ list }: { list: VisaSubstage['listCheckBox'] }) {
  // The text and the dot share the item's color, with the glyph in white on top. The notes box
  // appears if either the title or the text is filled: a title alone gives a box with one line,
  // while a notes object with two empty strings gives no box at all.
  return (
    <Each of={list}>
      {({ text, color, icon, notes }) => (
        <Column gap={6} marginTop={4}>
          <Row alignItems="center" gap={8}>
            <Text variant="semiBold" flex={1} color={color}>
              {text}
            </Text>
            {icon ? (
              <InfoDot dotRadius={9} color={color}>
                <FontIcon name={icon} size={10} color={CONSTANT_white} />
              </InfoDot>
            ) : null}
          </Row>
          {notes?.title || notes?.text ? (
            <Column gap={2} padding={10} borderRadius={4} backgroundColor="surfaceMuted">
              {notes.title ? (
                <Text variant="smallStrong" color={CONSTANT_black2}>
                  {notes.title}
                </Text>
              ) : null}
              {notes.text ? (
                <Text variant="small" color={CONSTANT_black2}>
                  {notes.text}
                </Text>
              ) : null}
            </Column>
          ) : null}
        </Column>
      )}
    </Each>
  );
}
