/*
 * Lays out what is known of an outage inside the sheet: its headline, the rows of details, a
 * message about internet backup, the repair steps and the last update. When the outage is over, a
 * notice with the headline takes the place of all this. Much of the answer is optional, and the
 * status label, the rows and the backup message render nothing when their data is missing.
 */
import { Badge } from "@quarvel/ui/design-system/badge";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Notice, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { headlineOf, type OutageDetails } from "../outage";
import { OutageSteps } from "./OutageSteps";
import { useOutageIBCard } from "./useOutageIBCard";

export function OutageBottomSheetContent({ ban, details }: { ban: string; details: OutageDetails }) {
  // This hook has to stay above the early return: the same sheet can go from an outage to none,
  // and React needs the same hooks in each render.
  const backup = useOutageIBCard(details.ibCard, ban);
  const headline = headlineOf(details);
  // Only an explicit false means that the outage is over; an answer without the field is shown as
  // an outage.
  if (details.isOutage === false) return <Notice pictogram="CheckCircle" {...headline} />;

  return (
    <>
      <View style={styles.intro}>
        {!!details.statusLabel && (
          <Badge variation="status" type="badgePrimaryWarning" text={details.statusLabel} />
        )}
        <Words isTitle styleName="headingXlBold" text={headline.title} />
        <Words styleName="bodyBaseRegular" color="textBodySubtle" text={headline.description} />
      </View>
      <OutageMeta additionalDetails={details.additionalDetails} />
      {backup && (
        <InlineMessage
          preset="informative"
          showBackplate
          header={backup.header}
          message={backup.body}
          link={backup.link.label ? { text: backup.link.label, onPress: backup.link.onPress } : undefined}
        />
      )}
      <OutageSteps steps={details.steps} />
      <Words styleName="bodyXsRegular" color="textBodySubtle" text={details.lastUpdated} />
    </>
  );
}

/**
 * The index is part of the key because two rows can share an icon. Each row is one accessible
 * element, so a screen reader reads the title together with its description.
 */
function OutageMeta({ additionalDetails }: Pick<OutageDetails, "additionalDetails">) {
  // This covers a missing list and an empty one, so no empty container adds a gap between its
  // neighbours.
  if (!additionalDetails?.length) return null;
  return (
    <View style={styles.rows}>
      {additionalDetails.map(({ icon, detailTitle, detailDescription }, index) => (
        <View key={`${icon}_${index}`} accessible style={styles.row}>
          <MyQuarvelIconByName name={icon} size={IconSize._SM} colorKey="iconNeutral" />
          <View style={styles.line}>
            <Words styleName="bodyXsRegular" text={`${detailTitle}:`} />
            <Words styleName="bodyXsMedium" text={detailDescription} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { alignItems: "flex-start", gap: Space.xs },
  rows: { gap: Space.xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  line: { flex: 1, flexDirection: "row", flexWrap: "wrap", columnGap: Space._2Xs },
});
