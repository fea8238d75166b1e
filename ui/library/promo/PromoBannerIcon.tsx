/*
 * Picks the picture beside an offer: none when it is switched off, a remote SVG when a path is
 * given, and otherwise the built-in offer picture.
 */
import { prodUrl } from "@quarvel/core/config";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { SvgUriSupportFallback, SvgUriSupportFallbackMemoized } from "@quarvel/ui/library/images/remote";
import { Spacing } from "@quarvel/ui/theme";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { OfferSVG } from "./promoPictures";

type PromoBannerIconProps = {
  /** The icon's path on the production site, which has it whatever the environment. */
  icon?: string;
  /**
   * Fills the remote icon and is handed to the built-in picture too.
   */
  color?: string;
  shouldDisplayIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** For banners in lists. */
  memoized?: boolean;
};

export function PromoBannerIcon({
  icon,
  color,
  shouldDisplayIcon = true,
  containerStyle,
  memoized = false,
}: PromoBannerIconProps) {
  if (!shouldDisplayIcon) return null;
  // The two are different component types, so switching `memoized` on a mounted icon makes React
  // mount it anew. An empty `icon` counts as missing and uses neither.
  const RemoteIcon = memoized ? SvgUriSupportFallbackMemoized : SvgUriSupportFallback;
  return (
    <View style={[{ display: "flex", marginEnd: Spacing.XS }, containerStyle]}>
      {icon ? (
        <RemoteIcon
          uri={`${prodUrl}${icon}`}
          width={24}
          height={24}
          fill={color}
          testID={getGeneratedTestID(icon, "promoBannerIcon")}
        />
      ) : (
        OfferSVG(color)
      )}
    </View>
  );
}
