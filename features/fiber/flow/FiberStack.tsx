/*
 * Builds the navigator of the purchase, from the address over plans, extras and cart to the
 * checkout. The first two pages are imported directly, the later ones are loaded when needed. The
 * service address in the session rules the whole flow: a later step opened without one goes to the
 * address page, and once an address is forgotten the flow takes itself out of the navigation
 * state.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { FiberStackScreenName as Screen } from "@quarvel/features/fiber/names";
import { FiberPdpPage } from "@quarvel/features/fiber/product";
import { pageLayout } from "@quarvel/frame/navigation/page-layout";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { lazyScreen } from "@quarvel/frame/navigation/screen-registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { type ReactElement, useEffect, useRef } from "react";
import { FiberOfferPage } from "./FiberOfferPage";
import {
  fiberAddonsNavigationHeaderOptionsBuilder,
  fiberCartNavigationHeaderOptionsBuilder,
  fiberCheckoutNavigationHeaderOptionsBuilder,
  fiberOfferNavigationHeaderOptionsBuilder,
  fiberPdpNavigationHeaderOptionsBuilder,
  fiberStackScreenNavigationHeaderOptionsBuilder,
  getStackScreenOptionsForScreen,
} from "./headers";
import { beginFiberFlow, selectFiberUserSessionServiceAddressId } from "./state";

const Stack = createAppStackNavigator();

// Each later step's code comes from its own room when it is opened.
const addOns = () => import("@quarvel/features/fiber/add-ons");
/**
 * The cart pages and the checkout all call this, but a module is loaded once and then handed out
 * again.
 */
const cart = () => import("@quarvel/features/fiber/cart");

/**
 * Keys are the screen names, and the navigator below goes through the entries. A page added here
 * is registered with no further change, under the shared header of the extras.
 */
const addOnsPages = {
  [Screen.FIBER_ADDONS_NO_LUMARO_PRO]: lazyScreen(() =>
    addOns().then((room) => room.FiberAddonsNoLumaroProPage),
  ),
  [Screen.FIBER_ADDONS_OPTIONAL_LUMARO_PRO]: lazyScreen(() =>
    addOns().then((room) => room.FiberAddonsOptionalLumaroProPage),
  ),
  [Screen.FIBER_ADDONS_INCLUDED_LUMARO_PRO]: lazyScreen(() =>
    addOns().then((room) => room.FiberAddonsIncludedLumaroProPage),
  ),
};

/**
 * Kept apart from the extras because each of these gets its options by its own name, to lie over
 * the page before it.
 */
const detailsPages = {
  [Screen.FIBER_LUMARO_PRO_DETAILS]: lazyScreen(() =>
    addOns().then((room) => room.FiberLumaroProDetailsPage),
  ),
  [Screen.FIBER_VEXLON_DETAILS]: lazyScreen(() => addOns().then((room) => room.FiberVexlonDetailsPage)),
  [Screen.FIBER_EXTENDERS_DETAILS]: lazyScreen(() => addOns().then((room) => room.FiberExtendersDetailsPage)),
};

const cartPages = {
  [Screen.FIBER_CART_SELF_INSTALL]: lazyScreen(() => cart().then((room) => room.FiberCartSelfInstallPage)),
  [Screen.FIBER_CART_TECH_INSTALL]: lazyScreen(() => cart().then((room) => room.FiberCartTechInstallPage)),
};

const FiberCheckoutPage = lazyScreen(() => cart().then((room) => room.FiberCheckoutPage));

/**
 * Object.entries gives plain strings as keys, so the cast brings the screen names back. It holds
 * as long as these objects have nothing but screens in them.
 */
const entriesOf = <Pages extends object>(pages: Pages) =>
  Object.entries(pages) as [keyof Pages, Pages[keyof Pages]][];

interface LayoutProps {
  route: { key: string; name: string };
  children: ReactElement;
}

/**
 * The address page stays outside the guard, since it is where the guard sends people. Wrapped as
 * well, it would render nothing without an address and the flow could never begin.
 */
const screenLayout = ({ children, ...screen }: LayoutProps) =>
  pageLayout({
    ...screen,
    children: screen.route.name === Screen.FIBER_OFFER ? children : <WithAddress>{children}</WithAddress>,
  });

/**
 * An empty id counts as none. As only a boolean comes out, a change from one address to another
 * doesn't set off the effects that depend on it.
 */
const useHasAddress = () => !!useAppSelector(selectFiberUserSessionServiceAddressId);

/** Every later step is about an address. Whoever opens one without it is asked first. */
function WithAddress({ children }: { children: ReactElement }) {
  const hasAddress = useHasAddress();
  // biome-ignore lint/correctness/useExhaustiveDependencies: an address that is forgotten later ends the flow
  useEffect(() => {
    // Runs on mount only. When the address goes away later, FiberStack removes the flow, and a
    // jump to the address page would work against that.
    if (!hasAddress) rootNavigation.navigate(Screen.FIBER_OFFER);
  }, []);
  // Nothing of the step is mounted without an address, so its own effects don't run before the
  // customer is sent on.
  return hasAddress ? children : null;
}

export function FiberStack({ route }: ScreenProps<"FiberBuyFlow">) {
  const { key } = route;
  const dispatch = useAppDispatch();
  // The void keeps React from taking what dispatch returns for a cleanup function.
  useEffect(() => void dispatch(beginFiberFlow()), [dispatch]);
  const hasAddress = useHasAddress();
  // Remembers the last seen state, to tell an address that was forgotten from one that was never
  // given: false to false stays on the address page, true to false ends the flow.
  const hadAddress = useRef(hasAddress);
  // The purchase was ordered: no step back from the site's checkout reaches its cart again.
  useEffect(() => {
    // The key is that of this flow's own route, so other screens in the state stay where they are.
    if (hadAddress.current && !hasAddress) rootNavigation.removeScreenFromState({ filterBy: { key } });
    // Written after the comparison; the other way round, the change could never be seen.
    hadAddress.current = hasAddress;
  }, [hasAddress, key]);
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={fiberStackScreenNavigationHeaderOptionsBuilder}
    >
      <Stack.Screen
        name={Screen.FIBER_OFFER}
        component={FiberOfferPage}
        options={fiberOfferNavigationHeaderOptionsBuilder}
      />
      <Stack.Screen
        name={Screen.FIBER_PDP}
        component={FiberPdpPage}
        options={fiberPdpNavigationHeaderOptionsBuilder}
      />
      {entriesOf(addOnsPages).map(([name, Page]) => (
        <Stack.Screen key={name} name={name} options={fiberAddonsNavigationHeaderOptionsBuilder}>
          {() => <Page />}
        </Stack.Screen>
      ))}
      {entriesOf(detailsPages).map(([name, Page]) => (
        <Stack.Screen key={name} name={name} options={getStackScreenOptionsForScreen(name)}>
          {() => <Page />}
        </Stack.Screen>
      ))}
      {entriesOf(cartPages).map(([name, Page]) => (
        <Stack.Screen key={name} name={name} options={fiberCartNavigationHeaderOptionsBuilder}>
          {() => <Page />}
        </Stack.Screen>
      ))}
      <Stack.Screen name={Screen.FIBER_CHECKOUT} options={fiberCheckoutNavigationHeaderOptionsBuilder}>
        {() => <FiberCheckoutPage />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
