import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

interface ChoicesProps {
  label: string;
  /** A colour marks the choice's line in a graph. */
  choices: { id: string; name: string; color?: string }[];
  chosenId?: string;
  onChoose: (id: string) => void;
}

/** Pills of which one is chosen. */
export function Choices({ label, choices, chosenId, onChoose }: ChoicesProps) {
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label={label} style={styles.choices}>
      {choices.map(({ id, name, color }) => (
        <ChoicePressable
          key={id}
          kind="radio"
          isOn={id === chosenId}
          onPress={() => onChoose(id)}
          style={({ pressed }) => [styles.pill, id === chosenId && styles.chosen, pressed && styles.pressed]}
        >
          {!!color && <View style={[styles.dot, { backgroundColor: color }]} />}
          <Text
            styleName={id === chosenId ? "bodySmMedium" : "bodySmRegular"}
            customStyle={styles.name}
            text={name}
          />
        </ChoicePressable>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  choices: { flexDirection: "row", flexWrap: "wrap", gap: Space.xs },
  pill: {
    minHeight: 44,
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    paddingHorizontal: Space.md,
    borderRadius: BorderRadius._24,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  chosen: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
  name: { flexShrink: 1 },
  dot: { width: Space.xs, height: Space.xs, borderRadius: BorderRadius.full },
}));
