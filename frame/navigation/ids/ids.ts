export const RootScreensName = {
  HOME_TABS: "MainPage",
} as const;

/** Screens find the main bottom tabs among their parent navigators by this id. */
export const WAY_FINDER_TAB_NAVIGATOR_ID = "VovOvavazTabNavigator";
