import type { ScreenName } from "@quarvel/frame/navigation/screens";
import type { StackNavigationOptions } from "@react-navigation/stack";
import type { ComponentType, ReactElement } from "react";
import { type LazyComponent, lazyScreen } from "./lazyScreen";

// biome-ignore lint/suspicious/noExplicitAny: each screen has its own properties and parameters
type AnyScreen = ComponentType<any>;

/** A screen that a feature adds to a navigator it doesn't draw itself. */
export interface ScreenEntry {
  name: ScreenName;
  component?: AnyScreen;
  /** Loads the screen when it is first opened: `() => import("./screens/X").then((file) => file.X)`. */
  getComponent?: () => Promise<AnyScreen>;
  // biome-ignore lint/suspicious/noExplicitAny: a navigator hands its own kind of navigation object
  options?: StackNavigationOptions | ((args: { navigation: any; route: any }) => StackNavigationOptions);
  initialParams?: object;
  /** `navigate` returns to an open screen only if it has the same id. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen has its own parameters
  getId?: (args: { params: any }) => string | undefined;
}

/** What `createAppStackNavigator` and the navigation library's own factories return. */
export interface AnyStack {
  // biome-ignore lint/suspicious/noExplicitAny: every stack types its screens differently
  Screen: (props: any) => ReactElement | null;
}

const components = new WeakMap<ScreenEntry, AnyScreen>();

export function toScreenElements(Stack: AnyStack, entries: readonly ScreenEntry[]): ReactElement[] {
  return entries.map((entry) => {
    const { component: _, getComponent: __, ...rest } = entry;
    return <Stack.Screen key={entry.name} {...rest} component={componentOf(entry)} />;
  });
}

/** Loads a screen's code ahead. What fails here is tried again when the screen is opened. */
export async function prepareScreen(entry: ScreenEntry): Promise<void> {
  await (componentOf(entry) as Partial<LazyComponent<object>>).prepare?.().catch(() => {});
}

function componentOf(entry: ScreenEntry): AnyScreen {
  // One component for the life of the app: a new one at each drawing would forget the screen's state.
  const known = entry.component ?? components.get(entry);
  if (known) return known;
  if (!entry.getComponent) throw new Error(`Screen "${entry.name}" was registered without a component`);
  const component = lazyScreen(entry.getComponent);
  components.set(entry, component);
  return component;
}
