import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { LayoutAnimation, ScrollView } from 'react-native';

import { SCREEN_TRAVEL_MARITAL_STATUS, SCREEN_TRIP_INTENSITY } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useWindowSize } from '#/platform/display/window';
import { skipQuestion } from '#/shell/onboarding/skipQuestion';
import { ColumnLayout } from '#/shell/onboarding/widgets/ColumnLayout';
import { MissingChoices } from '#/shell/onboarding/widgets/MissingChoices';
import { QuestionPage } from '#/shell/onboarding/widgets/QuestionPage';
import { rootStore } from '#/stores/rootStore';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { ISnapPointsEnum, type ActionSheetHandle } from '#/ui/common/modals/InteractableActionSheet';
import { Entrance } from '#/ui/motion/Entrance';
import { Box } from '#/ui/primitives/Box';

import { MaritalStatusCard } from './MaritalStatusCard';
import { TravellerDetailsSheet } from './TravellerDetailsSheet';

const FAMILY = 'FAMILY';

function loadChoices() {
  void rootStore.travelProfileStore.loadMaritalStatusOptionImages();
  return rootStore.travelProfileStore.loadTravelProfileOptions();
}

/** With whom the user travels. A family is asked who belongs to it. */
export const TravelMaritalStatusScreen = observer(function TravelMaritalStatusScreen({
  navigation,
}: ScreenProps) {
  const { travelProfileStore, welcomeStateStore } = rootStore;
  const { maritalStatusOptions, maritalStatusOptionImages, travellingWith } = travelProfileStore;
  const cardWidth = useWindowSize().width / 2 - 28;
  const [status, setStatus] = useState('');
  const [travellers, setTravellers] = useState<readonly string[]>([]);
  const sheet = useRef<ActionSheetHandle>(null);

  const choose = (option: string) => {
    LayoutAnimation.easeInEaseOut();
    setStatus(option === status ? '' : option);
    sheet.current?.snapTo({ index: ISnapPointsEnum.minimized });
  };

  const toggleTraveller = (traveller: string) => {
    LayoutAnimation.easeInEaseOut();
    const isTicked = travellers.includes(traveller);
    setTravellers(isTicked ? travellers.filter((one) => one !== traveller) : [...travellers, traveller]);
  };

  const save = () => {
    travelProfileStore.updateTravelProfileData({ maritalStatus: status });
    if (status === FAMILY) sheet.current?.snapTo({ index: ISnapPointsEnum.open });
    else finish();
  };

  const finish = () => {
    void welcomeStateStore.patchWelcomeState('seenMaritalStatus', true);
    travelProfileStore.updateTravelProfileData({
      travellingWith: travellingWith.filter((traveller) => travellers.includes(traveller)),
    });
    navigation.navigate(SCREEN_TRIP_INTENSITY);
  };

  const skip = () => {
    skipQuestion(SCREEN_TRAVEL_MARITAL_STATUS);
    navigation.navigate(SCREEN_TRIP_INTENSITY);
  };

  return (
    <QuestionPage onBack={navigation.goBack} onSkip={skip}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
        <SectionTitle
          title="Who are you travelling with?"
          titleNumberOfLines={2}
          description="Honeymoon getaways, adventure holidays or fun family vacations, we’ll plan them all for you :)"
          containerStyle={{ marginHorizontal: 32, marginBottom: 24 }}
        />
        {maritalStatusOptions.length === 0 && <MissingChoices load={loadChoices} />}
        <Box alignItems="center">
          <ColumnLayout evenColumnStyle={{ paddingRight: 4 }} oddColumnStyle={{ paddingLeft: 4 }}>
            {maritalStatusOptions.map((option) => (
              <MaritalStatusCard
                key={option}
                text={option}
                imageSource={maritalStatusOptionImages[option]}
                isSelected={option === status}
                onPress={() => choose(option)}
                maritalStatusCardWidth={cardWidth}
                maritalStatusCardHeight={(cardWidth * 31) / 24}
              />
            ))}
          </ColumnLayout>
        </Box>
        <Box height={56} marginTop={16} marginHorizontal={32} marginBottom={24}>
          <Entrance isShown={status !== ''}>
            <PrimaryButton text="Continue" clickAction={save} />
          </Entrance>
        </Box>
      </ScrollView>
      <TravellerDetailsSheet
        actionSheetRef={sheet}
        checkboxData={travellingWith.map((text) => ({
          id: text,
          text,
          isSelected: travellers.includes(text),
        }))}
        onChange={toggleTraveller}
        onNext={finish}
      />
    </QuestionPage>
  );
});
