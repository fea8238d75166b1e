import { useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { HandOff, HandOffMissing } from "./UnsupportedCustomerHandOffModal";

const content = {
  title: "Your service is with Rivevur",
  text: "Your line runs on our network, and Rivevur looks after your account. See your bill and your plan there.",
  buttons: [{ title: "Go to Rivevur", url: "https://www.rivevur.example" }],
};

export default function HandOffSheet() {
  const backgroundColor = useColors("uiGenericBackgroundBase");
  return (
    <View style={{ gap: 16, padding: 24, alignItems: "center", backgroundColor }}>
      <HandOff content={content} userType="rivevur" />
      <HandOff content={{}} userType="vigilon" />
      <HandOffMissing onRetry={() => {}} />
    </View>
  );
}
