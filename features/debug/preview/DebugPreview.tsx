/*
 * Gathers four facts about the running app into one record and draws each entry as a "name: value"
 * line, with a button to the configuration under them. The record's keys serve as both labels and
 * React keys, and the lines follow the order in which they are written. A new fact needs just a
 * new entry there.
 */
import { AppConfig, appConfig } from "@quarvel/core/config";
import { EnvConfigManager } from "@quarvel/core/environment";
import { navigateToDebugConfig } from "@quarvel/features/debug/navigation";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BoxShadow, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

/** For testers: which build this is and which back end it talks to. It leads to where that is changed. */
export function DebugPreview() {
  const styles = useStyles();
  // The environment's label comes from a hook inside this literal, so the record has to be built
  // on each draw, before any early return.
  const facts = {
    Version: AppConfig.getAppVersion(),
    Environment: EnvConfigManager.useEnvLabel(),
    Site: appConfig.brenlowBaseUrl,
    Content: appConfig.originCMSEnv,
  };
  return (
    <View style={styles.panel}>
      {Object.entries(facts).map(([name, value]) => (
        <Text key={name} styleName="bodyXsRegular" text={`${name}: ${value}`} />
      ))}
      <Button size="small" variant="secondary" label="Configuration" onPress={navigateToDebugConfig} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  panel: {
    alignItems: "flex-start",
    gap: Space._3Xs,
    padding: Space.sm,
    paddingRight: Space._3Xl,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiContainersNested,
    ...BoxShadow.shadowMd,
  },
}));
