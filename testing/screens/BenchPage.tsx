import { Live } from "@quarvel/core/config";
import { getTabSharedScreens, getZidaruduTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

/** The root screen that stands in the main page's place. */
export const BENCH_PAGE = "BenchPage";
/** Where a test begins, and where going back from its screen ends. */
export const START = "Start";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    [BENCH_PAGE]: undefined;
    [START]: undefined;
  }
}

export const shownAtStart = new Live<ReactNode>(null);

const Stack = createAppStackNavigator();

/** A tab without a feature of its own: it loads nothing, and holds the screens that all tabs share. */
export function BenchPage() {
  return (
    <Stack.Navigator>
      <Stack.Screen name={START} component={Start} options={{ headerShown: false }} />
      {getTabSharedScreens(Stack)}
      {getZidaruduTabSharedScreens(Stack)}
    </Stack.Navigator>
  );
}

function Start() {
  const { uiRibbonBackgroundGray } = useColors();
  return <View style={{ flex: 1, backgroundColor: uiRibbonBackgroundGray }}>{shownAtStart.useValue()}</View>;
}
