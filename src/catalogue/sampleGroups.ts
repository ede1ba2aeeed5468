import { animatedLoopSamples } from './samples/AnimatedLoop';
import { buttonSamples } from './samples/Button';
import { choiceSamples } from './samples/Choices';
import { iconSamples } from './samples/Icon';
import { loginScreenSamples } from './samples/loginScreen';
import { modalDialogSamples } from './samples/ModalDialog';
import { monthCalendarSamples } from './samples/MonthCalendar';
import { pillSamples } from './samples/Pill';
import { radioButtonListSamples } from './samples/RadioButtonList';
import { textSamples } from './samples/Text';
import { textInputSamples } from './samples/TextInput';
import { vectorIconSamples } from './samples/vectorIcons';
import type { SampleGroups } from './stories';

/** All that the catalogue shows, in this order. */
export const sampleGroups: SampleGroups = {
  'Common Components': {
    AnimatedLoop: animatedLoopSamples,
    RadioButtonList: radioButtonListSamples,
  },
  'App Login Screen Components': loginScreenSamples,
  Primitives: {
    Text: textSamples,
    Icon: iconSamples,
    Button: buttonSamples,
    Pill: pillSamples,
    Choices: choiceSamples,
    TextInput: textInputSamples,
    ModalDialog: modalDialogSamples,
    MonthCalendar: monthCalendarSamples,
    vectorIcons: vectorIconSamples,
  },
};
