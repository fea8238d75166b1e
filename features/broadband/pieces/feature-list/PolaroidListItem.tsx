/*
 * Supplies the styles for a card whose padding frames the media, adds a default title colour, and
 * leaves the rest to ListItem.
 */
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { ListItem } from "./ListItem";
import type { ListItemLogicProps } from "./useListItemLogic";

/**
 * The default stands before the spread, so a title colour key in the data replaces it. A feature
 * without colour keys gets a blue title and HIGH_EMPHASIS text.
 */
export function PolaroidListItem({ data, ...props }: ListItemLogicProps) {
  return (
    <ListItem
      {...props}
      data={{ titleTextColorKey: "ALWAYS_QUARVEL_BLUE", ...data }}
      styles={useStyles()}
      mediaFallbackStyles={{ body: { marginTop: Spacing.XS } }}
    />
  );
}

/**
 * At 1.35, media 270 wide are 200 high. The disclaimer's colour here overrides the feature's text
 * colour.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  wrapper: {
    backgroundColor: colors.FLOATING_CARD,
    paddingHorizontal: Spacing.M,
    paddingTop: Spacing.M,
    paddingBottom: Spacing.L,
    borderRadius: BorderRadius["2XL"],
    overflow: "hidden",
  },
  mediaWrapper: { alignItems: "center", justifyContent: "center" },
  media: {
    width: "100%",
    aspectRatio: 1.35,
    borderRadius: BorderRadius.XL,
    resizeMode: "cover",
    overflow: "hidden",
  },
  body: { marginTop: Spacing.L },
  button: { width: "100%", marginTop: Spacing.L },
  titleText: {},
  descriptionText: { marginTop: Spacing.XS },
  disclaimerText: { marginTop: Spacing.XS, color: colors.MEDIUM_EMPHASIS },
  fallbackIconWrapper: {
    width: 50,
    height: 50,
    margin: Spacing.XS,
    alignItems: "center",
    justifyContent: "center",
  },
}));
