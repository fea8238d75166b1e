/*
 * Puts a card together from optional parts: a promo flag, a graphic, contents, a trailing part and
 * actions. A layout passes styles by slot, so the same tree serves different arrangements. Before
 * drawing, it finds out whether a part brings a button of its own, because that decides how the
 * container makes the card pressable.
 */
import {
  InlineMessage,
  type InlineMessageProps,
  MultiSelect,
  type MultiSelectProps,
  Promo,
  type PromoProps,
  Segmented,
  type SegmentedProps,
} from "@quarvel/ui/design-system/message";
import { type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CardContainer } from "./CardContainer";
import { CardContent, type CardContentProps, contentLabel, hasContentButtons } from "./CardContent";
import type { CardHeightName, CardSizeName } from "./cardSizes";
import { Graphic, type GraphicProps } from "./Graphic";
import { Trailing, type TrailingProps } from "./Trailing";

/**
 * The slots are nested: cardContainer holds the graphic beside or above contentTrailingContainer,
 * which in turn holds the contents and the trailing part.
 */
type Slot =
  | "cardContainer"
  | "graphicContainer"
  | "contentTrailingContainer"
  | "contentContainer"
  | "trailingContainer";

/**
 * A slot that a layout leaves out gets no layout style.
 */
export type LayoutStyles = Partial<Record<Slot, StyleProp<ViewStyle>>>;

export type CardActions =
  | ({ variation: "inlineMessage" } & InlineMessageProps)
  | ({ variation: "multiSelect" } & MultiSelectProps)
  | ({ variation: "segmented" } & SegmentedProps);

export type CardBaseProps = {
  size?: CardSizeName;
  cardHeight?: CardHeightName;
  graphic?: GraphicProps;
  content?: CardContentProps;
  trailing?: TrailingProps;
  /** Runs along the bottom. */
  actions?: CardActions;
  /** The flag across the top. */
  leading?: { variation: "promo" } & PromoProps;
  onPress?: () => void;
  disabled?: boolean;
  /** It is as high as what holds it, such as a cell in a row of tiles. */
  isStretched?: boolean;
  testID?: string;
  layoutStyles?: LayoutStyles;
  graphicCustomStyle?: StyleProp<ViewStyle>;
  imageResizeMode?: ImageProps["resizeMode"];
};

/** Draws the parts of a card; the layouts say where they go. */
export function CardBase({
  size = "large",
  graphic,
  content = {},
  trailing,
  actions,
  leading,
  onPress,
  disabled = false,
  isStretched,
  testID,
  layoutStyles = {},
  graphicCustomStyle,
  imageResizeMode,
}: CardBaseProps) {
  // Must cover whatever can be pressed inside the card, or a button would end up within a button.
  // Actions count whatever their kind, a promo only with onPress, a trailing part only with
  // onButtonPress. The "in" test is there because not all trailing variations have that prop.
  const hasOwnButtons =
    hasContentButtons(content) ||
    !!actions ||
    !!leading?.onPress ||
    (!!trailing && "onButtonPress" in trailing && !!trailing.onButtonPress);

  // The label is passed only when there are inner buttons; otherwise the card is named by the
  // texts within it. The graphic's own props are spread after those of the layout, so a size given
  // on the graphic beats the card's.
  return (
    <CardContainer
      testID={testID}
      disabled={disabled}
      isStretched={isStretched}
      onPress={onPress}
      ownButtonLabel={hasOwnButtons ? contentLabel(content) : undefined}
    >
      <View>{leading?.variation === "promo" && <Promo {...leading} />}</View>
      <View style={layoutStyles.cardContainer}>
        {graphic && (
          <View style={[styles.graphicContainer, layoutStyles.graphicContainer]}>
            <Graphic {...{ size, graphicCustomStyle, imageResizeMode }} {...graphic} />
          </View>
        )}
        <View style={layoutStyles.contentTrailingContainer}>
          <View style={layoutStyles.contentContainer}>
            <CardContent {...content} />
          </View>
          {trailing && (
            <View style={[styles.trailingContainer, layoutStyles.trailingContainer]}>
              <Trailing {...trailing} />
            </View>
          )}
        </View>
      </View>
      {actions && <ActionContent {...actions} />}
    </CardContainer>
  );
}

/**
 * The switch on variation narrows the props to those of the one component. A variation that is not
 * known here draws nothing instead of failing.
 */
function ActionContent(actions: CardActions) {
  switch (actions.variation) {
    case "inlineMessage":
      return <InlineMessage {...actions} />;
    case "multiSelect":
      return <MultiSelect {...actions} />;
    case "segmented":
      return <Segmented {...actions} />;
    default:
      return null;
  }
}

/**
 * The graphic keeps its size when space is short, and the texts give way. The layout's styles come
 * later in the arrays and can override both.
 */
const styles = StyleSheet.create({
  graphicContainer: { flexShrink: 0 },
  trailingContainer: { justifyContent: "center" },
});
