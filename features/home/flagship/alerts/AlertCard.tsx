/*
 * Shows one alert as a row of icon, title and optional subtitle, and makes a pressable card of it.
 * AlertRow is the bare row with a free place at its end, so AlertStack can use it in a card with a
 * press of its own. AlertCard fills that place with a chevron and sends the press to
 * followCardLink.
 */
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { type ColorKey, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { type CardLink, followCardLink } from "../cardLink";

export interface Alert extends CardLink {
  /** No two alerts of a list have the same. */
  cardIndex: number;
  title: string;
  subtitle?: string;
  iconName: string;
  /**
   * Chooses the icon's color and nothing else here: AlertsCard takes the alerts in the order in
   * which they come.
   */
  severity: "info" | "warning" | "urgent";
}

/**
 * With satisfies, a severity added to Alert but not given a color here fails to compile.
 */
const ICON_COLOR = {
  info: "iconNeutral",
  warning: "iconWarning",
  urgent: "iconUrgent",
} as const satisfies Record<Alert["severity"], ColorKey>;

/** One thing that the customer should know today, and the way to deal with it. */
export function AlertCard({ data }: { data: Alert }) {
  // Without a cta both onPress and end are undefined, so a card that leads nowhere has no chevron
  // either.
  return (
    <CardContainer onPress={data.cta && (() => followCardLink(data))}>
      <AlertRow
        alert={data}
        end={data.cta && <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />}
      />
    </CardContainer>
  );
}

export function AlertRow({ alert, end }: { alert: Alert; end?: ReactNode }) {
  const { textHeading, textBodySubtle } = useColors();
  return (
    <View style={styles.row}>
      <MyQuarvelIconByName name={alert.iconName} size={24} colorKey={ICON_COLOR[alert.severity]} />
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={alert.title} customStyle={{ color: textHeading }} />
        {!!alert.subtitle && (
          <Text styleName="bodySmRegular" text={alert.subtitle} customStyle={{ color: textBodySubtle }} />
        )}
      </View>
      {end}
    </View>
  );
}

/**
 * The words take the room that is left between icon and end, so a long title wraps instead of
 * pushing the end out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    padding: Space.md,
    paddingRight: Space.sm,
  },
  words: { flex: 1, gap: Space._3Xs },
});
