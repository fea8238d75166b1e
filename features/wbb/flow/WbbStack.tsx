/*
 * Builds the stack navigator for the flow's steps. Importing the module also has a side effect: it
 * hands selectIndividualId to the payments feature before any screen is drawn. The product screens
 * are bundled with the stack, while configuration, boosters, checkout and confirmation arrive by
 * dynamic import. A screen that cannot be drawn does not fail alone: its boundary ends the flow as
 * a whole.
 */
import { provideIndividualId } from "@quarvel/features/payments/add-flow";
import { onChangeStateSendPageLoadAnalytics } from "@quarvel/features/wbb/analytics";
import { selectIndividualId } from "@quarvel/features/wbb/feed";
import { WbbStackScreenName as Screen } from "@quarvel/features/wbb/names";
import {
  ProductDetailsInfoPage,
  ProductDetailsPage,
  SpecificationsPage,
} from "@quarvel/features/wbb/product";
import { pageLayout } from "@quarvel/frame/navigation/page-layout";
import { lazyScreen } from "@quarvel/frame/navigation/screen-registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { ReactElement } from "react";
import { FlowBoundary } from "./endFlow";
import {
  configurationHeader,
  pdpInfoOptionsBuilder,
  specificationsOptionsBuilder,
  veloraBuyflowOptionsBuilder,
  wbbCheckoutOptionsBuilder,
  wbbConfirmationOptionsBuilder,
} from "./headers";

// A new buyer's card is kept under this id until the order makes the account.
provideIndividualId(selectIndividualId);

const Stack = createAppStackNavigator();

// Each later step's code comes from its own room when it is opened.
const configuration = () => import("@quarvel/features/wbb/configuration");
/**
 * Shares one loader with BoostersStack, because both components live in the same module; import()
 * of a module that has already loaded gives back the same instance.
 */
const Configuration = lazyScreen<ScreenProps<"WbbConfiguration">>(() =>
  configuration().then((room) => room.WbbConfiguration),
);
const BoostersStack = lazyScreen<ScreenProps<"WbbBoostersStack">>(() =>
  configuration().then((room) => room.WbbBoostersStack),
);
const Checkout = lazyScreen<ScreenProps<"WbbCheckout">>(() =>
  import("@quarvel/features/wbb/checkout").then((room) => room.WbbCheckout),
);
const Confirmation = lazyScreen<ScreenProps<"WbbConfirmation">>(() =>
  import("@quarvel/features/wbb/confirmation").then((room) => room.WbbConfirmation),
);

interface LayoutProps {
  route: { key: string; name: string };
  children: ReactElement;
}

/**
 * Wraps the children alone, so the boundary lies inside the page layout. Its fallback calls the
 * endFlow found in EndFlowContext, which is why this stack has to be rendered below that provider.
 */
const screenLayout = ({ children, ...screen }: LayoutProps) =>
  pageLayout({ ...screen, children: <FlowBoundary>{children}</FlowBoundary> });

/**
 * The order counts for the first entry: WBB_HOME is where the navigator starts when the params
 * name no screen.
 */
export const WbbStack = () => (
  <Stack.Navigator
    screenLayout={screenLayout}
    screenListeners={{ state: onChangeStateSendPageLoadAnalytics }}
  >
    <Stack.Screen
      name={Screen.WBB_HOME}
      component={ProductDetailsPage}
      options={veloraBuyflowOptionsBuilder}
    />
    <Stack.Screen
      name={Screen.WBB_PDP_INFO}
      component={ProductDetailsInfoPage}
      options={pdpInfoOptionsBuilder}
    />
    <Stack.Screen
      name={Screen.WBB_SPECIFICATIONS}
      component={SpecificationsPage}
      options={specificationsOptionsBuilder}
    />
    <Stack.Screen name={Screen.WBB_CONFIGURATION} component={Configuration} options={configurationHeader} />
    <Stack.Screen name={Screen.BOOSTERS_STACK} component={BoostersStack} options={{ headerShown: false }} />
    <Stack.Screen name={Screen.WBB_CHECKOUT} component={Checkout} options={wbbCheckoutOptionsBuilder} />
    <Stack.Screen
      name={Screen.WBB_CONFIRMATION}
      component={Confirmation}
      options={wbbConfirmationOptionsBuilder}
    />
  </Stack.Navigator>
);
