import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { useAppTheme } from "@quarvel/frame/navigation/root";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import {
  NavigationContainer,
  type NavigationContainerRefWithCurrent,
  NavigationIndependentTree,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { StyleSheet, View } from "react-native";
import { createCloseButtonLinkClickAnalyticIDs } from "./analyticsIds";
import { MissingInfo } from "./form/MissingInfo";
import { InfoVerification } from "./pin/InfoVerification";
import { type MissingInfoRoutes, MissingInfoScreens, useMissingInfoStep } from "./step";

const Stack = createStackNavigator<MissingInfoRoutes>();

interface MissingInfoStackNavProps {
  navigationRef: NavigationContainerRefWithCurrent<MissingInfoRoutes>;
}

/** Apart from the app's navigation: the page beneath stays where it is. */
export function MissingInfoStackNav({ navigationRef }: MissingInfoStackNavProps) {
  const theme = useAppTheme();
  const background = useColors("uiContainersFullWidth");
  return (
    <NavigationIndependentTree>
      <NavigationContainer
        ref={navigationRef}
        theme={{ ...theme, colors: { ...theme.colors, background } }}
        documentTitle={{ enabled: false }}
      >
        <Stack.Navigator
          screenOptions={{
            header: () => <MissingInfoHeader />,
            cardStyle: { flex: 1 },
            gestureEnabled: false,
          }}
        >
          <Stack.Screen
            name={MissingInfoScreens.MISSING_INFO}
            component={MissingInfo}
            initialParams={{ pinCodeVerified: false }}
          />
          <Stack.Screen name={MissingInfoScreens.PIN_VERIFICATION} component={InfoVerification} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}

function MissingInfoHeader() {
  const { analyticsPageIdOriginator, onClose } = useMissingInfoStep();
  const { linkClick } = useWbbAnalytics();
  return (
    <View style={styles.header}>
      <CloseButton
        testID="missingInfoCloseBtnTestId"
        customContainerStyle={styles.close}
        onPress={() => {
          linkClick(createCloseButtonLinkClickAnalyticIDs(analyticsPageIdOriginator));
          onClose();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: "flex-start", paddingHorizontal: Space.md },
  close: { width: 44, height: 44, padding: 0, paddingTop: 0, alignItems: "center", justifyContent: "center" },
});
