/*
 * Lays out remote pictures side by side to be looked at. One drawing is given to ImageOrSvg twice,
 * with an svg and a png ending, next to two addresses named as broken. Below them stand avatars,
 * one from an address and one from a function that prints the size it receives.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { AvatarImage } from "./AvatarImage";
import * as pictures from "./accessoryPictures";
import { ImageOrSvg } from "./ImageOrSvg";

// The ending tells the kind of an address.
const addressOf = (xml: string, ending: string) => `data:image/svg+xml,${encodeURIComponent(xml)}#.${ending}`;

/**
 * The ending sits behind the # of a data address, so it changes what the address looks like and
 * not the picture it carries.
 */
export default function RemoteImagesSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      <View style={{ flexDirection: "row", gap: Spacing.M }}>
        <ImageOrSvg sourceUrl={addressOf(pictures.svgCases, "svg")} width={64} height={64} />
        <ImageOrSvg sourceUrl={addressOf(pictures.svgCases, "png")} width={64} height={64} />
        <ImageOrSvg sourceUrl="/broken.svg" width={64} height={64} />
        <ImageOrSvg sourceUrl="/broken.png" width={64} height={64} />
      </View>
      <View style={{ flexDirection: "row", gap: Spacing.M }}>
        <AvatarImage source={{ uri: addressOf(pictures.svgCharges, "png") }} />
        <AvatarImage
          source={({ size }) => (
            <TextWithStyle text={`${size}`} styleName="bodyMedium" customStyle={{ color: "#FFFFFF" }} />
          )}
          size={48}
        />
      </View>
    </View>
  );
}
