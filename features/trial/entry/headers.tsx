/*
 * Builds the header options for the pages of both trial stacks. The builders begin with common()
 * and then change what their page needs, above all the left side: Cancel back to the start page, a
 * back arrow, or a button that closes. They are functions, so the titles are looked up when a page
 * asks for its options and not when the module loads.
 */
import { AnalyticsManager, getPageUrl, LinkPosition, PageName } from "@quarvel/core/analytics";
import { TryQuarvelStackScreenName as Screen, TryQuarvelPageUrl } from "@quarvel/features/trial/names";
import { getTrialStatus, isTryQuarvelV2Enabled, TrialStatus } from "@quarvel/features/trial/state";
import { CommonHeaderCancelButton } from "@quarvel/frame/navigation/headers/app-header";
import { flatBackground, HeaderCloseButton, leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions, ScreenOptionsArgs } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { title } from "./titles";

const sendCancelLinkClick = (linkDestinationUrl: string) =>
  AnalyticsManager.sendRNLinkClick({
    linkName: "Cancel",
    linkPosition: LinkPosition.HEADER,
    linkDestinationUrl,
  });

interface HeaderLeft {
  label?: string;
  onPress?: () => void;
}

/**
 * Reports the click and goes to the start page without touching the trial, so one that is already
 * registered can be taken up again from there.
 */
function backToStart() {
  sendCancelLinkClick(TryQuarvelPageUrl[Screen.TRYQUARVEL_START_TRIAL]);
  rootNavigation.navigate(Screen.TRYQUARVEL_START_TRIAL);
}

/**
 * Returns a render function, which is what headerLeft takes. Called with nothing it gives the
 * Cancel button back to the start; an empty label falls back to the same word, because || is used
 * and not ??.
 */
const getHeaderLeft =
  ({ label, onPress = backToStart }: HeaderLeft = {}) =>
  () => (
    <CommonHeaderCancelButton cancelText={label || title("trialDashboard.cancelButton")} onPress={onPress} />
  );

const common = (): HeaderOptions => ({
  title: title("trialDashboard.trialHeader"),
  headerShown: true,
  headerRightShown: false,
});

/** Of the page that a trial begins with. */
export const tryQuarvelFeedOptionsBuilder = (): HeaderOptions => ({
  ...common(),
  headerLeft: undefined,
  headerBackButtonShown: true,
  headerBackButtonOptions: {
    labelVisible: false,
    // The click data travels with goBack, so no report is sent from here. If the sign-in page has
    // no known address, an empty string stands in its place.
    onPress: () =>
      rootNavigation.goBack({
        linkClickData: {
          linkName: "back_arrow",
          linkPosition: LinkPosition.HEADER,
          linkDestinationUrl: getPageUrl(PageName.SIGN_IN) ?? "",
          optionalData: {},
        },
      }),
  },
});

export const tryQuarvelOptionsBuilder = (): HeaderOptions => ({ ...common(), headerLeft: getHeaderLeft() });

/** While the phone works, one may step back and come again. */
export const tryQuarvelLoaderOptionsBuilder = (): HeaderOptions => ({
  ...common(),
  headerLeft: undefined,
  headerBackButtonOptions: { labelVisible: false },
});

/**
 * The last page has no step to come back to, so its button leaves the flow where Cancel would
 * return to the start.
 */
export const tryQuarvelSuccessPageOptionsBuilder = (): HeaderOptions => ({
  ...common(),
  headerLeft: getHeaderLeft({ label: title("trialDashboard.closeButton"), onPress: leaveFlow }),
});

/** The older pages are closed by an X, and may be opened with a title. */
export const olderOptionsBuilder = ({ route }: ScreenOptionsArgs): HeaderOptions => ({
  ...common(),
  title: route.params?.headerTitle || title("trialDashboard.trialHeader"),
  headerBackground: flatBackground("FLOATING_CARD", { elevation: 0, borderBottomWidth: 0 }),
  // The stack shares this X among its pages; the loader and the error page replace it by setting
  // headerLeft themselves.
  headerLeft: () => <HeaderCloseButton onPress={leaveFlow} />,
});

/** Back to where the trial can be taken up again. */
async function closeEsimError() {
  // In the newer look && stops before the await, and the status is not asked for, since only the
  // older stack has a pause page. The chosen screen serves both the report and the navigation
  // below, so the two name the same destination.
  const isPaused = !isTryQuarvelV2Enabled() && (await getTrialStatus()) === TrialStatus.REGISTERED;
  const screen = isPaused ? Screen.TRYQUARVEL_TUTORIAL_PAUSE : Screen.TRYQUARVEL_START_TRIAL;
  sendCancelLinkClick(TryQuarvelPageUrl[screen]);
  rootNavigation.navigate(screen, { registersAgain: true });
}

export const esimErrorOptionsBuilder = (): HeaderOptions => ({
  ...common(),
  // Unlike the X of the older pages, this one stays in the flow and leads back to one of its
  // screens.
  headerLeft: () => <HeaderCloseButton onPress={closeEsimError} />,
});
