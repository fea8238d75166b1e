import type { ParamsArgs, RouteParams, ScreenName } from "@quarvel/frame/navigation/screens";
import type { NavigationAction, NavigationState, PartialState } from "@react-navigation/native";

/** What analytics is told about a tapped link or button. */
export interface LinkClickData {
  linkName?: string;
  linkPosition?: string;
  linkDestinationUrl?: string;
  optionalData?: Record<string, unknown>;
}

export type { RouteParams };

interface CurrentRoute {
  name: string;
  key: string;
  params?: RouteParams;
}

type NavigationEventHandler = (event: { data: { state?: unknown } }) => void;

/** Opens, closes and inspects screens from anywhere. Calls made before a navigator is on screen do nothing. */
export interface RootNavigation {
  /**
   * Opens a screen wherever it is registered: at the root, in a tab or in a feature's stack. A screen that already
   * lies beneath is returned to. `{ screen, params }` reaches a screen inside the named navigator.
   */
  navigate<Name extends ScreenName>(name: Name, ...params: ParamsArgs<Name>): void;
  /** Goes back one screen, after reporting the given link click. */
  goBack(options?: { linkClickData?: LinkClickData }): void;
  canGoBack(): boolean;
  getCurrentRoute(): CurrentRoute | undefined;
  getCurrentRouteName(): string | undefined;
  getCurrentRouteKey(): string | undefined;
  getCurrentRouteParams<Params = RouteParams>(): Params | undefined;
  setParams(params: object): void;
  /** Opens the screen on top, even when it is already there. */
  push<Name extends ScreenName>(name: Name, ...params: ParamsArgs<Name>): void;
  pop(): void;
  popToTop(): void;
  replace<Name extends ScreenName>(name: Name, ...params: ParamsArgs<Name>): void;
  /** Takes a screen out from beneath the current one, so that going back skips it. */
  removeScreenFromState(options: {
    filterBy: { key: string | undefined };
    navigation?: RootNavigation;
  }): void;
  dispatch(action: NavigationAction): void;
  resetRoot(state: PartialState<NavigationState>): void;
  addListener(event: "state", handler: NavigationEventHandler): (() => void) | undefined;
  removeListener(event: "state", handler: NavigationEventHandler): void;
}
