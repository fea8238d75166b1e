// Never run. The compiler must refuse each of these lines, or `npm run check` fails.
import { featureFlagsManager } from "@quarvel/core/flags";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { register } from ".";

// @ts-expect-error no such screen
rootNavigation.navigate("InAppBrowzer", { requestId: "1" });
// @ts-expect-error its parameters are missing
rootNavigation.push("InAppBrowser");
// @ts-expect-error a misspelt parameter
rootNavigation.navigate("InAppBrowser", { requestID: "1" });
// @ts-expect-error not a screen of that stack
rootNavigation.navigate("UnsupportedCustomerHandOffStack", { screen: "signin" });
// @ts-expect-error a link brings no parameters
register.screenLink("native://browser", "InAppBrowser");
// @ts-expect-error no such flag
featureFlagsManager.getFeatureFlag("SVC_ENABLE_HOME_DOMAINS");

const Browser = ({ route }: ScreenProps<"InAppBrowser">) => route.params.requestId;
register.screen("InAppBrowser", { at: "root", load: async () => ({ default: Browser }) });
// @ts-expect-error the component of another screen
register.screen("signin", { at: "root", load: async () => ({ default: Browser }) });
