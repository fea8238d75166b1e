/*
 * Joins the library's stack router to its stack view, with the app's header options translated in
 * between. The builder turns the screens given as children into state and descriptors, two hooks
 * act on the resulting navigation object, and `StackView` draws the translated descriptors.
 * Features don't use the component itself but the factory exported at the end.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { toStackOptions } from "@quarvel/frame/navigation/headers/screen";
import { pageLayout } from "@quarvel/frame/navigation/page-layout";
import { useBackClickAnalytics } from "@quarvel/frame/navigation/root";
import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useLocale,
  useNavigationBuilder,
} from "@react-navigation/native";
import { type StackNavigationEventMap, StackView } from "@react-navigation/stack";
import { type ComponentProps, useMemo } from "react";
import type { AppStack, AppStackNavigatorProps } from "./types";
import { useHiddenTabBar } from "./useHiddenTabBar";
import { usePopToTopOnTabPress } from "./usePopToTopOnTabPress";

type StackViewProps = ComponentProps<typeof StackView>;

/** The library's stack, with the app's header over every screen and page changes told to analytics. */
function AppStackNavigator({
  id,
  initialRouteName,
  children,
  layout,
  screenListeners,
  screenOptions,
  screenLayout = pageLayout,
  ...rest
}: AppStackNavigatorProps) {
  const { direction } = useLocale();
  // The caller's listeners pass through the analytics hook before the builder gets them. A
  // `screenLayout` from the caller replaces `pageLayout`, it is not put around it.
  const { state, describe, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    HeaderOptions,
    StackNavigationEventMap
  >(StackRouter, {
    id,
    initialRouteName,
    children,
    layout: layout as never,
    screenListeners: useBackClickAnalytics(screenListeners),
    screenOptions,
    screenLayout: screenLayout as never,
  });
  usePopToTopOnTabPress(navigation);
  // Only the parameters of the route in front count: with `index` 1, those of the second route.
  useHiddenTabBar(navigation, state.routes[state.index]?.params);

  const view = useMemo(() => {
    const withStackOptions = (descriptor: ReturnType<typeof describe>) => ({
      ...descriptor,
      options: toStackOptions(descriptor, descriptor.options),
    });
    const translated = Object.entries(descriptors).map(([key, descriptor]) => [
      key,
      withStackOptions(descriptor),
    ]);
    // The view can also ask `describe` for a route by itself, so both ways must translate, or such
    // a route would come with header options the view doesn't know.
    return {
      descriptors: Object.fromEntries(translated) as StackViewProps["descriptors"],
      describe: ((route, placeholder) =>
        withStackOptions(describe(route, placeholder))) as StackViewProps["describe"],
    };
  }, [descriptors, describe]);

  return render(
    <StackView {...rest} {...view} direction={direction} state={state} navigation={navigation} />,
  );
}

const createNavigator = createNavigatorFactory(AppStackNavigator);

/** A feature's stack: called once, when the feature's file loads. */
export const createAppStackNavigator = (): AppStack => createNavigator() as unknown as AppStack;
