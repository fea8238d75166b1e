// For the tests of navigation itself, whose screens are made up and so are not among `Screens`.
import type { HeaderOptions, ScreenOptionsBuilder } from "@quarvel/frame/navigation/headers/registry";
import { type RootNavigation, rootNavigation } from "@quarvel/frame/navigation/root";
import { type AppStack, createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { ComponentType, ReactElement } from "react";

type Opening = "navigate" | "push" | "replace";

/**
 * `Screen` is dropped from `AppStack` before it is declared anew, because an interface may not
 * widen the props of a member it inherits.
 */
interface MadeUpStack extends Omit<AppStack, "Screen"> {
  Screen: (props: {
    name: string;
    component: ComponentType;
    options?: HeaderOptions | ScreenOptionsBuilder;
    initialParams?: object;
  }) => ReactElement | null;
}

/**
 * The cast changes types alone, so tests run on the navigator that `createAppStackNavigator`
 * builds.
 */
export const createMadeUpStack = () => createAppStackNavigator() as MadeUpStack;

/**
 * The same object as `rootNavigation`, not a copy. Its opening methods are omitted first, since a
 * plain intersection would keep their strict signatures as overloads beside the loose ones.
 */
export const madeUpNavigation = rootNavigation as Omit<RootNavigation, Opening> &
  Record<Opening, (name: string, params?: object) => void>;
