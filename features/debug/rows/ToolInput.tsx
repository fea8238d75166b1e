import { useColors } from "@quarvel/ui/theme";
import { TextInput, type TextInputProps } from "react-native";

/** A field for what no dictionary knows. */
export function ToolInput(props: TextInputProps) {
  const { MEDIUM_EMPHASIS } = useColors();
  return (
    <TextInput autoCapitalize="none" autoCorrect={false} placeholderTextColor={MEDIUM_EMPHASIS} {...props} />
  );
}
