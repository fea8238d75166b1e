import { AppConfig, appConfig } from "@quarvel/core/config";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BoxShadow, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

/** For testers: which build this is and which back end it talks to. */
export function DebugPreview() {
  const styles = useStyles();
  const facts = {
    Version: AppConfig.getAppVersion(),
    Site: appConfig.brenlowBaseUrl,
    Content: appConfig.originCMSEnv,
  };
  return (
    <View style={styles.panel}>
      {Object.entries(facts).map(([name, value]) => (
        <Text key={name} styleName="bodyXsRegular" text={`${name}: ${value}`} />
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  panel: {
    padding: Space.sm,
    paddingRight: Space._3Xl,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiContainersNested,
    ...BoxShadow.shadowMd,
  },
}));
