/*
 * Runs a trade-in's steps in a nested stack and gives them callbacks that close the hosting screen
 * before they report back. The starting route decides the first step, its params and the phone put
 * into the store. From there each step gets its route's params with `goToNextStep`, while the
 * labels and the wrapped callbacks reach it through `TradeInContext`.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { PopupModalProvider } from "@quarvel/ui/library/popup";
import { type ComponentType, useContext, useEffect, useMemo, useRef } from "react";
import { TradeInStack } from "./names";
import { setTradeInTarget } from "./state";
import { TradeInContext } from "./TradeInContext";
import type { GoToNextStep, TradeInFlowParams, TradeInParent, TradeInStepProps } from "./types";

/**
 * Each key that is present becomes one screen of the stack, so a generation lists just the steps
 * it has.
 */
export type TradeInPages = Partial<Record<TradeInStack, ComponentType<TradeInStepProps>>>;

type StepScreen = Pick<ScreenProps<TradeInStack>, "route" | "navigation">;

interface TradeInStepsProps extends Pick<TradeInFlowParams, "initialRoute"> {
  pages: TradeInPages;
  /** `close` leaves the trade-in from any step. */
  header: (screen: StepScreen & { close: () => void }) => HeaderOptions;
}

const Stack = createAppStackNavigator();

/**
 * The steps of one generation in a stack of their own. They leave each other by `goToNextStep` alone, as the stacks
 * share their names. A finished trade-in closes the screen that hosts them.
 */
export function TradeInSteps({ initialRoute, pages, header }: TradeInStepsProps) {
  const host = useOwnPage();
  const parent = useContext(TradeInContext);
  // A ref, so that the mark outlives renders and a rebuilt `steps`. Submit, decline and close
  // share it: the first one wins and later ones do nothing.
  const isLeft = useRef(false);
  const begin = typeof initialRoute === "string" ? { routeName: initialRoute } : initialRoute;
  // A bare name becomes `{ routeName }` without params; no route at all starts at the IMEI page.
  const { routeName = TradeInStack.IMEI_PAGE, navigationArgs } = begin ?? {};

  const steps = useMemo(() => {
    const leave = (andThen?: () => void) => {
      // Two presses can come before the screen has gone.
      if (isLeft.current) return;
      isLeft.current = true;
      host.close();
      andThen?.();
    };
    const shared: TradeInParent = {
      ...parent,
      // Without the parent's `onSubmit` the screen still closes, whereas a missing `onDecline`
      // stays missing for the steps to see.
      onSubmit: (...result) => leave(() => parent.onSubmit?.(...result)),
      onDecline: parent.onDecline && (() => leave(parent.onDecline)),
    };
    return { shared, close: () => leave() };
  }, [host, parent]);

  // Params without a phone empty the target, so that one from an earlier trade-in does not linger
  // in the store.
  useEffect(() => setTradeInTarget(navigationArgs?.modelDetails ?? {}), [navigationArgs]);

  return (
    <TradeInContext value={steps.shared}>
      <PopupModalProvider>
        <Stack.Navigator
          initialRouteName={routeName}
          screenOptions={(screen) => header({ ...screen, close: steps.close })}
        >
          {(Object.keys(pages) as TradeInStack[]).map((name) => (
            <Stack.Screen
              key={name}
              name={name}
              initialParams={name === routeName ? navigationArgs : undefined}
            >
              {({ route, navigation }) => <Step Page={pages[name]} route={route} navigation={navigation} />}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </PopupModalProvider>
    </TradeInContext>
  );
}

function Step({ Page, route, navigation }: StepScreen & { Page?: TradeInPages[TradeInStack] }) {
  const { goOn } = useOwnPage();
  const goToNextStep: GoToNextStep = (routeName, params) =>
    void goOn(() => navigation.push(routeName, params));
  // `goToNextStep` comes last to win over a route param of that name. A name without a page draws
  // nothing.
  return Page && <Page routeParams={{ ...route.params, goToNextStep }} />;
}
