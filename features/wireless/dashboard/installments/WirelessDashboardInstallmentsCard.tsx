/*
 * Chooses the installments card for the dashboard: the full plan while there are installments,
 * otherwise a short summary with a check mark. Both variants take the same data and sit in the
 * same margins, so switching between them leaves the card's place on the page unchanged.
 */
import { followAction, usePageLine } from "@quarvel/features/wireless/line";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { ActionRow } from "../ActionRow";
import { GraphicWithDetailsTemplate } from "../DetailsTemplate";
import { InstallmentsCard } from "./InstallmentsCard";
import type { InstallmentsData } from "./installments";

export function WirelessDashboardInstallmentsCard(data: InstallmentsData) {
  // Missing labels mean that nothing is drawn, not even the margins. An empty labels object passes
  // this check.
  if (!data.labels) return null;
  return (
    <View style={styles.place}>
      {data.hasInstallments ? <InstallmentsCard {...data} /> : <NoInstallmentsCard {...data} />}
    </View>
  );
}

/** For a device that is paid off, or was bought outright. */
function NoInstallmentsCard({ labels, upgrade, details }: InstallmentsData) {
  // Read here and not in the parent, because this variant attaches the line to its own two
  // actions; `InstallmentsCard` does likewise.
  const line = usePageLine();
  return (
    <CardContainer>
      <View style={styles.inset}>
        <View style={styles.summary}>
          <GraphicWithDetailsTemplate
            iconName="CheckCircle"
            bodyTopText={labels?.title}
            bodyCenterText={labels?.subtitle}
          />
        </View>
        {upgrade && <ActionRow title={upgrade.title} onPress={() => followAction(upgrade, line)} />}
        {details && <ActionRow title={details.title} onPress={() => followAction(details, line)} />}
      </View>
    </CardContainer>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: Space.lg, marginTop: Space.sm / 2, marginBottom: Space.md },
  inset: { paddingHorizontal: Space.md },
  summary: { paddingVertical: Space.md },
});
