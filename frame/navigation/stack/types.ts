import type { HeaderOptions, ScreenOptionsBuilder } from "@quarvel/frame/navigation/headers/registry";
import type { StackNavigatorProps } from "@react-navigation/stack";
import type { ComponentType, ReactElement, ReactNode } from "react";

// biome-ignore lint/suspicious/noExplicitAny: each screen has its own properties and parameters
type AnyScreen = ComponentType<any>;

export interface AppStackNavigatorProps extends Omit<StackNavigatorProps, "screenOptions"> {
  screenOptions?: HeaderOptions | ScreenOptionsBuilder;
}

export interface AppStackScreenProps {
  name: string;
  component?: AnyScreen;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  children?: (props: any) => ReactNode;
  options?: HeaderOptions | ScreenOptionsBuilder;
  initialParams?: object;
  listeners?: object;
  getId?: (args: { params: Record<string, unknown> | undefined }) => string | undefined;
  navigationKey?: string;
}

export interface AppStack {
  Navigator: ComponentType<AppStackNavigatorProps>;
  Screen: (props: AppStackScreenProps) => ReactElement | null;
  Group: (props: {
    children: ReactNode;
    screenOptions?: HeaderOptions | ScreenOptionsBuilder;
    navigationKey?: string;
  }) => ReactElement | null;
}
