import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { TextArea } from "./TextArea";

export default function TextAreaSheet() {
  const background = useColors("uiContainersFullWidth");
  return (
    <View style={{ padding: Space.lg, gap: Space.sm, backgroundColor: background }}>
      <TextArea label="How can we help?" maxLength={500} />
      <TextArea autoFocus label="How can we help?" value="The Wi-Fi upstairs is slow in the evening." />
      <TextArea label="How can we help?" value="Hi" error="Tell us a little more." maxLength={500} />
      <TextArea label="How can we help?" value="The Wi-Fi upstairs is slow." disabled />
    </View>
  );
}
