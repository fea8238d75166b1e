/*
 * Cuts its children to an outline with a notch and sets an icon button into that corner. The
 * laid-out size goes into state, from which the outline is drawn again. The card and the button
 * share one handler, but screen readers and the keyboard meet the button alone.
 */
import { type Notched, notchedOutline } from "@quarvel/features/device-groups/outlines";
import { Mask } from "@quarvel/platform/mask";
import { Button, type IconButtonProps } from "@quarvel/ui/design-system/button";
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

interface NotchedCardProps {
  /** Its corner keeps its size, however large the card is. */
  outline: Notched;
  label: string;
  icon: IconButtonProps["icon"];
  onPress(): void;
  children: ReactNode;
}

/** A card that is pressed as a whole, with its button in the cut-away corner. */
export function NotchedCard({ outline, label, icon, onPress, children }: NotchedCardProps) {
  // Starts with the outline's own size, so the first drawing has a valid shape before the layout
  // is known.
  const [{ width, height }, setSize] = useState({ width: outline.width, height: outline.height });
  const { x, y, radius } = outline.notch;
  // Keeps the notch's distance from the right and bottom edges: with x 287 in a width of 342, a
  // card 400 wide gets x 345.
  const notch = { x: x + width - outline.width, y: y + height - outline.height, radius };
  return (
    <View onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Pressable accessible={false} tabIndex={-1} onPress={onPress}>
        <Mask path={notchedOutline({ width, height, notch })} pointerEvents="none">
          {children}
        </Mask>
      </Pressable>
      <View style={styles.corner}>
        <Button type="icon" icon={icon} accessibilityLabel={label} onPress={onPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ corner: { position: "absolute", right: 0, bottom: 0 } });
