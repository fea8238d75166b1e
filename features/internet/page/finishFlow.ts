import type { ParamsOf, ScreenName } from "@quarvel/frame/navigation/screens";
import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";

interface Navigator {
  dispatch(action: (state: NavigationState) => CommonActions.Action): void;
}

/**
 * Puts a flow's last page in the place of its steps, so that no way back leads to a change that was made. A page that
 * lies over them by then stays in front.
 */
export function finishFlow<Name extends ScreenName>(
  navigation: Navigator,
  steps: ScreenName[],
  name: Name,
  params: ParamsOf<Name>,
): void {
  navigation.dispatch((state) => {
    const isStep = (route: { name: string }) => steps.some((step) => step === route.name);
    const first = state.routes.findIndex(isStep);
    const routes = state.routes
      .filter((route, index) => index === first || !isStep(route))
      .map((route) => (isStep(route) ? { name, params } : route)) as PartialState<NavigationState>["routes"];
    // Without the rest of the state: only what is not whole is given its initial parameters.
    return CommonActions.reset({ routes, index: routes.length - 1 });
  });
}
