import type { TextProps } from "react-native";

type ScalingProps = Pick<TextProps, "allowFontScaling" | "maxFontSizeMultiplier">;

/** Phones enlarge texts themselves. */
export function useTextScale(_props: ScalingProps): number {
  return 1;
}

/** Names the whole page. */
export const pageTitle: object = {};

/** What a text needs on this surface beyond its own properties. */
export function surfaceProps(_props: TextProps): TextProps {
  return {};
}
