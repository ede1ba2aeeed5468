/*
 * Draws a document as a row with a check box and, if it has a description, an arrow that unfolds
 * it. The tile holds no state: presses go out through the two toggle callbacks, and the parent
 * answers with new `isChecked`, `isSaving` and `isExpanded` values. Selecting and expanding are
 * independent, each with its own touch area in the row.
 */
import { ActivityIndicator, LayoutAnimation } from 'react-native';

import { VisaHtml } from '#/features/visa/widgets/VisaHtml';
import { openUrl } from '#/foundation/links/openUrl';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { TurningArrow } from '#/ui/common/lists/TurningArrow';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_firstColor, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_checkIcon, CONSTANT_downloadIcon } from '#/ui/tokens/glyphNames';

interface VisaChecklistTileProps {
  title: string;
  /** HTML. Without it the tile doesn't expand. */
  desc?: string;
  /** A sample of the document. */
  downloadUrl?: string;
  /**
   * The mark changes only when the parent passes a new value, not on the press itself.
   */
  isChecked: boolean;
  /** A spinner takes the place of the check box. */
  isSaving?: boolean;
  /**
   * Has no effect without a `desc`, as neither the arrow nor the details are drawn then.
   */
  isExpanded: boolean;
  /**
   * Called for presses during saving as well, since the spinner doesn't disable the row. A parent
   * that wants one request at a time has to see to that itself.
   */
  onToggleSelection: () => void;
  onToggleExpand: () => void;
}

/** One document of a checklist. */
export function VisaChecklistTile({
  title,
  desc,
  downloadUrl,
  isChecked,
  isSaving = false,
  isExpanded,
  onToggleSelection,
  onToggleExpand,
}: VisaChecklistTileProps) {
  // Serves both the arrow and the unfolded details, so a tap on the text folds the tile again. The
  // details are no accessibility element themselves, which leaves the text and the button inside
  // reachable for a screen reader; the arrow carries the label and the expanded state. The
  // animation is set up first because it applies to the next layout change, the one that
  // `onToggleExpand` brings about.
  function toggleExpand() {
    LayoutAnimation.easeInEaseOut();
    onToggleExpand();
  }

  return (
    <Box backgroundColor="surface">
      <Row>
        <Touchable
          role="checkbox"
          aria-checked={isChecked}
          aria-busy={isSaving}
          flexDirection="row"
          flexShrink={1}
          alignItems="center"
          gap={12}
          paddingLeft={24}
          paddingVertical={18}
          onPress={onToggleSelection}
        >
          {isSaving ? (
            <ActivityIndicator size={20} color={CONSTANT_firstColor} />
          ) : (
            <VisaCheckBox isChecked={isChecked} />
          )}
          <Text variant="body" flexShrink={1} color={CONSTANT_black1}>
            {title}
          </Text>
        </Touchable>
        {desc ? (
          <Touchable
            aria-label={`Details of ${title}`}
            aria-expanded={isExpanded}
            flexGrow={1}
            alignItems="flex-end"
            justifyContent="center"
            paddingLeft={16}
            paddingRight={24}
            onPress={toggleExpand}
          >
            <TurningArrow isUp={isExpanded} />
          </Touchable>
        ) : (
          <Box width={24} />
        )}
      </Row>
      {desc && isExpanded ? (
        <Touchable
          role="none"
          accessible={false}
          tabIndex={-1}
          activeOpacity={1}
          gap={12}
          paddingLeft={56}
          paddingRight={24}
          paddingBottom={18}
          onPress={toggleExpand}
        >
          <VisaHtml html={desc} />
          {downloadUrl ? (
            <Button
              variant="outline"
              text="Download Sample"
              icon={<FontIcon name={CONSTANT_downloadIcon} size={16} color={CONSTANT_firstColor} />}
              alignSelf="flex-start"
              paddingHorizontal={14}
              onPress={() => openUrl(downloadUrl)}
            />
          ) : null}
        </Touchable>
      ) : null}
    </Box>
  );
}

/**
 * Only a picture: the role, the state and the press belong to the `Touchable` around it. Its 20
 * points match the spinner that replaces it, so the title doesn't shift while saving. The details
 * rely on this width too: their left padding of 56 is the row's 24, plus these 20, plus the gap of
 * 12, which lines them up with the title.
 */
function VisaCheckBox({ isChecked }: { isChecked: boolean }) {
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      width={20}
      height={20}
      borderWidth={1.5}
      borderRadius={4}
      borderColor={isChecked ? 'brand' : 'outline'}
      backgroundColor={isChecked ? 'brand' : 'surface'}
    >
      {isChecked && <FontIcon name={CONSTANT_checkIcon} size={12} color={CONSTANT_white} />}
    </Box>
  );
}
