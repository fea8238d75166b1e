import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { WbbStackScreenName } from "@quarvel/features/wbb/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { createHelpMeDecideLinkClickAnalyticIDs } from "../analyticsIds";
import { text } from "../texts";
import { BoostersServiceSelection, type BoostersServiceSelectionProps } from "./BoostersServiceSelection";
import { BoosterTitleInfo } from "./BoosterTitleInfo";

interface BoostersCardProps extends Omit<BoostersServiceSelectionProps, "labels"> {
  questionerFailuresCount?: number;
}

/** The choice, what a booster is, and help to decide. */
export function BoostersCard({ questionerFailuresCount, ...selection }: BoostersCardProps) {
  const labels = useTolerantWbbFeed()?.labels?.boosters ?? {};
  const { linkClick } = useWbbAnalytics();
  return (
    <View style={styles.card}>
      <BoosterTitleInfo
        headerTitle={labels.title || text("wbbConfiguration.title")}
        infoSheetLabels={labels.informationSheet}
      />
      <BoostersServiceSelection {...selection} labels={labels} />
      <Button
        variant="secondary"
        label={labels.helpMeDecide || text("wbbConfiguration.helpMeDecide")}
        onPress={() => {
          linkClick(createHelpMeDecideLinkClickAnalyticIDs());
          rootNavigation.navigate(WbbStackScreenName.BOOSTERS_STACK, { questionerFailuresCount });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: Space.md } });
