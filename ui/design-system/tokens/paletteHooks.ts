import { useFontScale, useIsDark } from "@quarvel/platform/appearance";
import { useMemo } from "react";
import { StyleSheet } from "react-native";

type NamedStyles<Styles> = StyleSheet.NamedStyles<Styles> | StyleSheet.NamedStyles<unknown>;

/** The hooks through which components read a palette; they follow the device's scheme and font scale. */
export function createPaletteHooks<Key extends string>(
  light: Readonly<Record<Key, string>>,
  dark: Readonly<Record<Key, string>>,
) {
  type Colors = Readonly<Record<Key, string>>;
  const lightAppearance = { colors: light, isDarkMode: false };
  const darkAppearance = { colors: dark, isDarkMode: true };

  function useAppearance() {
    return useIsDark() ? darkAppearance : lightAppearance;
  }

  /** Without a key the whole palette, with one key its colour, with several a list in their order. */
  function useColors(): Colors;
  function useColors(key: Key): string;
  function useColors<const Keys extends readonly [Key, Key, ...Key[]]>(
    ...keys: Keys
  ): { [Index in keyof Keys]: string };
  function useColors(...keys: Key[]) {
    const { colors } = useAppearance();
    const [first, second] = keys;
    if (!first) return colors;
    return second ? keys.map((key) => colors[key]) : colors[first];
  }

  function useStylesWithColors<Styles extends NamedStyles<Styles>>(
    createStyles: (colors: Colors, fontScale: number) => Styles & StyleSheet.NamedStyles<unknown>,
  ): Styles {
    const { colors } = useAppearance();
    const fontScale = useFontScale();
    return useMemo(
      () => StyleSheet.create<Styles>(createStyles(colors, fontScale)),
      [createStyles, colors, fontScale],
    );
  }

  /** Turns a style factory into a hook that gives its styles. Call it once, beside the component. */
  function getStylesWithColorsHook<Styles extends NamedStyles<Styles>>(
    createStyles: (colors: Colors, fontScale: number) => Styles & StyleSheet.NamedStyles<unknown>,
  ) {
    return () => useStylesWithColors<Styles>(createStyles);
  }

  return { useAppearance, useColors, useStylesWithColors, getStylesWithColorsHook };
}
