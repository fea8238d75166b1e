import { useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { StatusBar } from "react-native";

interface StatusBarSignsProps {
  /** What lies behind them is dark in both schemes, like the ribbon. */
  isOnDark?: boolean;
}

/** Keeps the phone's clock and battery readable over what fills the screen. The one that was drawn last decides. */
export function StatusBarSigns({ isOnDark = false }: StatusBarSignsProps) {
  const isDarkMode = useIsDarkMode();
  return <StatusBar barStyle={isOnDark || isDarkMode ? "light-content" : "dark-content"} />;
}
