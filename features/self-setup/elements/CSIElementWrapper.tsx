/*
 * Maps the element types of a card to the components that draw them, with CSIError as the
 * fallback. Containers, columns and column sets draw their children through CSIElementWrapper
 * again, so a card is walked recursively. The table names functions declared further down, which
 * works because function declarations are hoisted. The element set from context decides column
 * widths and whether speed cards and progress bars exist.
 */
import { type CardNode, createDispatcher, type ElementProps, numberOf } from "@quarvel/frame/adaptive-cards";
import { Hairline } from "@quarvel/ui/design-system/card";
import { ProgressStepper } from "@quarvel/ui/design-system/stepper";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { readSpeedInfo } from "../document/card";
import {
  ActionSetType,
  ColumnSetType,
  ColumnStyle,
  ColumnType,
  ContainerType,
  CustomContainerType,
  ImageType,
  InputTextType,
  isCentred,
  MAX_PROGRESS,
  MediaType,
  ProgressBarType,
  TextBlockType,
} from "../document/vocabulary";
import { CableSelection } from "./CableSelection";
import { CSIActionSet } from "./CSIActionSet";
import { CSIError } from "./CSIError";
import { CSIInputText } from "./CSIInputText";
import { CSISpeedTestCard } from "./CSISpeedTestCard";
import { CSITextBlock } from "./CSITextBlock";
import { useElementSet } from "./elementSets";
import { CSIImage, CSIMedia } from "./pictures";
import { RadialGradientBackground } from "./RadialGradientBackground";
import { WifiDetails } from "./WifiDetails";

// The elements that hold others stand here, beside the table through which they draw them.

const Element = createDispatcher(
  {
    [TextBlockType]: CSITextBlock,
    [ImageType]: CSIImage,
    [MediaType]: CSIMedia,
    [ActionSetType]: CSIActionSet,
    [InputTextType]: CSIInputText,
    [ContainerType]: CSIContainer,
    [ColumnType]: CSIColumn,
    [ColumnSetType]: CSIColumnSet,
    [ProgressBarType]: CSIProgressBar,
  },
  CSIError,
);

/**
 * The index is optional because CableSelection draws its other items with the item alone.
 */
export function CSIElementWrapper({ item, index }: { item: CardNode; index?: number }) {
  return <Element data={item} index={index} />;
}

/** An element with an id keeps what was typed into it when a notice appears above it. */
export const keyOf = ({ id, type }: CardNode, index: number) => (id ? `${type}-${id}` : `${index}-${type}`);

/**
 * The default covers a container without items, which then draws just its frame. By keyOf, an item
 * of type T with id "a" keeps the key T-a wherever it stands, while one without an id has the key
 * 2-T at place 2 and a new key when it moves.
 */
const elementsOf = (items: CardNode[] = []) =>
  items.map((item, index) => <CSIElementWrapper key={keyOf(item, index)} item={item} index={index} />);

function CSIContainer({ data }: ElementProps) {
  const { uiRibbonBackgroundBlue, surfaceNeutral } = useColors();
  // The id is tested before the style, so these two containers keep their own look even with the
  // style "emphasis". Passing the wrapper as a prop lets CableSelection draw other elements
  // without importing this module, which imports it.
  if (data.id === CustomContainerType.CableSelection)
    return <CableSelection data={data} Footer={CSIElementWrapper} />;
  if (data.id === CustomContainerType.WifiDetails) return <WifiDetails data={data} />;
  if (data.style !== "emphasis") return <View style={styles.stack}>{elementsOf(data.items)}</View>;
  return (
    <RadialGradientBackground colors={[uiRibbonBackgroundBlue, surfaceNeutral]} style={styles.stack}>
      {elementsOf(data.items)}
    </RadialGradientBackground>
  );
}

function CSIColumn({ data }: ElementProps) {
  return <View style={styles.column}>{elementsOf(data.items)}</View>;
}

/**
 * The columns are unpacked here and do not pass through CSIColumn, since their width depends on
 * their place in the row.
 */
function CSIColumnSet({ data: { columns = [], separator } }: ElementProps) {
  const { hasSpeedCard, columnWidth } = useElementSet();
  // The columns are read for speeds only in a set that has the speed card. A result replaces the
  // whole column set, separator included; otherwise the ordinary row follows.
  const speeds = hasSpeedCard && readSpeedInfo(columns);
  if (speeds) return <CSISpeedTestCard {...speeds} />;

  return (
    <View style={styles.stack}>
      {separator === true && <Hairline />}
      <View style={styles.row}>
        {columns.map((column, index) => (
          <View
            key={keyOf(column, index)}
            style={[
              styles.column,
              columnWidth({
                isFirst: index === 0,
                isIcon: column.style === ColumnStyle.ICON,
                isAuto: column.width === "auto",
              }),
              isCentred(column.verticalContentAlignment) && styles.centred,
            ]}
          >
            {elementsOf(column.items)}
          </View>
        ))}
      </View>
    </View>
  );
}

function CSIProgressBar({ data }: ElementProps) {
  // A set without a progress bar answers this type as it would an unknown one.
  if (!useElementSet().hasProgressBar) return <CSIError data={data} />;
  // A value that yields no number counts as 0, so the bar is drawn empty and not left out.
  return <ProgressStepper variation="continuous" progress={numberOf(data.value) ?? 0} total={MAX_PROGRESS} />;
}

const styles = StyleSheet.create({
  stack: { gap: Space.md },
  row: { flexDirection: "row", gap: Space.md },
  column: { justifyContent: "center", gap: Space._3Xs },
  centred: { alignItems: "center" },
});
