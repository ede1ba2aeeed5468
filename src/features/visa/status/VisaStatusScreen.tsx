/*
 * Shows one visa from the store in one of two views, and loads it again on return and on a pull.
 * The view decides more than the content: the stage view has its help button in the header, while
 * the window view gets help inside its section and a different footer. Loads and reported
 * decisions go through the store, and the observer redraws from what it holds. Failures of either
 * kind end in a toast.
 */
import { observer } from 'mobx-react-lite';

import { isFilled } from '#/features/visa/isFilled';
import { loadVisa } from '#/features/visa/loadVisa';
import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { VisaCompanionInfo } from '#/features/visa/widgets/VisaCompanionInfo';
import { useLoad } from '#/foundation/api/useLoad';
import { chatLauncher } from '#/foundation/chat/chatLauncher';
import {
  CONSTANT_onArrivalVisaType,
  CONSTANT_visaWindowNotOpenedStatus,
} from '#/foundation/constants/appConstants';
import { SCREEN_VISA_DOCS_CHECKLIST, SCREEN_VISA_HELP } from '#/foundation/constants/routeNames';
import { CONSTANT_visaScreenText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useReturn } from '#/foundation/navigation/useReturn';
import { openDialer } from '#/foundation/utils/openDialer';
import { toastBottom } from '#/foundation/utils/toasts';
import { rootStore } from '#/stores/rootStore';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_fifteenthColor, CONSTANT_transparent } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight, CONSTANT_mailIcon } from '#/ui/tokens/glyphNames';

import { FabButton } from './FabButton';
import type { VisaDecision } from './stages/VisaDecision';
import { VisaStageSection } from './stages/VisaStageSection';
import { VisaCallUsBar } from './VisaCallUsBar';
import { VisaWindowSection } from './window/VisaWindowSection';

/** One visa: the wait for its application window, or its way through the stages. */
export const VisaStatusScreen = observer(function VisaStatusScreen({
  navigation,
  route,
}: ScreenProps<'VisaStatus'>) {
  const { visaStore } = rootStore;
  const visaId = route.params?.visaId ?? '';
  const visa = visaStore.getVisaDetails(visaId);
  const { countryStr, visaStr, accountOwnerDetails: owner, visaInfoFooter } = visa;
  // A visa of the on-arrival type gets the window view whatever its stage, so the stage alone
  // doesn't settle the view.
  const isWindowView =
    visa.visaStage === CONSTANT_visaWindowNotOpenedStatus || visa.visaType === CONSTANT_onArrivalVisaType;
  const hasHelp = visaStore.isVisaHelpDataAvailable(visaId);

  // The id is a dependency, so the load follows the route to another visa. What is drawn comes
  // from the store, so a visa loaded earlier can still be shown when a reload fails, and the toast
  // says that it may not be the latest.
  const load = useLoad(() => loadVisa(visaId), [visaId], {
    onError: () => toastBottom(CONSTANT_visaScreenText.failedToLoadLatestData),
  });
  // The checklist tells the back end for whom documents are ticked, and starts from that.
  useReturn(load.reload);

  // The decision serves both as the name of the recorded click and as the name of the store method
  // to call. Each member of `VisaDecision` therefore has to be a method of the visa store that
  // takes the id and the url and resolves to something falsy on failure.
  async function report(decision: VisaDecision, url: string) {
    recordVisaClick(decision);
    if (!(await visaStore[decision](visaId, url))) toastBottom(CONSTANT_visaScreenText.failedToUpdateData);
  }

  const openChecklist = () => navigation.navigate(SCREEN_VISA_DOCS_CHECKLIST, { visaId });
  const openHelp = () => navigation.navigate(SCREEN_VISA_HELP, { visaId });

  // The bar that calls this is drawn only for a filled owner, but a filled owner may still lack a
  // number. The dialer then gets an empty string.
  function callOwner() {
    recordVisaClick('callAccountOwnerRejectedBar');
    void openDialer(owner?.mobileNumber ?? '');
  }

  function openChat() {
    recordVisaClick('callAccountOwnerFab');
    chatLauncher();
  }

  // Without a filled owner there is no footer in either view. With one, the window view shows the
  // contact, and the stage view shows the call bar if the visa has a footer text.
  function renderFooter() {
    if (!isFilled(owner)) return null;
    if (isWindowView) return <VisaCompanionInfo contact={owner} />;
    return visaInfoFooter ? <VisaCallUsBar title={visaInfoFooter} onPress={callOwner} /> : null;
  }

  // Called as a function and not drawn as a component, because the chat button depends on whether
  // the result is null, and an element is truthy even when it draws nothing. The button thus
  // appears for a filled owner in the stage view without a footer text.
  const footer = renderFooter();
  // Empty parts are dropped before the title is joined: "X" and "Y" give "X - Y", and "X" alone
  // gives "X" without a dash. The scroll view is keyed by the visa's id, so another visa starts at
  // the top.
  return (
    <Screen
      header={
        <SimpleHeader
          title={[countryStr, visaStr].filter(Boolean).join(' - ')}
          navigation={navigation}
          RightButton={hasHelp && !isWindowView ? <HelpButton onPress={openHelp} /> : undefined}
        />
      }
      footer={footer}
    >
      <Loaded load={{ ...load, data: visa }} isEmpty={(details) => !isFilled(details)}>
        {() => (
          <RefreshScrollView
            key={visaId}
            refreshing={visaStore.isVisaDetailsLoading}
            onRefresh={() => void load.reload()}
          >
            {isWindowView ? (
              <VisaWindowSection
                visa={visa}
                onOpenChecklist={openChecklist}
                onOpenHelp={hasHelp ? openHelp : undefined}
              />
            ) : (
              <VisaStageSection visa={visa} onOpenChecklist={openChecklist} onReport={report} />
            )}
          </RefreshScrollView>
        )}
      </Loaded>
      {isFilled(owner) && !footer && (
        <FabButton aria-label="Message us" icon={CONSTANT_mailIcon} onPress={openChat} />
      )}
    </Screen>
  );
});

/**
 * Declared outside the screen so that its type stays the same between renders; declared inside, it
 * would remount on each one.
 */
function HelpButton({ onPress }: { onPress: () => void }) {
  return (
    <ActionButton
      text="Help"
      icon={CONSTANT_arrowRight}
      iconSize={12}
      rightIcon
      color={CONSTANT_transparent}
      textColor={CONSTANT_fifteenthColor}
      textStyle={{ fontSize: 15 }}
      containerStyle={{ width: 72, gap: 2 }}
      action={onPress}
    />
  );
}
