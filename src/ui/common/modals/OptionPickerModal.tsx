/*
 * Shows a full-screen list of options and reports the one that is pressed. The caller owns the
 * visibility: a choice, the header's button and the system's back request all end in closeModal,
 * and the modal stays until isVisible turns false. The layout, dense or not, changes the header
 * and the rows but not this flow.
 */
import { FlatList } from 'react-native';

import { ModalHeaderBar } from '#/ui/common/headers/ModalHeaderBar';
import { OptionRow } from '#/ui/common/lists/OptionRow';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { NotLoaded, type LoadProgress } from '#/ui/screen/NotLoaded';
import { Screen } from '#/ui/screen/Screen';

import { FullScreenModal } from './FullScreenModal';

interface OptionPickerModalProps<Option> {
  title: string;
  options: readonly Option[];
  /** Shown in place of the list, as long as there are no options. */
  load?: LoadProgress;
  /** Low rows under a large title. */
  isDense?: boolean;
  isVisible: boolean;
  /** Also called after a choice. */
  closeModal: () => void;
  onSelectOption: (option: Option) => void;
}

export function OptionPickerModal<Option extends { text: string }>({
  title,
  options,
  load,
  isDense = false,
  isVisible,
  closeModal,
  onSelectOption,
}: OptionPickerModalProps<Option>) {
  // The choice is reported before closing, so closeModal already runs after whatever
  // onSelectOption did. Callers needn't close the modal themselves.
  function choose(option: Option) {
    onSelectOption(option);
    closeModal();
  }

  // In the taller header, the padding of 56 on the right equals the close button's width on the
  // left, which keeps the title centred on the screen.
  return (
    <FullScreenModal visible={isVisible} aria-label={title} onClose={closeModal}>
      <Screen>
        {isDense ? (
          <ModalHeaderBar title={title} leftButtonAction={closeModal} />
        ) : (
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
        )}
        <FlatList
          data={options}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1 }}
          ListEmptyComponent={load && <NotLoaded load={load} />}
          renderItem={({ item }) => (
            <OptionRow text={item.text} {...(isDense && denseRow)} onPress={() => choose(item)} />
          )}
        />
      </Screen>
    </FullScreenModal>
  );
}

/**
 * Spread over a row only if isDense; spreading false adds no props.
 */
const denseRow = { height: 40, marginHorizontal: 24, paddingVertical: 0, activeOpacity: 1 };
