/*
 * Draws one outlined button for each entry, in the order given, and hands the pressed entry back
 * to the caller, who decides what happens. It keeps no state of its own; Pressable tells the style
 * function when a button is held down.
 */
import { setTestID } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Pressable, View } from "react-native";
import type { ButtonListItem } from "./buttonListData";

/**
 * The buttons of a list all carry this same id, so a test has to pick one by its title or
 * position.
 */
export const buttonListCloseButtonTestId = setTestID(
  "buttonListCloseButton",
  "ButtonListActionSheet",
  "CloseButton",
);

interface ButtonsProps {
  buttonData: ButtonListItem[];
  /**
   * Receives the whole entry, because the caller also needs its action and the optional flow and
   * click ids.
   */
  onPressButton: (button: ButtonListItem) => void;
}

/**
 * The title doubles as the React key, so titles have to differ within one list.
 */
export function Buttons({ buttonData, onPressButton }: ButtonsProps) {
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {buttonData.map((button) => (
        <Pressable
          key={button.title}
          accessibilityRole="button"
          accessibilityLabel={button.title}
          testID={buttonListCloseButtonTestId}
          onPress={() => onPressButton(button)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text styleName="bodyBaseMedium" text={button.title} customStyle={styles.title} />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * In the style array pressed comes after button, so its border colour wins while width, radius and
 * padding stay as they were.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  list: { gap: Space.md, paddingHorizontal: Space.md },
  button: {
    paddingHorizontal: Space.md,
    paddingVertical: Space.lg,
    borderWidth: BorderWidth.lg,
    borderRadius: BorderRadius._16,
    borderColor: colors.uiContainersStroke,
  },
  pressed: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  title: { textAlign: "center" },
}));
