import { leaveToastsTo } from "@quarvel/core/errors";
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import {
  PersonalAssistantOnBoardingStackScreenName,
  PersonalAssistantPreferencesNavigatorScreens,
  PersonalAssistantScreens,
} from "@quarvel/features/call-assistant/names";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { PersonalAssistantCards } from "@quarvel/frame/pages/card-factory/names";
import { register } from "@quarvel/frame/register";
import { landerOptions, overPageOptions, paCallHistoryOptionBuilder, screeningOptions } from "./headers";

const {
  PERSONAL_ASSISTANT,
  PERSONAL_ASSISTANT_LANDER_PAGE,
  PERSONAL_ASSISTANT_ALL_CALLS_HISTORY,
  PERSONAL_ASSISTANT_CALL_HISTORY,
  PERSONAL_ASSISTANT_CALL_SCREENING,
} = PersonalAssistantScreens;
const { PERSONAL_ASSISTANT_ON_BOARDING_STACK_NAVIGATOR: ONBOARDING } =
  PersonalAssistantOnBoardingStackScreenName;

const links = () => import("./openCallAssistant");
const onboarding = () => import("@quarvel/features/call-assistant/onboarding");
const preferences = () => import("@quarvel/features/call-assistant/preferences");
const history = () => import("@quarvel/features/call-assistant/history");
const screening = () => import("@quarvel/features/call-assistant/screening");

export default {
  init() {
    leaveToastsTo("personalAssistant", "contactsListApi");
    register.skeletonCard(
      PersonalAssistantCards.PERSONAL_ASSISTANT_CARD_ENTRY_POINT,
      () => import("./PersonalAssistantEntryPointCard"),
    );
    register.nativeUrl(NativeUrl.PERSONAL_ASSISTANT, () => links().then((file) => file.openCallAssistant));
    register.nativeFlow(NATIVE_FLOW_ID.personalAssistant, () =>
      links().then((file) => file.followCallAssistantLink),
    );

    register.screen(PERSONAL_ASSISTANT, {
      at: "root",
      load: () => import("./PersonalAssistantStackScreen"),
      holds: [PERSONAL_ASSISTANT_LANDER_PAGE],
    });
    register.headers({ [PERSONAL_ASSISTANT_LANDER_PAGE]: landerOptions });
    register.screen(PERSONAL_ASSISTANT_ALL_CALLS_HISTORY, {
      at: "root",
      load: () => history().then((room) => room.AllCallsHistoryList),
      header: paCallHistoryOptionBuilder,
    });
    register.screen(PERSONAL_ASSISTANT_CALL_HISTORY, {
      at: "root",
      load: () => history().then((room) => room.CallHistory),
      header: paCallHistoryOptionBuilder,
    });
    register.screen(PERSONAL_ASSISTANT_CALL_SCREENING, {
      at: "root",
      load: () => screening().then((room) => room.CallScreening),
      header: screeningOptions,
    });
    register.screen(ONBOARDING, {
      at: "root",
      load: () => onboarding().then((room) => room.PersonalAssistantOnBoardingNavigator),
      header: overPageOptions,
    });
    register.screen(PersonalAssistantPreferencesNavigatorScreens.ROOT, {
      at: "root",
      load: () => preferences().then((room) => room.PersonalAssistantPreferencesScreen),
      header: () => ({ headerShown: false }),
    });
  },
};
