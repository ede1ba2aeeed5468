/*
 * Lists the visas that the store holds and opens the status of the one pressed. It uses the same
 * load as the welcome screen and runs it again on return. The rows come from the store and not
 * from the load, so a change to the list shows here whichever screen caused it.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { VisaClickableTile } from '#/features/visa/widgets/VisaClickableTile';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_VISA_STATUS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useReturn } from '#/foundation/navigation/useReturn';
import { rootStore } from '#/stores/rootStore';
import { Each } from '#/ui/common/errors/Each';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_firstColor, CONSTANT_shade2 } from '#/ui/tokens/colors';

import { loadVisaHome } from './loadVisaHome';

/** The visas of a trip that needs several. */
export const VisaSelectorScreen = observer(function VisaSelectorScreen({
  navigation,
}: ScreenProps<'VisaSelector'>) {
  // The load resolves without a value, so its state is joined with the store's list further down.
  // There `data` has to come after the spread, or a field of that name in the load would win.
  const load = useLoad(loadVisaHome, []);
  // A decision reported on a visa's screen changes its line here.
  useReturn(load.reload);

  // Navigates and doesn't replace, so this list stays mounted below the status screen. The way
  // back leads to it, and the reload above depends on that.
  function open(visaId: string) {
    recordVisaClick('visaSelectorList');
    navigation.navigate(SCREEN_VISA_STATUS, { visaId });
  }

  return (
    <Screen
      header={<SimpleHeader title="Choose Visa" navigation={navigation} />}
      backgroundColor="surfaceMuted"
    >
      <Loaded load={{ ...load, data: rootStore.visaStore.visaList }}>
        {(visas) => (
          <ScrollView contentContainerStyle={{ gap: 8, padding: 24 }}>
            <Each of={visas}>
              {({ visaId, title, body, updatesAvailable }) => (
                <VisaClickableTile
                  title={title}
                  infoText={body}
                  titleColor={CONSTANT_firstColor}
                  infoColor={CONSTANT_shade2}
                  hasUnread={updatesAvailable}
                  onPress={() => open(visaId)}
                />
              )}
            </Each>
          </ScrollView>
        )}
      </Loaded>
    </Screen>
  );
});
