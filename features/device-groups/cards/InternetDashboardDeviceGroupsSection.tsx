import { SourceScreenForAnalytics } from "@quarvel/features/device-groups/names";
import { RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { DeviceGroupCardList } from "./groups/DeviceGroupCardList";
import { type GroupsCardProps, useCardHome } from "./useCardHome";

export function InternetDashboardDeviceGroupsSection(card: GroupsCardProps) {
  const home = useCardHome(card);
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  if (!home) return null;

  return (
    <RibbonContainer type="solid" backgroundColor={backgroundColor} style={styles.ribbon}>
      <View style={styles.content}>
        <DeviceGroupCardList home={home} source={SourceScreenForAnalytics.INTERNET_DASHBOARD} />
      </View>
    </RibbonContainer>
  );
}

const styles = StyleSheet.create({
  ribbon: { marginTop: -Space._5Xl },
  content: { marginVertical: Space.lg },
});
