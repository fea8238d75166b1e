/*
 * Places the usage bubbles around a common center and shrinks the whole group when there is too
 * little room. The parent holds which kind is expanded: a tap only reports the wish, and the next
 * render computes new places from it.
 */
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Bubble } from "./Bubble";
import { type BubbleKind, EXPANDED_BUBBLE_RADIUS, type UsageBubble } from "./bubbles";
import { layOutBubbles } from "./layout";

interface BubbleClusterProps {
  bubbles: UsageBubble[];
  expandedKind?: BubbleKind;
  /** A tap on the expanded bubble asks for none. */
  onExpand: (kind: BubbleKind | undefined) => void;
  testIds?: Partial<Record<BubbleKind, string>>;
  testID?: string;
}

export function BubbleCluster({ bubbles, expandedKind, onExpand, testIds, testID }: BubbleClusterProps) {
  // Zero until the first layout is measured, and the scale stays 1 until then.
  const [room, setRoom] = useState(0);
  const { places, width } = layOutBubbles(
    bubbles.map(({ kind }) => kind),
    expandedKind,
  );
  // Only shrinks: a room of 300 for a width of 400 gives 0.75, a room of 500 gives 1. The room is
  // measured on the outer view, which is not scaled.
  const scale = room > 0 && room < width ? room / width : 1;
  if (bubbles.length === 0) return null;

  return (
    <View testID={testID} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <View style={[styles.cluster, { transform: [{ scale }] }]}>
        {bubbles.map((bubble) => {
          const { kind } = bubble;
          // Matched by kind, so the order of the places does not matter; a bubble without a place
          // is left out.
          const place = places.find((each) => each.kind === kind);
          const toggle = () => onExpand(kind === expandedKind ? undefined : kind);
          return (
            place && (
              <Bubble key={kind} bubble={bubble} place={place} onPress={toggle} testID={testIds?.[kind]} />
            )
          );
        })}
      </View>
    </View>
  );
}

// As high in every state, so that nothing below it jumps.
const styles = StyleSheet.create({ cluster: { height: EXPANDED_BUBBLE_RADIUS + Spacing.M } });
