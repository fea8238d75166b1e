/*
 * Draws the phones as a horizontally scrolling radio group and leaves the look of each to
 * renderModel. The phone whose pkey equals productKey counts as chosen; with no match none is
 * marked and the list stays at its start. The ref exists so that the chosen phone can scroll the
 * list once its own position is known.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { PhoneModel } from "../devicePage";

interface ModelListProps {
  models?: PhoneModel[];
  /** The phone on the page, which is in view from the start. */
  productKey: string | undefined;
  testID: string;
  renderModel: (model: PhoneModel, isChosen: boolean, index: number) => ReactNode;
}

/** Phones side by side, from one edge of the screen to the other. */
export function ModelList({ models = [], productKey, testID, renderModel }: ModelListProps) {
  const list = useRef<ScrollView>(null);
  return (
    <ScrollView
      horizontal
      ref={list}
      role="radiogroup"
      testID={testID}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.models}
    >
      {models.map((model, index) => {
        const isChosen = model.pkey === productKey;
        return (
          <View
            key={model.pkey}
            onLayout={({ nativeEvent: { layout } }) => {
              // Positions are known only after layout, so the scroll waits for it. Taking off
              // Space.lg leaves the chosen phone as far from the edge as the first one, whose own
              // offset gives 0.
              if (isChosen) list.current?.scrollTo({ x: layout.x - Space.lg, animated: false });
            }}
          >
            {renderModel(model, isChosen, index)}
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: -Space.lg },
  models: { gap: Space.xs, paddingHorizontal: Space.lg },
});
