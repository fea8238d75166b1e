/*
 * Shows the state of the eligibility check as an icon beside a title and a description. The words
 * come from the server; the app adds only the icon and its colour, looked up by status. The row is
 * a single accessible element, so a screen reader takes title and description together.
 */
import type { ColorKey } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type Enrollment, BenefitsVerificationStatus as Status } from "../hubData";

/**
 * Typed as a full record, so a status added to the type does not compile until it has a mark here.
 * Document upload and expiry share one mark, as both are warnings; the title tells them apart.
 */
const MARKS: Record<Status, { name: IconName; colorKey: ColorKey }> = {
  [Status.SUCCESS]: { name: "SuccessBadge", colorKey: "iconSuccess" },
  [Status.PENDING]: { name: "Clock", colorKey: "iconInfo" },
  [Status.CANCEL]: { name: "InformationCircleFilled", colorKey: "iconInfo" },
  [Status.DOC_UPLOAD]: { name: "ExclamationTriangleFilled", colorKey: "iconWarning" },
  [Status.EXPIRED]: { name: "ExclamationTriangleFilled", colorKey: "iconWarning" },
  [Status.ERROR]: { name: "ExclamationCircleFilled", colorKey: "iconUrgent" },
};

/** The server may know statuses that the app does not. */
const OTHER_MARK = MARKS[Status.CANCEL];

/** Where the check of the member's eligibility stands. */
export function BenefitsHubEnrollmentStatusDetails({ status, title, description }: Enrollment) {
  // Tones down the description, so that the title stands out.
  const { MEDIUM_EMPHASIS } = useColors();
  return (
    <View accessible style={styles.row}>
      <MyQuarvelIconByName {...(MARKS[status] ?? OTHER_MARK)} size={Spacing.XL} />
      <View style={styles.words}>
        <TextWithStyle styleName="bodyMedium" text={title} />
        <TextWithStyle
          styleName="bodySmRegular"
          customStyle={{ color: MEDIUM_EMPHASIS }}
          text={description}
        />
      </View>
    </View>
  );
}

/**
 * The words fill the width beside the icon and wrap there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Spacing.S },
  words: { flex: 1, gap: Spacing["3XS"] },
});
