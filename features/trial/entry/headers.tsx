import { AnalyticsManager, getPageUrl, LinkPosition, PageName } from "@quarvel/core/analytics";
import { TryQuarvelStackScreenName as Screen, TryQuarvelPageUrl } from "@quarvel/features/trial/names";
import { CommonHeaderCancelButton } from "@quarvel/frame/navigation/headers/app-header";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { title } from "./titles";

export const sendCancelLinkClick = (linkDestinationUrl: string) =>
  AnalyticsManager.sendRNLinkClick({
    linkName: "Cancel",
    linkPosition: LinkPosition.HEADER,
    linkDestinationUrl,
  });

interface HeaderLeft {
  label?: string;
  onPress?: () => void;
}

function backToStart() {
  sendCancelLinkClick(TryQuarvelPageUrl[Screen.TRYQUARVEL_START_TRIAL]);
  rootNavigation.navigate(Screen.TRYQUARVEL_START_TRIAL);
}

const getHeaderLeft =
  ({ label, onPress = backToStart }: HeaderLeft = {}) =>
  () => (
    <CommonHeaderCancelButton cancelText={label ?? title("trialDashboard.cancelButton")} onPress={onPress} />
  );

const common = (): HeaderOptions => ({
  title: title("trialDashboard.trialHeader"),
  headerShown: true,
  headerRightShown: false,
});

/** Of the page that a trial begins with. */
export const tryQuarvelFeedOptionsBuilder = (): HeaderOptions => ({
  ...common(),
  headerBackButtonShown: true,
  headerBackButtonOptions: {
    labelVisible: false,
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
  headerBackButtonOptions: { labelVisible: false },
});

export const tryQuarvelSuccessPageOptionsBuilder = (): HeaderOptions => ({
  ...common(),
  headerLeft: getHeaderLeft({ label: title("trialDashboard.closeButton"), onPress: leaveFlow }),
});
