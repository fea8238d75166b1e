/*
 * Supplies the styles for a card whose media run from edge to edge, and leaves the logic and
 * layout to ListItem. The gradient itself comes from the feature's colour keys; without them the
 * FLOATING_CARD ground shows.
 */
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { ListItem } from "./ListItem";
import type { ListItemLogicProps } from "./useListItemLogic";

export function GradientListItem(props: ListItemLogicProps) {
  return (
    <ListItem
      {...props}
      styles={useStyles()}
      mediaFallbackStyles={{ titleText: { marginTop: Spacing.S }, body: { paddingTop: 0 } }}
    />
  );
}

/**
 * The wrapper has no padding and clips its overflow, so its round corners also cut the
 * square-cornered media. At 4 / 3, media 360 wide are 270 high.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  wrapper: {
    backgroundColor: colors.FLOATING_CARD,
    borderRadius: BorderRadius["2XL"],
    overflow: "hidden",
  },
  mediaWrapper: { alignItems: "center", justifyContent: "center" },
  media: { width: "100%", aspectRatio: 4 / 3, borderRadius: 0, resizeMode: "cover", overflow: "hidden" },
  body: { paddingHorizontal: Spacing.M, paddingBottom: Spacing.L },
  titleText: { marginTop: Spacing.L },
  descriptionText: { marginTop: Spacing.S },
  disclaimerText: { marginTop: Spacing.S },
  fallbackIconWrapper: {
    width: 96,
    height: 96,
    marginTop: Spacing.L,
    paddingVertical: Spacing.XS,
    alignItems: "center",
    justifyContent: "center",
  },
}));
