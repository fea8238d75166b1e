import type { LinkClickData } from "@quarvel/frame/navigation/root";
import type { ScreenName, ScreenProps } from "@quarvel/frame/navigation/screens";
import type { ThemePalette } from "@quarvel/ui/theme";
import type { StackNavigationOptions } from "@react-navigation/stack";
import type { ComponentType } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import type { HeaderButtonsMap } from "./headerButtonsMap";

export interface HeaderBackButtonOptions {
  /** False shows the arrow alone. */
  labelVisible?: boolean;
  /** Replaces going back. */
  onPress?: () => void;
  /** Reported when the button is pressed. */
  linkClickData?: LinkClickData;
  style?: StyleProp<ViewStyle>;
  tintColor?: string;
}

export interface HeaderButtonStyles {
  container?: ViewStyle;
  icon?: { color?: string; width?: number; height?: number };
}

export interface HeaderButtonOptions {
  hideButton?: boolean;
  styleBuilder?: (colors: ThemePalette) => HeaderButtonStyles;
}

export interface HeaderRightButtonProps {
  text?: string;
  onPress?: () => void;
  Icon?: ComponentType<{ width?: number; height?: number; color?: string }>;
  maxFontSizeMultiplier?: number;
  style?: StyleProp<TextStyle>;
  disabled?: boolean;
}

export interface HeaderButtonsOptions extends Partial<Record<HeaderButtonsMap, HeaderButtonOptions>> {
  hideAllButtons?: boolean;
  /** One button of the screen's own. */
  customButton?: HeaderRightButtonProps;
}

/** The options of a screen: the stack's own and those that the app's header reads. */
export interface HeaderOptions extends Omit<StackNavigationOptions, "header"> {
  /** Replaces the whole header. */
  header?: StackNavigationOptions["header"];
  headerRightShown?: boolean;
  headerLeftShown?: boolean;
  /** Unless set, a back button shows when there is a screen to go back to. */
  headerBackButtonShown?: boolean;
  headerBackButtonOptions?: HeaderBackButtonOptions;
  headerButtonsOptions?: HeaderButtonsOptions;
  canGoBack?: boolean;
  /** The screen draws its own header, or none: the ribbon stays away. */
  shouldReplaceHeader?: boolean;
  shouldUseTapthroughFix?: boolean;
  shouldHideBlurView?: boolean;
  headerBackTitleVisible?: boolean;
  animationEnabled?: boolean;
}

export interface ScreenOptionsArgs {
  // biome-ignore lint/suspicious/noExplicitAny: the screens of every navigator get their options here
  navigation: any;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  route: any;
}

export type ScreenOptionsBuilder = (args: ScreenOptionsArgs) => HeaderOptions;

/** The header of one screen, whose parameters it knows. */
export type HeaderBuilder<Name extends ScreenName> = (screen: ScreenProps<Name>) => HeaderOptions;
