/*
 * Builds the two search stacks, which differ in look but share one search box and the app's web
 * view screen. The older one fills the screen; the newer is a sheet that leaves the page beneath
 * it visible. The customer type given to a stack is handed on to its first screen as initial
 * parameters, and from there to the box.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { getWebViewScreen } from "@quarvel/frame/navigation/shared-screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { BorderRadius, BoxShadow, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ThemeProvider, useTheme } from "@react-navigation/native";
import { type PropsWithChildren, useMemo } from "react";
import { Pressable, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SearchScreenName, ZidaruduSearchScreenName } from "../names";
import { searchFlyoutTestIds } from "../testIds";
import { SearchBox } from "./SearchBox";

/**
 * Made once for the module, since a navigator created during a render would be a new component
 * each time and would lose its screens' state.
 */
const Stack = createAppStackNavigator();

export function SearchStackScreen({ route }: ScreenProps<"SEARCH_STACK_NAME">) {
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={SearchScreenName.SEARCH_BOX}
        component={SearchModal}
        initialParams={{ customerType: route.params?.customerType }}
      />
      {getWebViewScreen(Stack)}
    </Stack.Navigator>
  );
}

export function ZidaruduSearchStackScreen({ route }: ScreenProps<"ZIDARUDU_SEARCH_NAVIGATOR">) {
  // The copy below changes the background alone and is made anew when the theme changes, so other
  // renders do not hand the provider a new value.
  const theme = useTheme();
  // A stack paints the theme's ground under its screens, which would hide the page beneath the panel.
  const seeThrough = useMemo(
    () => ({ ...theme, colors: { ...theme.colors, background: "transparent" } }),
    [theme],
  );
  return (
    <ThemeProvider value={seeThrough}>
      <Stack.Navigator>
        <Stack.Screen
          name={ZidaruduSearchScreenName.SEARCH_BOX}
          component={SearchPanel}
          initialParams={{ customerType: route.params?.customerType }}
        />
        <Stack.Group screenLayout={({ children }) => <Ground>{children}</Ground>}>
          {getWebViewScreen(Stack)}
        </Stack.Group>
      </Stack.Navigator>
    </ThemeProvider>
  );
}

/**
 * Web pages opened from the sheet inherit the transparent theme as well. This gives them an opaque
 * ground, without which the page underneath would show through.
 */
const Ground = ({ children }: PropsWithChildren) => <View style={useStyles().page}>{children}</View>;

/** The older search fills the screen. */
function SearchModal({ route }: ScreenProps<"SEARCH_BOX">) {
  // The inset is padding inside the coloured view, so the ground reaches up behind the status bar
  // while the search bar starts below it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[useStyles().page, { paddingTop: top }]}>
      <SearchBox {...route.params} testID={searchFlyoutTestIds.searchModal} />
    </View>
  );
}

/** The newer one is a sheet over the page that opened it. */
function SearchPanel({ route }: ScreenProps<"ZIDARUDU_SEARCH_BOX">) {
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  // The strip above the sheet closes the search when tapped. Its height is the top inset plus a
  // fixed space, so it stays reachable below the status bar. It is hidden from screen readers and
  // the tab order because the cancel button does the same.
  return (
    <View style={styles.scrim}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={() => rootNavigation.goBack()}
        style={{ height: top + Space._3Xl }}
      />
      <View style={[styles.page, styles.sheet]}>
        <SearchBox {...route.params} testID={searchFlyoutTestIds.searchPanel} />
      </View>
    </View>
  );
}

/**
 * The sheet is used together with the page style, whose flex makes it fill whatever the strip
 * above leaves free.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  scrim: { flex: 1, backgroundColor: colors.uiGenericScrim },
  sheet: {
    paddingTop: Space.xs,
    borderTopLeftRadius: BorderRadius._24,
    borderTopRightRadius: BorderRadius._24,
    ...BoxShadow.shadowOmni,
  },
}));
