/*
 * Draws one list of options in two looks. Both take the same Option records, so the hooks that
 * build them need not know which look is on screen. One unpacks the item into title, subtitle and
 * price, while the other hands the item whole to its template.
 */
import { OptionRow } from "@quarvel/features/buying/pieces";
import { DefaultItemTemplate, type ItemRecord, SideContentType } from "@quarvel/ui/library/choice/items";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export interface Option {
  id: string;
  item: ItemRecord;
  isChosen: boolean;
  /**
   * A sold-out option keeps its onPress in both looks; the older kit only fades the row to 0.6.
   */
  isSoldOut?: boolean;
  testID?: string;
  onPress: () => void;
}

interface OptionRowsProps {
  options: Option[];
  testID?: string;
}

/** Choices of which the customer takes one, each with its price. */
export const OptionRows = ({ options, testID }: OptionRowsProps) => (
  <View role="radiogroup" testID={testID} style={styles.rows}>
    {options.map(({ id, item: { body, rightSide }, ...row }) => {
      // Only a right side of the InfoType kind carries these texts, and any other leaves the row
      // without price and note.
      const price = rightSide?.type === SideContentType.InfoType ? rightSide.data.texts : undefined;
      return (
        <OptionRow
          key={id}
          {...row}
          title={body?.title ?? ""}
          subtitle={body?.subtitle}
          price={price?.title}
          priceNote={price?.subtitle}
        />
      );
    })}
  </View>
);

/** The same in the older kit. */
export const ClassicOptionRows = ({ options, testID }: OptionRowsProps) => (
  <View role="group" testID={testID} style={styles.rows}>
    {options.map(({ id, item, isChosen, isSoldOut, testID: rowTestId, onPress }, index) => (
      <View key={id} style={isSoldOut && styles.soldOut}>
        <DefaultItemTemplate
          cardType={item}
          index={index}
          isSelected={isChosen}
          fillWithColor
          onPress={onPress}
          animationContainerTestId={rowTestId}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: Spacing.S }, soldOut: { opacity: 0.6 } });
