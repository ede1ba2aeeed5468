/*
 * Lets the user edit hotel categories, medical conditions and physical disabilities, saving
 * changes along the way without a Save button. `useTravelPreferences` supplies the loaded values
 * with unsaved changes laid over them, and each section hands `save` just the field it owns.
 * Whether the first two sections are open, and the medical text being typed, is local state, which
 * the key on the user ID discards when the user changes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, LayoutAnimation, Switch } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import { Loaded } from '#/ui/screen/Loaded';
import { theme } from '#/ui/tokens/colors';

import { ProfileSectionTitle } from './ProfileSectionTitle';
import type { Preferences } from './requests';
import { useTravelPreferences } from './useTravelPreferences';

/**
 * The order here is also the order in which chosen categories are saved, since `toggle` filters
 * this list.
 */
const HOTEL_CATEGORIES = ['2 Star', '3 Star', '4 Star', '5 Star'];

/** Begins anew with another user, whose profile must not get what the former one has typed. */
export const TravelPreferences = observer(function TravelPreferences() {
  return <PreferencesForm key={rootStore.userStore.userDisplayDetails.userId} />;
});

function PreferencesForm() {
  const { load, save } = useTravelPreferences();
  return (
    <Box backgroundColor="surface">
      <ProfileSectionTitle title="Travel preferences" />
      <Loaded load={load}>
        {(preferences) => (
          <Column gap={20} padding={20} paddingTop={8}>
            <HotelCategories {...preferences} save={save} />
            <MedicalConditions {...preferences} save={save} />
            <SwitchRow
              title="Physical disabilities"
              isOn={preferences.physicalDisabilities}
              onChange={(physicalDisabilities) => save({ physicalDisabilities })}
            />
          </Column>
        )}
      </Loaded>
    </Box>
  );
}

type SectionProps = Preferences & { save: (changes: Partial<Preferences>) => void };

function HotelCategories({ hotelCategories, save }: SectionProps) {
  // Local, because the section can be open with nothing chosen: switching it on saves nothing, and
  // unticking the last category leaves it open.
  const [isOn, setIsOn] = useState(hotelCategories.length > 0);

  // Switching off clears the choice, but sends no request when there was none.
  const turn = (next: boolean) => {
    setIsOn(next);
    if (!next && hotelCategories.length > 0) save({ hotelCategories: [] });
  };
  // The comparison flips the pressed category and keeps the rest. With 4 and 5 Star chosen,
  // pressing 3 Star gives false !== true for it, true !== false for 4 and 5, and false !== false
  // for 2 Star: the result is 3, 4 and 5 Star.
  const toggle = (category: string) =>
    save({
      hotelCategories: HOTEL_CATEGORIES.filter((one) => hotelCategories.includes(one) !== (one === category)),
    });

  return (
    <SwitchRow title="Hotel categories" isOn={isOn} onChange={turn}>
      <Row gap={8}>
        {HOTEL_CATEGORIES.map((category) => {
          const isChecked = hotelCategories.includes(category);
          return (
            <Touchable
              key={category}
              role="checkbox"
              aria-checked={isChecked}
              flex={1}
              alignItems="center"
              justifyContent="center"
              height={36}
              borderRadius={18}
              borderWidth={1}
              borderColor={isChecked ? 'primary003' : 'neutral003'}
              backgroundColor={isChecked ? 'primary001' : 'neutral001'}
              onPress={() => toggle(category)}
            >
              <Text fontSize={14} color={isChecked ? 'primary004' : 'neutral006'}>
                {category}
              </Text>
            </Touchable>
          );
        })}
      </Row>
    </SwitchRow>
  );
}

function MedicalConditions({ medicalConditions, save }: SectionProps) {
  const [isOn, setIsOn] = useState(medicalConditions !== '');
  // Undefined until the user types or turns the switch; until then the field follows the stored
  // text.
  const [typed, setTyped] = useState<string>();
  const text = typed ?? medicalConditions;

  // Blur, a closing keyboard and unmounting may all report the same text. A saved change shows in
  // `medicalConditions` at once, so the later calls find nothing new.
  const saveText = (next: string) => {
    if (next !== medicalConditions) save({ medicalConditions: next });
  };
  const turn = (next: boolean) => {
    setIsOn(next);
    // Holds on to the text before an empty one is saved. After "Asthma" is switched off, switching
    // on again brings it back and saves it once more.
    setTyped(text);
    saveText(next ? text : '');
  };

  // The back button closes the keyboard, and then the screen, without a blur event.
  const saveTyped = useEffectEvent(() => {
    // While the switch is off the empty text has been saved, and saving the kept one would undo
    // that.
    if (isOn) saveText(text);
  });
  // Subscribes once per mount, so the handler has to be an effect event to see the latest text.
  // The cleanup saves what is still unsaved when the form goes away.
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => saveTyped());
    return () => {
      subscription.remove();
      saveTyped();
    };
  }, []);

  return (
    <SwitchRow title="Medical conditions" isOn={isOn} onChange={turn}>
      <TextInput
        multiline
        // The field is empty when the user has just switched it on.
        autoFocus={text === ''}
        aria-label="Medical conditions"
        placeholder="What should we know?"
        value={text}
        onChangeText={setTyped}
        onBlur={() => saveText(text)}
        minHeight={72}
        padding={12}
        borderWidth={1}
        borderRadius={8}
        borderColor="neutral003"
        fontSize={15}
        lineHeight={20}
        textAlignVertical="top"
      />
    </SwitchRow>
  );
}

/** In a browser `thumbColor` only counts while the switch is off. */
const BROWSER_LOOK = { activeThumbColor: theme.colors.primary003 };

interface SwitchRowProps {
  title: string;
  /**
   * Physical disabilities take this straight from the preferences, so a failed save turns the
   * switch back.
   */
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  /** Shown while the switch is on. */
  children?: ReactNode;
}

function SwitchRow({ title, isOn, onChange, children }: SwitchRowProps) {
  const turn = (next: boolean) => {
    // Has to come before the state change, as it animates the next layout.
    LayoutAnimation.easeInEaseOut();
    onChange(next);
  };
  return (
    <Column gap={12}>
      <Row alignItems="center" justifyContent="space-between">
        <Text fontSize={16} color="textPrimary">
          {title}
        </Text>
        <Switch
          aria-label={title}
          value={isOn}
          onValueChange={turn}
          trackColor={{ false: theme.colors.neutral003, true: theme.colors.primary014 }}
          thumbColor={isOn ? theme.colors.primary003 : theme.colors.neutral001}
          {...BROWSER_LOOK}
        />
      </Row>
      {isOn && children}
    </Column>
  );
}
