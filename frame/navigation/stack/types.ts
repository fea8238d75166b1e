/*
 * Describes a stack navigator whose screens are tied to the app's list of screen names. The name
 * given to a `Screen` decides which component, params and header options it accepts.
 */
import type {
  HeaderBuilder,
  HeaderOptions,
  ScreenOptionsBuilder,
} from "@quarvel/frame/navigation/headers/registry";
import type { ParamsOf, ScreenName, ScreenProps } from "@quarvel/frame/navigation/screens";
import type { StackNavigatorProps } from "@react-navigation/stack";
import type { ComponentType, ReactElement, ReactNode } from "react";

export interface AppStackNavigatorProps
  extends Omit<StackNavigatorProps, "screenOptions" | "initialRouteName"> {
  initialRouteName?: ScreenName;
  screenOptions?: HeaderOptions | ScreenOptionsBuilder;
}

interface AppStackScreenProps<Name extends ScreenName> {
  name: Name;
  /**
   * `NoInfer` leaves `name` alone to settle `Name`. Without it a component for another screen
   * could widen `Name` instead of failing to compile.
   */
  component?: ComponentType<ScreenProps<NoInfer<Name>>>;
  children?: (props: ScreenProps<NoInfer<Name>>) => ReactNode;
  options?: HeaderOptions | HeaderBuilder<NoInfer<Name>>;
  initialParams?: Partial<ParamsOf<NoInfer<Name>>>;
  listeners?: object;
  navigationKey?: string;
}

export interface AppStack {
  Navigator: ComponentType<AppStackNavigatorProps>;
  /**
   * Generic on the call, not on the stack, so that each screen element is checked against its own
   * name.
   */
  Screen: <Name extends ScreenName>(props: AppStackScreenProps<Name>) => ReactElement | null;
  Group: (props: {
    children: ReactNode;
    screenOptions?: HeaderOptions | ScreenOptionsBuilder;
    screenLayout?: (screen: { children: ReactElement }) => ReactElement;
    navigationKey?: string;
  }) => ReactElement | null;
}
