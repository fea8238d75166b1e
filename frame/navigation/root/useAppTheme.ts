import { DarkColor, LightColor, type Palette, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { DarkTheme, DefaultTheme, type Theme } from "@react-navigation/native";

// Behind every page lies the colour that most pages have: it shows at the header's round corner and while they load.
const themed = (theme: Theme, { graysBlack, uiRibbonBackgroundGray }: Palette): Theme => ({
  ...theme,
  colors: { ...theme.colors, primary: graysBlack, background: uiRibbonBackgroundGray },
});

const lightTheme = themed(DefaultTheme, LightColor);
const darkTheme = themed(DarkTheme, DarkColor);

export const useAppTheme = (): Theme => (useIsDarkMode() ? darkTheme : lightTheme);
