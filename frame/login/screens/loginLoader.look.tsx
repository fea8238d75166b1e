/*
 * Switches the loader on at module load, then draws it in a box 844 high.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { View } from "react-native";
import { LoginAnimationLoader } from "./LoginAnimationLoader";

loginModule.showLoaderSubject.next(true);

export default function LoginLoaderSheet() {
  return (
    <View style={{ height: 844 }}>
      <LoginAnimationLoader />
    </View>
  );
}
