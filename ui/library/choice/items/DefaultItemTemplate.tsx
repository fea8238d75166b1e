/*
 * Draws a row from an `ItemRecord`: the left side, the body, then the right side. The same press
 * handler goes to the touchable frame and to the marks at either end, and it hands the row's index
 * to the caller. Whether the row is chosen comes in as a prop and is passed on to the frame's
 * style and the marks, so the look changes only when the caller renders it again.
 */
import { useIsFontFactorOverThreshold } from "@quarvel/core/utils/hooks";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Opacity, Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { ItemBody, ItemBodyFS } from "./ItemBody";
import { ItemSide } from "./ItemSide";
import { type ItemRecord, Side, SideContentType } from "./itemRecord";
import { type ItemContainerStyles, useMenuItemIsSelectedStyle } from "./itemStyle";

export type DefaultItemTemplateProps = {
  cardType?: ItemRecord;
  isSelected?: boolean;
  /** The position in the list. */
  index?: number;
  /**
   * Receives `index`, which is 0 if none was given, so rows in a list need their own index to be
   * told apart.
   */
  onPress?: (index: number) => void;
  containerStyles?: ItemContainerStyles;
  /** Gives the chosen row a ground of its own. */
  fillWithColor?: boolean;
  disabled?: boolean;
  /** False for a row that lies in something which takes the presses. */
  isTouchable?: boolean;
  containerTestId?: string;
  animationContainerTestId?: string;
  cardTestId?: string;
};

/** A row to choose: a mark or a picture, what it says, and another mark or a price. */
export function DefaultItemTemplate({
  cardType,
  isSelected = false,
  index = 0,
  onPress,
  containerStyles,
  fillWithColor,
  disabled = false,
  isTouchable = true,
  containerTestId,
  animationContainerTestId,
  cardTestId,
}: DefaultItemTemplateProps) {
  const stateStyle = useMenuItemIsSelectedStyle({ style: containerStyles, isSelected, fillWithColor });
  // Later entries win: the caller's container style, merged into `stateStyle`, can override the
  // card's padding, border and even the disabled opacity.
  const look = [styles.card, disabled && styles.disabled, stateStyle];
  const body = cardType?.body;
  // One style name is enough to move both texts to the design system; the other then takes the
  // default of `ItemBodyFS`.
  const Body = body?.titleStyleName || body?.subtitleStyleName ? ItemBodyFS : ItemBody;
  const right = cardType?.rightSide;
  // Beside large letters there is no room for a price.
  const { isFontFactorOverThreshold } = useIsFontFactorOverThreshold();
  // Only readable content moves below the body. A checkbox on the right stays at its end even with
  // large letters.
  const isStacked = isFontFactorOverThreshold && right?.type === SideContentType.InfoType;
  const press = () => onPress?.(index);

  // When stacked, the right content is drawn as a left side, so a price aligns with the title
  // above it. It needs no selection or press handler, since info content uses neither.
  const content = (
    <View testID={cardTestId} style={styles.row}>
      <ItemSide side={Side.Left} content={cardType?.leftSide} isSelected={isSelected} onPress={press} />
      {isStacked ? (
        <View style={styles.stack}>
          <View style={styles.row}>
            <Body content={body} />
          </View>
          <ItemSide side={Side.Left} content={right} />
        </View>
      ) : (
        <>
          <Body content={body} />
          <ItemSide side={Side.Right} content={right} isSelected={isSelected} onPress={press} />
        </>
      )}
    </View>
  );
  // Without the touchable, `disabled` merely dims the row; blocking presses is then up to whatever
  // surrounds it.
  return (
    <View testID={animationContainerTestId}>
      {isTouchable ? (
        <Touchable
          isChosen={isSelected}
          testID={containerTestId}
          disabled={disabled}
          onPress={press}
          style={look}
        >
          {content}
        </Touchable>
      ) : (
        <View testID={containerTestId} style={look}>
          {content}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: Spacing.M, borderWidth: 1.5, borderRadius: BorderRadius.M },
  disabled: { opacity: Opacity.M },
  stack: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center" },
});
