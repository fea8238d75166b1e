/*
 * Turns the props of a card into the styles of its parts, one component for each arrangement, and
 * leaves the drawing to `CardBase`. Each layout reads the graphic's shape through `readGraphic`,
 * takes measures from `cardSizes`, and passes on the result as `layoutStyles`. The caller's props
 * are spread last, so a `layoutStyles`, `graphicCustomStyle` or `imageResizeMode` among them
 * replaces the computed value as a whole and is not merged with it.
 */
import { BorderRadius, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import type { ViewStyle } from "react-native";
import { CardBase, type CardBaseProps } from "./CardBase";
import {
  type CardSizeName,
  type GraphicShapeName,
  getCardHeight,
  getCardMinHeight,
  getContentTrailingContainerFlex,
  getContentTrailingContainerPadding,
  getGraphicContainerFlex,
  getGraphicContainerSize,
  getGraphicStyle,
  getIconSize,
  getResizeMode,
  getShapeStyle,
  getVerticalGraphicContainerSize,
} from "./cardSizes";

/** The least width of a tile; grids of tiles use it as the width of their items. */
export const cardVerticalTileCardContainerMinWidth = 108;

/**
 * Used for the box around the graphic and for the graphic itself, so that the two stay equal.
 */
const TILE_GRAPHIC_SIDE = 52;

/**
 * `as const` keeps the literal types; as plain strings the values would not fit `ViewStyle`.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * Fills in the defaults in one place: a card without a graphic or size reads as large, shape
 * "none", variation "image".
 */
function readGraphic({ graphic, size = "large" }: CardBaseProps) {
  const shape: GraphicShapeName = graphic?.graphicShape ?? "none";
  return { size, shape, isFull: shape === "full", variation: graphic?.variation ?? "image" };
}

/** An icon without a plate behind it needs no more room than its own. */
const isBareIcon = ({ graphic }: CardBaseProps) => graphic?.variation === "icon" && !graphic.backgroundColor;

/**
 * A full graphic has to touch the card's edges, so the padding goes; the layouts then pad the
 * texts separately.
 */
const inset = (isFull: boolean) => (isFull ? Space.none : Space.md);

/** Beside the texts; a price goes under them when texts are large. */
function useTrailingBeside(props: CardBaseProps) {
  // The hook stands before `&&` so that it runs on each render. Behind the price check it would be
  // skipped for some cards, and React needs the same hooks in the same order.
  const isStacked = useIsTextLarge() && props.trailing?.variation === "priceRight";
  if (isStacked) {
    return {
      direction: "column" as const,
      contentContainer: {},
      trailingContainer: { alignItems: "flex-start", marginTop: Space.xs } as ViewStyle,
    };
  }
  // `minWidth: 0` lets long texts shrink and wrap instead of pushing the trailing part out of the
  // row.
  return {
    direction: "row" as const,
    contentContainer: { flex: 9, minWidth: 0 },
    // A price keeps its width, and so does an icon.
    trailingContainer: { ...centred, flexShrink: 0, marginLeft: Space.md },
  };
}

export function CardHorizontal(props: CardBaseProps) {
  const { size, shape, isFull, variation } = readGraphic(props);
  const { direction, contentContainer, trailingContainer } = useTrailingBeside(props);
  // A full graphic gets no fixed sides; its width comes from `flex`. In a small card that is 3
  // against 7 for the texts, so about three tenths of the free width; in a large one 4 against 7.
  const [width, height] = getGraphicContainerSize(size, isFull);
  const [iconWidth, iconHeight] = getIconSize(size);
  return (
    <CardBase
      layoutStyles={{
        cardContainer: {
          flexDirection: "row",
          padding: inset(isFull),
          ...getCardHeight(props.cardHeight ?? "contentBase"),
        },
        graphicContainer: isBareIcon(props)
          ? { marginRight: Space.sm, width: iconWidth, height: iconHeight, alignSelf: "center" }
          : {
              marginRight: Space.md,
              width,
              height,
              flex: getGraphicContainerFlex(size, isFull),
              minHeight: getCardMinHeight(size, "horizontal"),
            },
        contentTrailingContainer: {
          flexDirection: direction,
          flex: getContentTrailingContainerFlex(isFull),
          ...getContentTrailingContainerPadding(isFull),
        },
        contentContainer: { ...contentContainer, justifyContent: "center" },
        trailingContainer,
      }}
      graphicCustomStyle={getGraphicStyle(shape, variation, "horizontal")}
      imageResizeMode={getResizeMode(shape)}
      {...props}
    />
  );
}

export function CardVertical(props: CardBaseProps) {
  const { size, shape, isFull, variation } = readGraphic(props);
  // Pictures are 200 high when full and 160 otherwise, while an icon has no set height and relies
  // on `minHeight`.
  const [width, height] = getVerticalGraphicContainerSize(isFull, variation);
  // The card itself gets no padding here: graphic, texts and trailing part bring their own, which
  // lets a full picture reach the edges.
  return (
    <CardBase
      layoutStyles={{
        graphicContainer: {
          ...centred,
          alignSelf: "center",
          paddingTop: inset(isFull),
          paddingHorizontal: inset(isFull),
          width,
          height,
          minHeight: getCardMinHeight(size, "vertical"),
        },
        contentContainer: { padding: Space.md },
        trailingContainer: { marginTop: Space.sm, paddingHorizontal: Space.md, paddingBottom: Space.md },
      }}
      graphicCustomStyle={getGraphicStyle(shape, variation, "vertical")}
      imageResizeMode={getResizeMode(shape)}
      {...props}
    />
  );
}

/**
 * `graphic` is taken out of the props so that the spread at the end cannot put the caller's
 * version back over the one from `tileGraphic`. `size` comes before the spread and can be
 * overridden.
 */
export function CardVerticalTile({ graphic, ...props }: CardBaseProps) {
  const { shape, variation } = readGraphic({ graphic });
  const side = { width: TILE_GRAPHIC_SIDE, height: TILE_GRAPHIC_SIDE };
  return (
    <CardBase
      size="small"
      layoutStyles={{
        cardContainer: {
          alignItems: "center",
          minWidth: cardVerticalTileCardContainerMinWidth,
          borderRadius: BorderRadius._16,
          height: "100%",
          padding: Space.md,
          ...getCardHeight(props.cardHeight ?? "full"),
        },
        graphicContainer: { ...side, gap: 10, borderRadius: BorderRadius._16, ...centred },
        contentContainer: { paddingTop: Space.xs, gap: Space.md, alignItems: "center" },
        trailingContainer: { marginTop: Space.sm },
      }}
      graphicCustomStyle={getGraphicStyle(shape, variation, "vertical")}
      graphic={graphic && tileGraphic(graphic, side)}
      {...props}
    />
  );
}

/** Whatever the caller styles, the graphic of a tile keeps its size. */
function tileGraphic(graphic: NonNullable<CardBaseProps["graphic"]>, side: ViewStyle) {
  // Later entries of a style array win, so the side and centring beat the caller's values while
  // the caller's other styles remain.
  const customStyle = [graphic.customStyle, { ...side, ...centred }];
  return { ...graphic, customStyle } as NonNullable<CardBaseProps["graphic"]>;
}

/**
 * A small graphic is a fixed square. A large one keeps its height of 87, but `flex: 3` lets its
 * width follow the row, against 7 for the texts.
 */
const segmentedGraphic = (size: CardSizeName): ViewStyle =>
  size === "small" ? { width: 60, height: 60 } : { flex: 3, width: 87, height: 87 };

export function CardSegmentedHorizontal(props: CardBaseProps) {
  const { size, shape, isFull } = readGraphic(props);
  const { direction, contentContainer, trailingContainer } = useTrailingBeside(props);
  // The opposite of `inset`: when a full graphic takes away the card's padding, the texts get it
  // above, below and on the right instead.
  const side = isFull ? Space.md : Space.none;
  return (
    <CardBase
      layoutStyles={{
        cardContainer: { flexDirection: "row", padding: inset(isFull) },
        graphicContainer: segmentedGraphic(size),
        contentTrailingContainer: {
          flexDirection: direction,
          flex: 7,
          paddingLeft: Space.md,
          paddingVertical: side,
          paddingRight: side,
        },
        contentContainer,
        trailingContainer,
      }}
      graphicCustomStyle={getShapeStyle(shape)}
      {...props}
    />
  );
}
