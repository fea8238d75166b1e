/*
 * Stacks two ribbons for an extra, the picture above and a solid one with the words below. The
 * second has a top margin of its own, the same as the one that sets the whole band off from the
 * card before it.
 */
import { FIBER_PAGE_FS_NON_FIRST_CARD_TOP_MARGIN } from "@quarvel/features/fiber/product";
import { BackgroundType, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { FiberAddonFallback, FiberAddonMedia } from "../records";
import { FiberAddonRibbonMedia } from "./FiberAddonRibbonMedia";

/** The words' band flows out of the picture's. */
export const FIBER_ADDONS_CARD_BOTTOM_RIBBON_TOP_MARGIN = FIBER_PAGE_FS_NON_FIRST_CARD_TOP_MARGIN;

interface FiberAddonBandProps {
  media: FiberAddonMedia;
  /**
   * The background is left out of what callers may pass, because the band sets it from the theme.
   */
  fallback: Omit<FiberAddonFallback, "ribbonBackgroundColor">;
  children: ReactNode;
}

/** An extra of the newer pages: its picture, and what there is to say and to choose. */
export function FiberAddonBand({ media, fallback, children }: FiberAddonBandProps) {
  // The colours come back in the order of the keys, so the two lists must be kept in step.
  const [wordsColor, fallbackColor] = useColors("uiRibbonBackgroundGray", "fixedBrandBlue");
  return (
    <View style={{ marginTop: FIBER_PAGE_FS_NON_FIRST_CARD_TOP_MARGIN }}>
      <FiberAddonRibbonMedia
        ribbonDirection="left"
        media={media}
        fallback={{ ...fallback, ribbonBackgroundColor: fallbackColor }}
      />
      <RibbonContainer
        type={BackgroundType.Solid}
        backgroundColor={wordsColor}
        style={{ marginTop: FIBER_ADDONS_CARD_BOTTOM_RIBBON_TOP_MARGIN }}
      >
        <View style={styles.words}>{children}</View>
      </RibbonContainer>
    </View>
  );
}

/**
 * The margin is on a view inside the ribbon, so the ribbon's colour still reaches its edges.
 */
const styles = StyleSheet.create({ words: { gap: Space.md, margin: Space.xl } });
