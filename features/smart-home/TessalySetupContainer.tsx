/*
 * Frames the smart-home screens with a header, the choice of home and a nested stack. The ban from
 * useHomeBan selects the query, and once its home has arrived, Content puts both into
 * SmartHomeContext and opens the stack at the screen that fits the home's state. Until then a
 * notice, a placeholder or an error takes the stack's place.
 */
import { WhichHome } from "@quarvel/features/home-network/sections";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { IconTypes, ModalActionHeader } from "@quarvel/ui/library/modal";
import { Notice } from "@quarvel/ui/page-pieces";
import { useMemo } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { TessalyActivity } from "./dashboard/TessalyActivity";
import { TessalyDashboard } from "./dashboard/TessalyDashboard";
import { TessalySmartDevices } from "./devices/TessalySmartDevices";
import { TessalySmartDevicesTraitsControl } from "./devices/TessalySmartDevicesTraitsControl";
import { TessalyStackScreenName as Name } from "./names";
import { CardsPlaceholder } from "./parts/CardsPlaceholder";
import { Page } from "./parts/Page";
import { TessalySmartRules } from "./rules/TessalySmartRules";
import { TessalyProgress, TessalySetup, TessalyWelcome } from "./setup/firstSteps";
import { TessalySelectDevices } from "./setup/TessalySelectDevices";
import type { SmartHome } from "./smartHome";
import { useGetSmartHomeQuery, useHomeBan } from "./state";
import { text } from "./texts";
import { SmartHomeContext } from "./useSmartHome";
import { TessalyEditMotionZone } from "./zones/TessalyEditMotionZone";
import { TessalyMotionDevicesOverview } from "./zones/TessalyMotionDevicesOverview";
import { TessalyTestMotionZone } from "./zones/TessalyTestMotionZone";

const Stack = createAppStackNavigator();

const APP_DASHBOARD_HOME = "Home";

/** The customer goes on where the service says they stopped, on whichever phone. */
const OPENS_AT = {
  notSetUp: Name.TESSALY_INITIAL,
  settingUp: Name.TESSALY_PROGRESS,
  choosing: Name.SELECT_DEVICES,
  ready: Name.TESSALY_DASHBOARD,
} as const satisfies Record<SmartHome["state"], Name>;

function goBack() {
  // With nothing to go back to, the press does nothing instead of sending the navigation an action
  // that it can't handle.
  if (rootNavigation.canGoBack()) rootNavigation.goBack();
}

export default function TessalySetupContainer() {
  const styles = useStyles();
  // Read once and handed down, so that the choice of home and the content below it agree.
  const ban = useHomeBan();
  return (
    <View style={[styles.container, { paddingTop: useSafeAreaInsets().top }]}>
      <ModalActionHeader
        leftAction={{ iconType: IconTypes.LEFT_ARROW, onPress: goBack }}
        rightAction={{
          iconType: IconTypes.CLOSE,
          onPress: () => rootNavigation.navigate(APP_DASHBOARD_HOME),
        }}
      />
      <View style={styles.home}>
        <WhichHome isCentered ban={ban} />
      </View>
      <Content ban={ban} />
    </View>
  );
}

/**
 * The order of the checks matters. A loaded home comes first, so it stays on screen during a
 * refetch and after a failed one. The missing ban comes next, because a skipped query isn't
 * fetching either and would otherwise look like a failure.
 */
function Content({ ban }: { ban: string }) {
  // Unlike data, currentData is empty as soon as the ban changes, so the previous home doesn't
  // appear under the new one.
  const { currentData: home, error, isFetching, refetch } = useGetSmartHomeQuery(ban, { skip: !ban });
  // Keeps one object until the ban or the home changes; a fresh one per render would make every
  // reader of the context render again.
  const loaded = useMemo(() => home && { ban, home }, [ban, home]);

  if (loaded) {
    // The navigator reads its initial route only on mount. The key therefore starts a new stack
    // when the ban changes, while a new state of the same home, say from choosing to ready, leaves
    // the customer on the current screen.
    return (
      <SmartHomeContext value={loaded}>
        <TessalySubStackNavigator key={ban} routeName={OPENS_AT[loaded.home.state]} />
      </SmartHomeContext>
    );
  }
  if (!ban) {
    return (
      <Page title={text("tessaly.name")}>
        <Notice
          pictogram="ConnectedHome"
          title={text("tessaly.noHome.title")}
          description={text("tessaly.noHome.text")}
        />
      </Page>
    );
  }
  // The ban is set by now, so the query has been started and refetch may be called.
  if (!isFetching) return <PageError title={text("tessaly.notLoaded")} error={error} onRetry={refetch} />;
  return (
    <Page title={text("tessaly.name")}>
      <CardsPlaceholder />
    </Page>
  );
}

/**
 * All screens are registered whatever the home's state, so that they can lead to one another;
 * routeName only decides which comes first.
 */
function TessalySubStackNavigator({ routeName }: { routeName: Name }) {
  return (
    <Stack.Navigator initialRouteName={routeName} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Name.TESSALY_INITIAL} component={TessalyWelcome} />
      <Stack.Screen name={Name.TESSALY_SETUP} component={TessalySetup} />
      <Stack.Screen name={Name.TESSALY_PROGRESS} component={TessalyProgress} />
      <Stack.Screen name={Name.SELECT_DEVICES} component={TessalySelectDevices} />
      <Stack.Screen name={Name.MOTION_DEVICES_OVERVIEW} component={TessalyMotionDevicesOverview} />
      <Stack.Screen name={Name.TEST_MOTION_ZONE} component={TessalyTestMotionZone} />
      <Stack.Screen name={Name.EDIT_MOTION_ZONE} component={TessalyEditMotionZone} />
      <Stack.Screen name={Name.TESSALY_DASHBOARD} component={TessalyDashboard} />
      <Stack.Screen name={Name.TESSALY_ACTIVITY} component={TessalyActivity} />
      <Stack.Screen name={Name.SMART_DEVICES} component={TessalySmartDevices} />
      <Stack.Screen name={Name.SMART_DEVICES_TRAITS} component={TessalySmartDevicesTraitsControl} />
      <Stack.Screen name={Name.SMART_RULES} component={TessalySmartRules} />
    </Stack.Navigator>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  container: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
  home: { paddingHorizontal: Space.lg },
}));
