/*
 * A tab navigator drawn as a segmented control above its pages. The router's state alone says
 * which tab is active: a pressed segment dispatches a jump, and the control and the pages follow
 * the new state. Visited pages stay mounted on top of one another, and `AnimatedScreen` fades
 * between them.
 */
import type { TabName } from "@quarvel/features/home-network/names";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Space } from "@quarvel/ui/design-system/tokens";
import {
  createNavigatorFactory,
  TabActions,
  TabRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { type ComponentType, type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { tabBarTestIds } from "../testIds";
import { text } from "../texts";
import { AnimatedScreen } from "./AnimatedScreen";

/** Larger labels would push the last tab out of view. */
const MAX_TEXT_SCALE = 1.5;

interface NavigatorProps {
  initialRouteName?: TabName;
  children: ReactNode;
}

/** A navigator, so that links can name a tab and other screens can read where the customer came from. */
function SegmentedTabsNavigator(props: NavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, props);
  const active = state.routes[state.index];

  // A page is loaded when it is first chosen.
  const [visited, setVisited] = useState<string[]>([]);
  // Setting a component's own state while it renders makes React render it again at once, before
  // its children, so the new page appears without waiting for an effect. The check for the key
  // ends the repetition.
  if (active && !visited.includes(active.key)) setVisited([...visited, active.key]);

  // The jump carries `target`, so it is handled by this navigator and not by another that has a
  // route of the same name.
  return render(
    <>
      <View testID={tabBarTestIds.getTabBar} style={styles.bar}>
        <SegmentedControl
          segments={state.routes.map(({ name }) => ({
            id: name,
            label: text(`devicesTab.tabs.${name as TabName}`),
          }))}
          startSegmentById={active?.name}
          onChange={({ id }) => navigation.dispatch({ ...TabActions.jumpTo(id), target: state.key })}
          shouldFitContentWidth
          isUneven
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
        />
      </View>
      <View style={styles.pages}>
        {state.routes
          .filter(({ key }) => visited.includes(key))
          .map((route) => (
            <AnimatedScreen key={route.key} isActive={route === active}>
              {descriptors[route.key]?.render()}
            </AnimatedScreen>
          ))}
      </View>
    </>,
  );
}

/**
 * The annotation narrows what the factory returns, so that a screen can only be given one of the
 * known tab names.
 */
export const SegmentedTabs: {
  Navigator: ComponentType<NavigatorProps>;
  Screen: ComponentType<{ name: TabName; component: ComponentType }>;
} = createNavigatorFactory(SegmentedTabsNavigator)();

const styles = StyleSheet.create({
  bar: { paddingHorizontal: Space.lg, paddingTop: Space.md, paddingBottom: Space.xs },
  pages: { flex: 1 },
});
