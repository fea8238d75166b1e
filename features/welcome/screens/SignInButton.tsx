/*
 * Draws the white sign-in button both greetings share; the testID tells them apart.
 */
import { sendSignInLinkClick } from "@quarvel/frame/login/analytics";
import { loginModule } from "@quarvel/frame/login/module";
import { Button } from "@quarvel/ui/design-system/button";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { text } from "../texts";

export function SignInButton({ testID }: { testID: string }) {
  const { colorWhite, fixedBrandCobalt } = useColors();
  const label = text("welcome.signIn");
  return (
    <Button
      testID={testID}
      label={label}
      style={{
        alignSelf: "stretch",
        marginTop: Space.lg,
        backgroundColor: colorWhite,
        borderColor: colorWhite,
      }}
      textStyle={{ color: fixedBrandCobalt }}
      onPress={() => {
        // The click is reported before the login sequence starts, with the label as the visitor
        // sees it, so the reported text varies with the language.
        sendSignInLinkClick(label);
        loginModule.startLoginSequence();
      }}
    />
  );
}
