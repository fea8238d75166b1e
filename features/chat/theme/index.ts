export { type ChatTheme, chatColors, darkTheme, fonts, lightTheme, useThemeContext } from "./theme";
