/*
 * Shows a large icon with a centered title and subtitle, and gives the same words to a screen
 * reader as one text. Any state but VALID, a missing one included, gets the fail badge.
 */
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ValidationState } from "@quarvel/ui/library/inputs/form";
import { Spoken, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet } from "react-native";

interface ValidationBadgeFSProps {
  validationState?: string;
  title?: string;
  subtitle?: string;
}

/** The verdict on a phone, in large. */
export function ValidationBadgeFS({ validationState, title, subtitle }: ValidationBadgeFSProps) {
  // Title and subtitle are joined as "Lumo 11. Works on our network"; a missing one is filtered
  // out and leaves no stray period.
  return (
    <Spoken accessible words={[title, subtitle].filter(Boolean).join(". ")} style={styles.badge}>
      {validationState === ValidationState.VALID ? (
        <MyQuarvelIcons.SuccessBadge size={IconSize._3XL} colorKey="iconSuccess" />
      ) : (
        <MyQuarvelIcons.FailBadge size={IconSize._3XL} colorKey="iconUrgent" />
      )}
      <Words isCentered styleName="headingSmMedium" text={title} />
      <Words isCentered styleName="bodyBaseRegular" color="textBody" text={subtitle} />
    </Spoken>
  );
}

const styles = StyleSheet.create({ badge: { alignItems: "center", gap: Space._2Xs } });
