import { sendSignInLinkClick } from "@quarvel/frame/login/analytics";
import { loginModule } from "@quarvel/frame/login/module";
import { Button } from "@quarvel/ui/design-system/button";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { StyleProp, ViewStyle } from "react-native";
import { text } from "../texts";
import { newWelcomeTestIds } from "./testIds";

export function SignInButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colorWhite, fixedBrandCobalt } = useColors();
  const label = text("welcome.signIn");
  return (
    <Button
      testID={newWelcomeTestIds.signInBtn}
      label={label}
      style={[{ backgroundColor: colorWhite, borderColor: colorWhite }, style]}
      textStyle={{ color: fixedBrandCobalt }}
      onPress={() => {
        sendSignInLinkClick(label);
        loginModule.startLoginSequence();
      }}
    />
  );
}
