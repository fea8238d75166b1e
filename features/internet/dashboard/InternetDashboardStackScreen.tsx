/*
 * Sets up the navigation stack of the internet dashboard: the dashboard itself, the page of a
 * gateway or extender, and two device pages borrowed from the home network feature. The borrowed
 * pages are loaded when first needed. Whichever screen a link opens, the dashboard gets its
 * initial parameters from that link, so going back leads to the matching home.
 */
import { getPageUrl, LinkPosition, PageName } from "@quarvel/core/analytics";
import { ConnectedDevicesScreens } from "@quarvel/features/home-network/names";
import { InternetDashboardScreens } from "@quarvel/features/internet/names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { lazyScreen } from "@quarvel/frame/navigation/screen-registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { InternetDashboardPage } from "./InternetDashboardPage";
import { pageContextOf } from "./pageContext";
import { text } from "./texts";
import { RgExtenderDetailsPage } from "./unit/RgExtenderDetailsPage";

const Stack = createAppStackNavigator();

// These two bring their headers, and the pencil in them.
const devices = () => import("@quarvel/features/home-network/devices");
/**
 * Both lazy screens import the same module. The module system keeps it after the first load, so
 * opening the second page does not load it again.
 */
const DeviceDetailsPage = lazyScreen<ScreenProps<"DeviceDetailsPage">>(
  async () => (await devices()).DeviceDetailsPage,
);
const EditDeviceDetailsPage = lazyScreen<ScreenProps<"EditDeviceDetailsPage">>(
  async () => (await devices()).EditDeviceDetailsPage,
);

/**
 * Shared by all four screens. Being a function, it looks up the page's address when the options
 * are built and not when the module loads.
 */
const reportedBack = (): HeaderOptions => ({
  headerBackButtonOptions: {
    labelVisible: false,
    linkClickData: {
      linkName: "Back_Arrow",
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl: getPageUrl(PageName.MESSAGE_CENTER_MAIN),
    },
  },
});

/**
 * For the two screens that do not bring a header of their own; it adds the title and the visible
 * back button to the reported click.
 */
const internetDashboardOptionsBuilder = (title: string): HeaderOptions => ({
  ...reportedBack(),
  title,
  headerShown: true,
  headerRightShown: false,
  headerBackButtonShown: true,
});

/**
 * Parameters come in two shapes. For { screen: "DeviceDetailsPage", params: { ban } } the inner
 * params are taken, while a direct { ban } is used as it is. With no parameters, the spread below
 * yields an empty object.
 */
export default function InternetDashboardStackScreen({
  route: { params },
}: ScreenProps<"InternetDashboardStack">) {
  // Under another of the stack's screens lies the dashboard of that screen's home.
  const given = params && "screen" in params ? params.params : params;
  return (
    <Stack.Navigator initialRouteName={InternetDashboardScreens.INTERNET_DASHBOARD_PAGE}>
      <Stack.Screen
        name={InternetDashboardScreens.INTERNET_DASHBOARD_PAGE}
        component={InternetDashboardPage}
        options={internetDashboardOptionsBuilder(text("internetDashboard.title"))}
        initialParams={pageContextOf({ ...given })}
      />
      <Stack.Screen
        name={InternetDashboardScreens.INTERNET_DASHBOARD_RG_EXTENDER_DETAILS_PAGE}
        component={RgExtenderDetailsPage}
        options={internetDashboardOptionsBuilder("")}
      />
      <Stack.Screen
        name={ConnectedDevicesScreens.DEVICE_DETAILS_PAGE}
        component={DeviceDetailsPage}
        options={reportedBack()}
      />
      <Stack.Screen
        name={ConnectedDevicesScreens.EDIT_DEVICE_DETAILS_PAGE}
        component={EditDeviceDetailsPage}
        options={reportedBack()}
      />
    </Stack.Navigator>
  );
}
