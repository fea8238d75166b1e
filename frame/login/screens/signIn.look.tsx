/*
 * Asks for a logout at module load and draws the sign-in screen for viewing.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { View } from "react-native";
import { AnimationSignIn } from "./AnimationSignIn";

void loginModule.logout();

export default function SignInSheet() {
  return (
    <View style={{ minHeight: 844 }}>
      <AnimationSignIn />
    </View>
  );
}
