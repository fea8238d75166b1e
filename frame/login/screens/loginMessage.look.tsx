/*
 * Draws the popup with a sample message, which is set only where none stands yet.
 */
import { loginMessages } from "@quarvel/frame/login/module";
import { View } from "react-native";
import { LoginMessagePopup } from "./LoginMessagePopup";

export default function LoginMessageSheet() {
  loginMessages.value ??= { kind: "unreachable", isSaved: true };
  return (
    <View style={{ height: 844 }}>
      <LoginMessagePopup />
    </View>
  );
}
