/*
 * Draws the picture for a special offer: the one at iconUri if there is one, otherwise a built-in
 * drawing. Both come in the same size and link colour, so the layout around them doesn't depend on
 * which is used.
 */
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { SvgUriSupportFallback } from "@quarvel/ui/library/images/remote";
import type { StyleProp, ViewStyle } from "react-native";
import { SvgXml } from "react-native-svg";

/** A banknote. */
export const defaultSpecialOfferIcon = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="${color}" fill-rule="evenodd" d="M3 5h18a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1V6a1 1 0 0 1 1-1Zm.5 1.5v11h17v-11h-17Z"/><path fill="none" stroke="${color}" stroke-width="1.5" stroke-linecap="round" d="M12 8v8M14 9.8c-.4-.5-1.100-.8-2-.8-1.200 0-2 .600-2 1.500 0 2 4 1 4 3 0 .900-.8 1.500-2 1.500-.9 0-1.600-.3-2-.8"/></svg>`;

interface SpecialOfferIconProps {
  iconUri?: string;
  customStyle?: StyleProp<ViewStyle>;
}

/**
 * The colour is written straight into the SVG text, as fill and as stroke, so it must be a string
 * that SVG understands.
 */
export function SpecialOfferIconWithDefaultFallback({ iconUri, customStyle }: SpecialOfferIconProps) {
  const color = useColors("iconLink");
  const size = IconSize._MD;
  // An empty address counts as none. RewardBanner passes no iconUri and so gets the built-in
  // drawing.
  if (!iconUri) {
    return <SvgXml xml={defaultSpecialOfferIcon(color)} width={size} height={size} style={customStyle} />;
  }
  return (
    <SvgUriSupportFallback
      uri={iconUri}
      fill={color}
      width={size}
      height={size}
      containerStyle={customStyle}
    />
  );
}
