/*
 * Builds the headers of the equipment return screens: one with a close or back button, and two
 * with a button that cancels to the start page. The data of the return reaches the first of them
 * through the route's params, and its analytics decide which click is reported on leaving.
 */
import {
  AnalyticsManager,
  getPageUrl,
  type LinkClick,
  LinkPosition,
  PageName,
} from "@quarvel/core/analytics";
import { ReturnEquipmentScreens } from "@quarvel/features/internet/names";
import {
  CancelNavigationButton,
  flatBackground,
  HeaderCloseButton,
} from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName, MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { StackActions, useNavigation } from "@react-navigation/native";
import type { ReturnEquipmentInfo } from "./returnEquipment";

type Screen = { route: { name: string; params?: { returnEquipmentInfo?: ReturnEquipmentInfo } } };

const HeaderBackgroundWithBorder = flatBackground("FLOATING_CARD", { elevation: 0, borderBottomWidth: 1 });
const HeaderBackgroundWithoutBorder = flatBackground("FLOATING_CARD", { elevation: 0, borderBottomWidth: 0 });

const BARE = {
  headerShown: true,
  title: "",
  headerRightShown: false,
  headerBackground: HeaderBackgroundWithoutBorder,
};

const CANCEL_TO_GET_STARTED_ANALYTICS = {
  linkName: "Cancel",
  linkPosition: "Header",
  linkDestinationUrl: "/myquarvelapp/virtual/support/internet/returnequipment/getstarted",
};

/**
 * The click that came with the data wins; until there is one, a plain close that leads to the home
 * page is reported.
 */
const closeClickOf = (info: ReturnEquipmentInfo | undefined): LinkClick =>
  info?.analytics?.closeX ?? {
    linkName: "Close_X",
    linkPosition: LinkPosition.HEADER,
    linkDestinationUrl: getPageUrl(PageName.HOME_PAGE),
    optionalData: {},
  };

/**
 * Reports the click itself before it leaves for the main page, since this navigation is given no
 * click data.
 */
export function leaveConfirmation(info: ReturnEquipmentInfo | undefined) {
  AnalyticsManager.sendRNLinkClick(closeClickOf(info));
  rootNavigation.navigate(MainStackScreenName.MAIN_PAGE);
}

/** The first page and the confirmations are closed; the page between them leads back. */
export function returnEquipmentOptionBuilder({ route: { name, params } }: Screen): HeaderOptions {
  // May be undefined: the start page puts it into its params only after its answer has come.
  const info = params?.returnEquipmentInfo;
  const header = { ...BARE, headerBackground: HeaderBackgroundWithBorder };
  // This screen keeps the back button and only gives it a click to report, by preference the one
  // meant for going back.
  if (name === InternetStackScreenName.SIMPLE_RETURN_EQUIPMENT_MODAL) {
    const linkClickData = info?.createReturn?.returnEquipment?.analytics?.backClick ?? closeClickOf(info);
    return { ...header, headerBackButtonOptions: { labelVisible: false, linkClickData } };
  }
  // The start page goes back to wherever it was opened from and hands its click to the navigation.
  // The other screens go to the main page, so the finished steps are not walked through again.
  const close = () =>
    name === ReturnEquipmentScreens.GET_STARTED
      ? rootNavigation.goBack({ linkClickData: closeClickOf(info) })
      : leaveConfirmation(info);
  return { ...header, headerLeft: () => <HeaderCloseButton onPress={close} /> };
}

/**
 * A component of its own because useNavigation is a hook, which the option builders cannot call.
 */
function CancelToGetStarted() {
  const navigation = useNavigation();
  function backToStart() {
    AnalyticsManager.sendRNLinkClick(CANCEL_TO_GET_STARTED_ANALYTICS);
    // Drops the pages above the start page. No params are passed, and merge lets the start page
    // keep those it has, such as its account number.
    navigation.dispatch(StackActions.popTo(ReturnEquipmentScreens.GET_STARTED, undefined, { merge: true }));
  }
  return <CancelNavigationButton onPress={backToStart} />;
}

export const returnEquipmentReviewOptionBuilder = (): HeaderOptions => ({
  ...BARE,
  headerBackButtonOptions: { labelVisible: false },
  headerRight: () => <CancelToGetStarted />,
});

export const returnEquipmentCancelServiceOptionBuilder = (): HeaderOptions => ({
  ...BARE,
  // Takes the left side, where the review page has its back button and puts this one on the right.
  headerLeft: () => <CancelToGetStarted />,
});
