import type { ParamsOf, ScreenName } from "@quarvel/frame/navigation/screens";
import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";

interface Navigator {
  dispatch(action: (state: NavigationState) => CommonActions.Action): void;
}

/** Opens a flow's last page in the place of its steps, so that no way back leads to a change that was made. */
export function finishFlow<Name extends ScreenName>(
  navigation: Navigator,
  steps: ScreenName[],
  name: Name,
  params: ParamsOf<Name>,
): void {
  navigation.dispatch((state) => {
    const beneath = state.routes.filter((route) => !steps.some((step) => step === route.name));
    const routes = [...beneath, { name, params }] as PartialState<NavigationState>["routes"];
    // Without the rest of the state: only what is not whole is given its initial parameters.
    return CommonActions.reset({ routes, index: beneath.length });
  });
}
