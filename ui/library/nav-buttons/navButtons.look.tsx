/*
 * Lays out the back, close and header buttons in one column on the theme's card colour, for
 * looking at. No handlers are passed, so a press shows only the pressed look. The close picture is
 * chosen by the colour mode and drawn as a plain image.
 */
import { Spacing, useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import { Image, View } from "react-native";
import { ArrowBackBtn } from "./ArrowBackBtn";
import { BackButton } from "./BackButton";
import { CloseButton } from "./CloseButton";
import { darkCloseIcon, whiteCloseIcon } from "./closePictures";
import { HeaderTextButton } from "./HeaderTextButton";

export default function NavButtonsSheet() {
  // BLUE tints one cross, whose style also carries a margin, to show that CloseMark handles both.
  const { FULL_WIDTH_CARD, BLUE } = useColors();
  const closePicture = useDarkModeSelect(darkCloseIcon, whiteCloseIcon);
  return (
    <View
      style={{
        padding: Spacing.L,
        gap: Spacing.L,
        alignItems: "flex-start",
        backgroundColor: FULL_WIDTH_CARD,
      }}
    >
      <ArrowBackBtn />
      <ArrowBackBtn btnText="Account" />
      <BackButton />
      <CloseButton />
      <CloseButton customIconStyle={{ tintColor: BLUE, marginLeft: Spacing.L }} />
      <CloseButton textLabelButton="Cancel" accessibilityLabel="Cancel" />
      <HeaderTextButton text="Cancel" />
      <Image source={closePicture} style={{ width: 32, height: 32 }} />
    </View>
  );
}
