/*
 * Draws a centred group of sales buttons and hands the pressed one back whole, so the caller
 * decides what the press means. An empty list draws nothing, not even the wrapper.
 */
import { ButtonType, type SalesButton } from "@quarvel/features/assistant/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { BorderWidth } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { layout } from "../answer/layout";

interface SalesButtonsListProps {
  components: SalesButton[];
  onButtonClick: (button: SalesButton) => void;
  /** Several things can be chosen above the buttons, and none is yet. */
  awaitsSelection?: boolean;
}

export function SalesButtonsList({
  components,
  onButtonClick,
  awaitsSelection = false,
}: SalesButtonsListProps) {
  if (components.length === 0) return null;
  return (
    <View style={layout.centred}>
      {components.map((button, index) => {
        // The look and the blocking are decided apart: a type other than "primary" is drawn
        // secondary with a thicker border, while `awaitsSelection` disables submit buttons alone,
        // so the others beside them can still be pressed.
        const isPrimary = button.type === "primary";
        return (
          <Button
            key={index}
            size="small"
            variant={isPrimary ? "primary" : "secondary"}
            label={button.labels}
            disabled={awaitsSelection && button.type === ButtonType.SUBMIT}
            onPress={() => onButtonClick(button)}
            style={[layout.button, styles.button, !isPrimary && styles.outlined]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ button: { minWidth: 150 }, outlined: { borderWidth: BorderWidth.xl } });
