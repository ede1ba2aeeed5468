/*
 * Lets the user pick one of several options that carry their own text, on a full-screen page with
 * a close button. A press on a row goes through one function that reports the option and then
 * closes, while the close button and the modal itself close without choosing.
 */
import { FlatList } from 'react-native';

import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import { OptionRow } from './OptionRow';

interface OptionPickerModalProps<Option> {
  title: string;
  options: readonly Option[];
  isVisible: boolean;
  /** Also called after a choice. */
  closeModal: () => void;
  onSelectOption: (option: Option) => void;
}

export function OptionPickerModal<Option extends { text: string }>({
  title,
  options,
  isVisible,
  closeModal,
  onSelectOption,
}: OptionPickerModalProps<Option>) {
  // The caller gets the option first, then the request to close; isVisible has to be changed by
  // the caller.
  function choose(option: Option) {
    onSelectOption(option);
    closeModal();
  }

  // The header's right padding equals the 56 of the close button's width, which centres the title
  // on the whole row.
  return (
    <FullScreenModal visible={isVisible} aria-label={title} onClose={closeModal}>
      <Screen>
        <Row
          alignItems="center"
          height={56}
          paddingRight={56}
          borderBottomWidth={1}
          borderBottomColor="divider"
        >
          <CloseButton width={56} height={56} onPress={closeModal} />
          <Text role="heading" variant="heading" flex={1} textAlign="center" color="textPrimary">
            {title}
          </Text>
        </Row>
        <FlatList
          data={options}
          renderItem={({ item }) => <OptionRow text={item.text} onPress={() => choose(item)} />}
        />
      </Screen>
    </FullScreenModal>
  );
}
