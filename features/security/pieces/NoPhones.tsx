/*
 * Fills the page with a notice for a customer without phones, whose one button goes back through
 * the root navigation. The component takes no props and reads nothing from the store.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Notice } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { text } from "./texts";

/** For customers with internet alone: no card leads here, but an address may. */
export function NoPhones() {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <Notice
        pictogram="Smartphone"
        title={text("securityDashboard.noPhones.title")}
        description={text("securityDashboard.noPhones.text")}
      >
        <Button
          variant="secondary"
          label={text("securityDashboard.noPhones.back")}
          onPress={() => rootNavigation.goBack()}
        />
      </Notice>
    </View>
  );
}

/**
 * `flexGrow` stretches the page over the height its parent leaves; without it there would be no
 * spare height in which `justifyContent` could center the notice.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: {
    flexGrow: 1,
    justifyContent: "center",
    padding: Space.lg,
    backgroundColor: colors.uiRibbonBackgroundWhite,
  },
}));
