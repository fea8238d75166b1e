/*
 * Lists a phone's protections as rows of label and value, with a button that leads to an app. The
 * card's action first goes through `openingApp`; what comes back serves both the press handler and
 * the button, which is left out if there is none. `InTab` hides the content outside the "phone"
 * tab, but the hooks above it run all the same.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { ActionCardProps } from "../actions/ActionContent";
import { openingApp } from "../actions/openingApp";
import { MsdbApplicationsSchemes } from "../actions/schemes";
import { useNavigateToApp } from "../actions/useNavigateToApp";
import type { DeviceSecurityData } from "../cardData";
import { text } from "../texts";
import { InTab } from "./InTab";

/** Which protections are on. */
export default function MsdbDeviceSecurityFsCard(card: ActionCardProps & DeviceSecurityData) {
  const styles = useStyles();
  // Without facts the card still shows its title. Each label is also its row's key, so no two
  // facts should share one.
  const { title, facts = [], analytics, positionIndex } = card;
  const action = openingApp(card.action, MsdbApplicationsSchemes.VEXLON);
  // Called even without an action, since React needs the same hooks in the same order on each
  // render. The check around the button is what keeps `press` from being used then.
  const press = useNavigateToApp(action, analytics?.impressionClick, positionIndex);
  return (
    <InTab id="phone">
      <PageCard style={styles.card}>
        <Text styleName="headingXsMedium" text={title} customStyle={styles.title} />
        {facts.map(({ label, value, isGood }) => (
          <View key={label} accessible style={styles.fact}>
            <Text styleName="bodySmRegular" text={label} customStyle={styles.label} />
            <Text styleName="bodySmMedium" text={value} customStyle={isGood ? styles.good : styles.weak} />
          </View>
        ))}
        {action && (
          <Button
            variant="secondary"
            label={action.text || text("phoneProtection.openAction")}
            onPress={press}
            style={styles.button}
          />
        )}
      </PageCard>
    </InTab>
  );
}

/**
 * A fact is colored as good only if `isGood` is true, so one that leaves it out looks weak. Labels
 * may shrink and rows may wrap, which gives long texts room on narrow screens.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.xs },
  title: { color: colors.textHeading },
  fact: { flexDirection: "row", justifyContent: "space-between", gap: Space.xs, flexWrap: "wrap" },
  label: { color: colors.textBodySubtle, flexShrink: 1 },
  good: { color: colors.textSuccess },
  weak: { color: colors.textWarning },
  button: { marginTop: Space.xs },
}));
