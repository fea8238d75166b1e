/*
 * Draws the large security card: a head, a row for each kind of protection and a button. The
 * card's data takes two ways: the rows read it from the props, while the head reads it from the
 * store, where an effect puts it. The rows and the button all lead to the same dashboard through
 * one handler, which reports the click first.
 */
import { useAppDispatch } from "@quarvel/core/store";
import { type MsdbData, setMsdbData } from "@quarvel/features/security/state";
import { openSecurityDashboard } from "@quarvel/features/security/summary";
import { sendClickImpression } from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ButtonWithIconEnd } from "@quarvel/ui/library/buttons/icon-end";
import { useLayoutEffect } from "react";
import { text } from "../texts";
import { OverhaulViewCard } from "./OverhaulViewCard";

export type MsdbCardData = MsdbData;

/**
 * Pairs a field of the security overview with the text key of its row. The order here is the order
 * on the screen, and "as const" lets the first item index the overview by type.
 */
const ROWS = [
  ["ringmoat", "overviewTemplates.callBlocking"],
  ["mobileSecurity", "overviewTemplates.deviceProtection"],
] as const;

/** The large form of the security card: a row for each kind of protection. */
export function MsdbCardRoot({ title = "", data, analytics, positionIndex = 0 }: CmsCard<MsdbCardData>) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The header is shared with the dashboard and reads the store.
  useLayoutEffect(() => {
    // A card without data leaves the store as it is, so what was loaded before isn't wiped.
    if (data) dispatch(setMsdbData(data));
  }, [data, dispatch]);

  function open() {
    // The rows switch off the analytics of their own button, so this is where their click is
    // reported; a card without linkClick still opens the dashboard.
    if (analytics?.linkClick) sendClickImpression(analytics.linkClick, positionIndex);
    openSecurityDashboard(positionIndex);
  }

  const overview = data?.securityDashboardOverview;
  // A missing overview counts as 0 devices, and then the rows are left out while the head and the
  // button stay.
  const total = overview?.totalDevices ?? 0;
  return (
    <PageCard testID="msdbCard">
      <OverhaulViewCard cardOverviewTitle={title} />
      {total > 0 &&
        ROWS.map(([kind, name], index) => (
          <ButtonWithIconEnd
            key={kind}
            text={text(name)}
            statusMessage={<Coverage active={overview?.[kind]?.activeDevices ?? 0} total={total} />}
            icon={<MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />}
            isAnalyticEnabled={false}
            onPress={open}
            customStyle={[styles.row, index > 0 && styles.line]}
          />
        ))}
      <Button
        variant="secondary"
        label={text("overviewTemplates.manageSecurity")}
        onPress={open}
        style={styles.button}
      />
    </PageCard>
  );
}

/**
 * Says how many devices a protection covers: 1 of 2 gives the text with both numbers, 2 of 2 the
 * one for all active. A kind that is missing from the overview arrives here as 0 active.
 */
function Coverage({ active, total }: { active: number; total: number }) {
  const styles = useStyles();
  // A count above the total is also taken as complete, so the text never claims something like 3
  // of 2.
  const isComplete = active >= total;
  return (
    <Text
      styleName="bodySmRegular"
      text={
        isComplete
          ? text("overviewTemplates.allActive")
          : text("overviewTemplates.activeOn", { active, total })
      }
      customStyle={isComplete ? styles.complete : styles.partial}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { paddingVertical: Space.sm },
  line: { borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
  complete: { color: colors.textSuccess },
  partial: { color: colors.textBodySubtle },
  button: { marginTop: Space.xs },
}));
