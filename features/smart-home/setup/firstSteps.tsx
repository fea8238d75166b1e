import { usePoller } from "@quarvel/core/polling";
import { askAnew } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Notice, Rows } from "@quarvel/ui/page-pieces";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { TessalyStackScreenName as Name } from "../names";
import { Page } from "../parts/Page";
import { tessalyApi } from "../state";
import { text } from "../texts";
import { useChange, useSmartHome } from "../useSmartHome";

const STEPS = [
  { step: "gateway", Icon: MyQuarvelPictograms.Router },
  { step: "devices", Icon: MyQuarvelPictograms.ExternalSpeaker },
  { step: "zones", Icon: MyQuarvelPictograms.Person },
] as const;

export function TessalyWelcome({ navigation }: ScreenProps<"TessalySetupContainer">) {
  const start = (
    <Button label={text("tessaly.welcome.start")} onPress={() => navigation.navigate(Name.TESSALY_SETUP)} />
  );
  return (
    <Page button={start}>
      <Notice
        isCentred
        pictogram="ConnectedHome"
        title={text("tessaly.welcome.title")}
        description={text("tessaly.welcome.text")}
      />
    </Page>
  );
}

export function TessalySetup({ navigation }: ScreenProps<"TessalySetup">) {
  // There is no way back to before the start.
  const { send, isSending } = useChange("setUp", {
    isFinal: true,
    onSent: () => navigation.reset({ routes: [{ name: Name.TESSALY_PROGRESS }] }),
  });
  const start = (
    <Button label={text("tessaly.steps.start")} showSpinner={isSending} onPress={() => send({})} />
  );
  return (
    <Page title={text("tessaly.steps.title")} button={start}>
      <Rows>
        {STEPS.map(({ step, Icon }) => (
          <View key={step} style={styles.step}>
            <Icon size={IconSize._2XL} />
            <Text
              styleName="bodyBaseRegular"
              customStyle={styles.description}
              text={text(`tessaly.steps.${step}`)}
            />
          </View>
        ))}
      </Rows>
    </Page>
  );
}

export function TessalyProgress({ navigation }: ScreenProps<"TessalyProgress">) {
  const { ban, home } = useSmartHome();
  const isPrepared = home.state === "choosing" || home.state === "ready";
  const ask = () => askAnew(tessalyApi.endpoints.getSmartHome, ban);
  usePoller({ ask, onAnswer() {}, intervalMs: TimeInMs.SECOND }, useIsFocused() && !isPrepared);
  useEffect(() => {
    if (isPrepared) navigation.reset({ routes: [{ name: Name.SELECT_DEVICES }] });
  }, [isPrepared, navigation]);

  return (
    <Page>
      <Notice
        isCentred
        pictogram="Router"
        title={text("tessaly.progress.title")}
        description={text("tessaly.progress.text")}
      >
        <LoadingIndicator size={IconSize._XL} />
      </Notice>
    </Page>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: "row", alignItems: "center", gap: Space.md, paddingVertical: Space.md },
  description: { flex: 1 },
});
