import { labelsOver } from "@quarvel/core/i18n";
import { useBackHandler } from "@quarvel/core/utils/hooks";
import { loginModule } from "@quarvel/frame/login/module";
import { ProgressIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { openOutside } from "@quarvel/ui/library/other-apps";
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { getUnsupportedCustomerHandOffModalData, type HandOffContent, isRivevur } from "./handOffContent";
import { libertyIcon as LibertyIcon } from "./libertyIcon";
import { translate } from "./texts";

interface UnsupportedCustomerHandOffModalProps {
  route: { params?: { userType?: string } };
}

/** Leads a customer whom the app does not serve to where they are served. The only way back is to sign out. */
export function UnsupportedCustomerHandOffModal({ route }: UnsupportedCustomerHandOffModalProps) {
  const userType = route.params?.userType ?? loginModule.getAccountInfo()?.userType ?? "";
  const { state, load } = useHandOffContent(userType);
  const styles = useStyles();
  useBackHandler(() => true);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {state === "loading" && <ProgressIndicator text={translate("handOff.loading")} />}
      {state === "failed" && <HandOffMissing onRetry={load} />}
      {typeof state === "object" && <HandOff content={state} userType={userType} />}
    </ScrollView>
  );
}

interface HandOffProps {
  content: HandOffContent;
  userType: string;
}

export function HandOff({ content, userType }: HandOffProps) {
  const styles = useStyles();
  const label = labelsOver(translate, "handOff", content);
  const ways = (content.buttons ?? []).filter(({ title, url }) => title && url?.startsWith("https://"));
  return (
    <>
      {isRivevur(userType) ? <LibertyIcon /> : <MyQuarvelPictogramByName name="CompassCircle" size={96} />}
      <Text
        styleName="headingLgBold"
        accessibilityRole="header"
        text={label("title")}
        customStyle={styles.text}
      />
      <Text styleName="bodyBaseRegular" text={label("text")} customStyle={styles.text} />
      <View style={styles.buttons}>
        {ways.map(({ title, url = "" }, index) => (
          <Button
            key={title}
            variant={index === 0 ? "primary" : "secondary"}
            label={title}
            onPress={() => void openOutside(url)}
          />
        ))}
        <SignOutButton />
      </View>
    </>
  );
}

export function HandOffMissing({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  return (
    <>
      <Text
        styleName="headingLgBold"
        accessibilityRole="header"
        text={translate("handOff.title")}
        customStyle={styles.text}
      />
      <Text styleName="bodyBaseRegular" text={translate("handOff.errorText")} customStyle={styles.text} />
      <View style={styles.buttons}>
        <Button label={translate("handOff.retry")} onPress={onRetry} />
        <SignOutButton />
      </View>
    </>
  );
}

const SignOutButton = () => (
  <Button
    variant="secondary"
    label={translate("handOff.signOut")}
    showSpinner={loginModule.useIsSigningOut()}
    onPress={() => loginModule.logout()}
  />
);

function useHandOffContent(userType: string) {
  const [state, setState] = useState<"loading" | "failed" | HandOffContent>("loading");
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    let isShown = true;
    setState("loading");
    getUnsupportedCustomerHandOffModalData(userType).then(([error, content]) => {
      if (isShown) setState(error ? "failed" : content);
    });
    return () => {
      isShown = false;
    };
  }, [userType, attempt]);

  return { state, load: () => setAttempt((number) => number + 1) };
}

const useStyles = getStylesWithColorsHook((colors) => ({
  screen: { flex: 1, backgroundColor: colors.uiGenericBackgroundBase },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.md, padding: Space.lg },
  text: { textAlign: "center" },
  buttons: { alignSelf: "stretch", gap: Space.sm, marginTop: Space.md },
}));
