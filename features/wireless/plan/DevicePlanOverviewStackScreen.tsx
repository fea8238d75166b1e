/*
 * Hosts the plan overview and the plan details in a nested stack and tells both which line they
 * are about. The parameters of the stack's route become a line, LineContext carries it past the
 * navigator to the two pages, and PlanPage passes it through OfLine before it builds the page. The
 * details page can also take the line from its own route.
 */
import { LinePagePlaceholder, lineOfParams, OfLine, type PageLine } from "@quarvel/features/wireless/line";
import {
  DEVICE_PLAN_DETAILS_SKELETON,
  DEVICE_PLAN_OVERVIEW_SKELETON,
  DevicePlanOverviewScreens,
} from "@quarvel/features/wireless/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { NavProtectionFooter } from "@quarvel/ui/design-system/nav-protection";
import { createContext, useContext, useMemo } from "react";
import { View } from "react-native";
import { devicePlanDetailsOptionsBuilder, devicePlanOverviewOptionsBuilder } from "./headers";
import { PlanOverviewPageSkeletonTestId } from "./testIds";
import { text } from "./texts";

const Stack = createAppStackNavigator();

/**
 * Both headers are transparent (see planHeader) and so take no room in the layout; without
 * padding, the content would start underneath them.
 */
const UNDER_HEADER = { addHeaderHeightPadding: true };

// Not the screens' initial parameters: those would stay when a link names another line while the stack is open.
const LineContext = createContext(lineOfParams());

export function DevicePlanOverviewStackScreen({
  route,
}: Pick<ScreenProps<"devicePlanOverviewStack">, "route">) {
  // Keeps the same context value until the route's parameters change. A new object on each render
  // would make both pages render again for nothing.
  const line = useMemo(() => lineOfParams(route.params), [route.params]);
  return (
    <LineContext value={line}>
      <Stack.Navigator initialRouteName={DevicePlanOverviewScreens.DEVICE_PLAN_OVERVIEW_MAIN_SCREEN}>
        <Stack.Screen
          name={DevicePlanOverviewScreens.DEVICE_PLAN_OVERVIEW_MAIN_SCREEN}
          component={DevicePlanOverviewPage}
          options={devicePlanOverviewOptionsBuilder}
          initialParams={UNDER_HEADER}
        />
        <Stack.Screen
          name={DevicePlanOverviewScreens.DEVICE_PLAN_DETAILS_SCREEN}
          component={DevicePlanDetailsPage}
          options={devicePlanDetailsOptionsBuilder}
          initialParams={UNDER_HEADER}
        />
      </Stack.Navigator>
    </LineContext>
  );
}

/**
 * Relies on the context alone; the parameters of its own route have no say in the line.
 */
const DevicePlanOverviewPage = () => (
  <PlanPage pageName={DEVICE_PLAN_OVERVIEW_SKELETON} line={useContext(LineContext)} />
);

/** Where the link named no line, it is the one that was chosen on the page beneath, whose button hands it over. */
function DevicePlanDetailsPage({ route }: ScreenProps<"devicePlanDetailsScreen">) {
  // The context wins over the route: if the link named one line and the route's parameters
  // another, the link's line is shown. The route counts only when the context has no line number.
  const named = useContext(LineContext);
  const line = named.lineNumber ? named : lineOfParams(route.params);
  return <PlanPage pageName={DEVICE_PLAN_DETAILS_SKELETON} line={line} />;
}

/**
 * Shared by both pages, which differ only in the page name and in how they find their line.
 * `known` may come without a line number, so the page gets the line that OfLine hands to the
 * function, not `known` itself.
 */
function PlanPage({ pageName, line: known }: { pageName: string; line: PageLine }) {
  return (
    <OfLine line={known}>
      {(line) => (
        <SkeletonPage
          pageName={pageName}
          pageParams={line}
          screenBackgroundColor="uiRibbonBackgroundWhite"
          firstPageLoader={Placeholder}
          footer={NavProtectionFooter}
          errorTitle={text("devicePlan.notLoaded")}
        />
      )}
    </OfLine>
  );
}

const Placeholder = () => (
  <View testID={PlanOverviewPageSkeletonTestId}>
    <LinePagePlaceholder heights={[64, 200, 280]} />
  </View>
);
