import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { TextField } from "./TextField";

export default function TextFieldSheet() {
  const background = useColors("uiContainersFullWidth");
  return (
    <View style={{ padding: Space.lg, gap: Space.sm, backgroundColor: background }}>
      <TextField type="zip" />
      <TextField
        autoFocus
        label="Name"
        value="School nights"
        trailingIcon={<MyQuarvelIcons.Close size={IconSize._MD} colorKey="iconNeutral" />}
      />
      <TextField label="Amount" value="$25.00" supplementaryText="You can pay up to $109.38." />
      <TextField type="email" value="jane@example" isError />
      <TextField label="Account" value="004417285" disabled />
      <TextField label="Note" value={"Leave the gateway\nat the front door"} multiline numberOfLines={3} />
    </View>
  );
}
