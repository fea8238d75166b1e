import { darkModeColorsDeprecated, lightModeColorsDeprecated, useIsDarkMode } from "@quarvel/ui/theme";
import { DarkTheme, DefaultTheme, type Theme } from "@react-navigation/native";

const lightTheme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: lightModeColorsDeprecated.BLACK },
};
const darkTheme: Theme = {
  ...DarkTheme,
  colors: { ...DarkTheme.colors, primary: darkModeColorsDeprecated.BLACK },
};

export const useAppTheme = (): Theme => (useIsDarkMode() ? darkTheme : lightTheme);
