/*
 * Shows the small controls of this folder together on one sheet. No handlers are passed: presses
 * on the first two do nothing, while the toggle still switches between its two tints by its own
 * state.
 */
import { darkCloseIcon } from "@quarvel/ui/library/nav-buttons";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { Image, View } from "react-native";
import { StoreButtonIcon } from "./StoreButtonIcon";
import { ThreeCircleNav } from "./ThreeCircleNav";
import { ToggleButton } from "./ToggleButton";
import { TopRightCornerBanner } from "./TopRightCornerBanner";

/**
 * Aligning to the start keeps the controls from stretching, so the box of the banner asks for its
 * full width itself. At 220 it is high enough for the banner's corner of 195. The toggled image
 * has its size in the source, which tinting leaves alone.
 */
export default function SmallControlsSheet() {
  const { BLACK, BLUE, FULL_WIDTH_CARD, GRAY_500, NESTED_CARD_FL } = useColors();
  return (
    <View
      style={{
        padding: Spacing.L,
        gap: Spacing.L,
        alignItems: "flex-start",
        backgroundColor: FULL_WIDTH_CARD,
      }}
    >
      <StoreButtonIcon
        imageSrc={darkCloseIcon}
        imageSize={{ width: 24, height: 24 }}
        imageAltText="Directions"
      />
      <ThreeCircleNav colors={{ textColor: BLACK }} />
      <ToggleButton accessibilityLabel="Favourite" colors={{ imageOnTint: BLUE, imageOffTint: GRAY_500 }}>
        <Image source={{ uri: String(darkCloseIcon), width: 32, height: 32 }} />
      </ToggleButton>
      <View
        style={{ width: "100%", height: 220, borderRadius: BorderRadius.L, backgroundColor: NESTED_CARD_FL }}
      >
        <TopRightCornerBanner text="New customers" />
      </View>
    </View>
  );
}
