import type { StackScreenProps } from "@react-navigation/stack";

/**
 * Every screen by its route name, with what it is opened with. Each room adds its own:
 *
 *     declare module "@quarvel/frame/navigation/screens" {
 *       interface Screens {
 *         WifiList: undefined;
 *         WifiEdit: { wifiId: string };
 *         WifiStack: Nested<"WifiList" | "WifiEdit">;
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the rooms fill it
export interface Screens {}

// biome-ignore lint/suspicious/noExplicitAny: the parameters of a screen that is not known by name
export type RouteParams = Record<string, any>;

/** Stands for every name that no compiler has seen. */
type ServerScreen = "(named by the server)";

/** The door for a name that comes with data. Going to one that the app doesn't have does nothing. */
export const screenFromServer = (name: string) => name as ServerScreen;

export type ScreenName = keyof Screens | ServerScreen;

/** What the frame reads from the parameters of any screen. */
interface FrameParams {
  shouldHideTabBar?: boolean;
  addHeaderHeightPadding?: boolean;
}

export type ParamsOf<Name extends ScreenName> = Name extends keyof Screens
  ? WithFrameParams<Screens[Name]>
  : RouteParams | undefined;

type WithFrameParams<Params> = [Params] extends [undefined]
  ? FrameParams | undefined
  : (Params & FrameParams) | Extract<Params, undefined>;

/** What follows the name in a call: parameters can be left out only where the screen does without. */
export type ParamsArgs<Name extends ScreenName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

export type ScreenWithoutParams = {
  [Name in ScreenName]: undefined extends ParamsOf<Name> ? Name : never;
}[ScreenName];

/** The parameters of a screen that draws a stack: which of its screens to open, and with what. */
export type Nested<Name extends ScreenName> = Name extends unknown
  ? { screen: Name; initial?: boolean } & (undefined extends ParamsOf<Name>
      ? { params?: ParamsOf<Name> }
      : { params: ParamsOf<Name> })
  : never;

/** The `route` and `navigation` that a screen and its header builder get. */
export type ScreenProps<Name extends ScreenName> = StackScreenProps<
  { [Each in ScreenName]: ParamsOf<Each> },
  Name
>;

/**
 * How the phone tests open a screen that needs parameters, or another customer than `jane`. A room lists them in
 * its `screens.samples.ts`; a screen without one is opened without parameters.
 */
export type ScreenSample = {
  [Name in ScreenName]: { screen: Name; params?: ParamsOf<Name>; customer?: string };
}[ScreenName];
