/** What the kit asks of the navigation, which stands above it and hands itself in. */
export interface UiHost {
  /** Takes the top screen off its stack. */
  pop(): void;
  /** What the screen on top was opened with. */
  getCurrentRouteParams(): Record<string, unknown> | undefined;
  useRibbonHeaderHeight(): number;
}

let host: UiHost | undefined;

export function setUiHost(navigation: UiHost): void {
  host = navigation;
}

/** Without a navigation, as in a gallery, there is no screen to leave and no header. */
export const uiHost: UiHost = {
  pop: () => host?.pop(),
  getCurrentRouteParams: () => host?.getCurrentRouteParams(),
  useRibbonHeaderHeight: () => host?.useRibbonHeaderHeight() ?? 0,
};
