/*
 * Draws the format buttons of the rich-text editor and one that hides the keyboard. It keeps no
 * state: a press calls a toggle function of the page, the page reports the formats at the cursor,
 * and the parent passes them back as active, which checks the right buttons.
 */
import {
  CONSTANT_textEditorControlBold,
  CONSTANT_textEditorControlHeading,
  CONSTANT_textEditorControlUnderline,
  CONSTANT_textEditorControlUnordered,
} from '#/foundation/constants/appConstants';
import { Touchable, type TouchableProps } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_black1, CONSTANT_firstColor, CONSTANT_white } from '#/ui/tokens/colors';
import {
  CONSTANT_boldIcon,
  CONSTANT_headingIcon,
  CONSTANT_keyboardDismissIcon,
  CONSTANT_listIcon,
  CONSTANT_underLineIcon,
} from '#/ui/tokens/glyphNames';

import type { CallPage } from './editorProtocol';

interface TextEditorToolbarProps {
  /** The block type and the inline styles at the cursor. */
  active: readonly string[];
  call: CallPage;
  onHide: () => void;
}

/**
 * Each format serves as the key, as the argument of the toggle and as the value looked up in
 * active. It must therefore equal what the page reports, such as "header-two" or "BOLD", or its
 * button would never look checked. The constant types let toggle pass as a function name of the
 * page.
 */
const FORMATS = [
  {
    label: 'Heading',
    icon: CONSTANT_headingIcon,
    toggle: 'toggleBlockType',
    format: CONSTANT_textEditorControlHeading,
  },
  {
    label: 'Bold',
    icon: CONSTANT_boldIcon,
    toggle: 'toggleInlineStyle',
    format: CONSTANT_textEditorControlBold,
  },
  {
    label: 'Bulleted list',
    icon: CONSTANT_listIcon,
    toggle: 'toggleBlockType',
    format: CONSTANT_textEditorControlUnordered,
  },
  {
    label: 'Underline',
    icon: CONSTANT_underLineIcon,
    toggle: 'toggleInlineStyle',
    format: CONSTANT_textEditorControlUnderline,
  },
] as const;

export function TextEditorToolbar({ active, call, onHide }: TextEditorToolbarProps) {
  return (
    <Row
      role="toolbar"
      alignItems="center"
      justifyContent="space-evenly"
      height={56}
      backgroundColor={CONSTANT_black1}
    >
      {FORMATS.map(({ label, icon, toggle, format }) => (
        <Control
          key={format}
          role="checkbox"
          aria-label={label}
          aria-checked={active.includes(format)}
          icon={icon}
          onPress={() => call(toggle, format)}
        />
      ))}
      <Control aria-label="Hide keyboard" icon={CONSTANT_keyboardDismissIcon} onPress={onHide} />
    </Row>
  );
}

/**
 * The props are spread first, so the size and alignment set here win over the caller's. The button
 * that hides the keyboard has no aria-checked and stays white.
 */
function Control({ icon, ...props }: TouchableProps & { icon: string }) {
  return (
    <Touchable {...props} alignItems="center" justifyContent="center" width={36} height={36}>
      <FontIcon name={icon} size={18} color={props['aria-checked'] ? CONSTANT_firstColor : CONSTANT_white} />
    </Touchable>
  );
}
