/*
 * Draws a card with up to two sections, one for outages and one for diagnostics, each a title, a
 * description and a list of status rows. The labels decide whether a section appears, and the
 * statuses merely fill it. Each row passes its flag to an icon, which turns it into a colour, a
 * shape and spoken words.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { FloatingCard, HubText } from "@quarvel/features/wireless/hub-parts";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

interface Labels {
  title?: string;
  description?: string;
}

interface Status {
  /**
   * Also the row's React key, so two statuses in one list need different messages.
   */
  message: string;
  /** Without it nobody knows whether the message is good or bad news. */
  hasError?: boolean;
}

export interface ServiceCheckupData {
  header?: string;
  outageLabels?: Labels;
  diagnosticLabels?: Labels;
  outages?: Status[];
  diagnostics?: Status[];
}

const serviceCheckupCardTestIds = createIdsMap(
  [
    "cardContainer",
    "title",
    "description",
    "messageContainer",
    "header",
    "errorIcon",
    "successIcon",
    "statusList",
  ],
  "serviceCheckupCard",
);
/**
 * Both sections use the same IDs, so a card with both holds "title", "description" and
 * "statusList" twice.
 */
const ids = serviceCheckupCardTestIds;

export default function ServiceCheckupCard({
  header,
  outageLabels,
  diagnosticLabels,
  outages,
  diagnostics,
}: ServiceCheckupData) {
  // Statuses without their labels are not drawn, while labels without statuses still show their
  // title and description above an empty list.
  return (
    <FloatingCard testID={ids.cardContainer} style={styles.card}>
      <HubText
        testID={ids.header}
        text={header}
        styleName="eyebrowMedium"
        colorKey="MEDIUM_EMPHASIS"
        accessibilityRole="header"
      />
      {outageLabels && <StatusMessages {...outageLabels} statusList={outages} />}
      {diagnosticLabels && <StatusMessages {...diagnosticLabels} statusList={diagnostics} />}
    </FloatingCard>
  );
}

const StatusMessages = ({ title, description, statusList = [] }: Labels & { statusList?: Status[] }) => (
  <View testID={ids.messageContainer}>
    <HubText testID={ids.title} text={title} styleName="bodyMedium" />
    <HubText
      testID={ids.description}
      text={description}
      styleName="bodySmRegular"
      colorKey="MEDIUM_EMPHASIS"
    />
    <View testID={ids.statusList}>
      {statusList.map((status) => (
        <StatusRow key={status.message} {...status} />
      ))}
    </View>
  </View>
);

/**
 * The test is for a boolean and not for truth, because `false` is good news and needs its check
 * mark. Only a missing flag leaves the message without an icon.
 */
const StatusRow = ({ message, hasError }: Status) => (
  <View style={styles.row}>
    {typeof hasError === "boolean" && <StatusIcon hasError={hasError} />}
    <HubText text={message} styleName="bodySmRegular" customStyle={styles.words} />
  </View>
);

/**
 * The spoken label says what sighted users read from colour and shape: `true` gives the red
 * exclamation mark with "Needs attention", `false` the green check mark with "Fine" in English.
 */
function StatusIcon({ hasError }: { hasError: boolean }) {
  const color = useColors(hasError ? "RED" : "GREEN");
  const Icon = hasError ? MyQuarvelIcons.ExclamationCircleFilled : MyQuarvelIcons.CheckCircleFilled;
  return (
    <View
      testID={hasError ? ids.errorIcon : ids.successIcon}
      accessible
      role="img"
      aria-label={text(hasError ? "deviceHub.checkFailed" : "deviceHub.checkPassed")}
    >
      <Icon size={20} color={color} />
    </View>
  );
}

/**
 * `words` takes the width left beside the icon, so a long message wraps instead of pushing past
 * the edge.
 */
const styles = StyleSheet.create({
  card: { gap: Spacing.M, paddingVertical: Spacing.L },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.XS, marginTop: Spacing.XS },
  words: { flex: 1 },
});
