import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BoxShadow,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import type { Ref } from "react";
import { type BlurEvent, Pressable, View } from "react-native";
import { TEXT_FIELD_TEST_IDS } from "./textFieldTestIds";

type SuggestionListProps = {
  suggestions: readonly string[];
  typed: string;
  onPress: (suggestion: string) => void;
  /** The keyboard goes on from one of them. */
  onBlur: (event: BlurEvent) => void;
  ref: Ref<View>;
};

// In a browser a press would first take the focus from the input, and with it this list from the page.
const keepsFocus: object = { onMouseDown: (event: Event) => event.preventDefault() };

/** What the customer may mean, under the field. */
export function SuggestionList({ suggestions, typed, onPress, onBlur, ref }: SuggestionListProps) {
  const styles = useStyles();
  const choose = useUnlessHeld(onPress);
  return (
    <View
      ref={ref}
      testID={TEXT_FIELD_TEST_IDS.suggestionList}
      onBlur={onBlur}
      style={styles.list}
      {...keepsFocus}
    >
      {suggestions.map((suggestion) => (
        <Pressable
          key={suggestion}
          accessibilityRole="button"
          testID={TEXT_FIELD_TEST_IDS.suggestionItem}
          onPress={() => choose(suggestion)}
          style={({ pressed }) => [styles.item, pressed && styles.pressed]}
        >
          <EmphasizedText suggestion={suggestion} input={typed.trim()} />
        </Pressable>
      ))}
    </View>
  );
}

/** A suggestion whose beginning, as far as it was typed, stands out. */
function EmphasizedText({ suggestion, input }: { suggestion: string; input: string }) {
  const emphasized = suggestion.toLowerCase().startsWith(input.toLowerCase()) ? input.length : 0;
  return (
    <Text styleName="bodyBaseRegular">
      <Text text={suggestion.slice(0, emphasized)} styleName="bodyBaseMedium" />
      {suggestion.slice(emphasized)}
    </Text>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  list: {
    marginTop: Space._2Xs,
    paddingVertical: Space._2Xs,
    borderRadius: BorderRadius._8,
    backgroundColor: colors.uiFormsBackplate,
    ...BoxShadow.shadowMd,
  },
  item: { minHeight: 44, justifyContent: "center", paddingVertical: Space.xs, paddingHorizontal: Space.md },
  pressed: { opacity: Opacity._80 },
}));
