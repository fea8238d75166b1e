/*
 * Draws an icon beside up to three texts, and decides what a tap on the card does. A handler from
 * the caller comes first, then the card's own info sheet; with neither, the card can't be pressed
 * and has no chevron. A press goes through one function, which opens and then reports the click.
 * The open state of the sheet lives here, and the sheet gets it as a prop.
 */
import { AoTemplateCardAnalytics } from "@quarvel/features/account-overview/analytics";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StatusIcon } from "@quarvel/ui/icons/support";
import { useState } from "react";
import { View } from "react-native";
import type { TemplateCard } from "../templateCard";
import { statusCardTestIds as testIds } from "../testIds";
import InfoModal, { type Information } from "./InfoModal";

export interface StatusCardData {
  eyebrow?: string;
  header?: string;
  description?: string;
  /**
   * Without it an empty address goes to the picture, which also holds the named icon as its
   * fallback.
   */
  iconUrl?: string;
  /** A status icon's name, for where there is no picture. */
  icon?: string;
  /** What a tap explains, on a card that leads nowhere. */
  info?: Information;
}

/** How something stands that the carrier does for the customer, or waits for. */
export default function StatusCardTemplate({ data = {}, onPress, ...card }: TemplateCard<StatusCardData>) {
  const styles = useStyles();
  // Only the info sheet uses this state; a card with a handler of its own leaves it false.
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Undefined when there is neither a handler nor info. The press handler and the chevron both
  // depend on that, so the card never looks pressable without being so.
  const open = onPress ?? (data.info && (() => setIsInfoOpen(true)));
  // An eyebrow alone isn't enough for a card: it needs a header or a description. The check comes
  // after the hooks, whose order must not change between renders.
  if (!data.header && !data.description) return null;

  function press() {
    open?.();
    // Reporting is optional and comes after opening, so a card without click data works just the
    // same.
    const click = card.adb_reporting?.gbl_click;
    if (click) new AoTemplateCardAnalytics().reportLinkClick(click, card.positionIndex);
  }

  return (
    <>
      <PageCard onPress={open && press} style={styles.row} testID={testIds.card}>
        <RemoteImage
          uri={data.iconUrl ?? ""}
          style={styles.icon}
          fallback={<StatusIcon icon={data.icon} customStyle={styles.icon} />}
          testID={testIds.iconUrl}
        />
        <View style={styles.texts}>
          <Text
            styleName="bodyXsMedium"
            text={data.eyebrow}
            customStyle={styles.subtle}
            testID={testIds.eyebrow}
          />
          <Text
            styleName="headingXsMedium"
            text={data.header}
            customStyle={styles.header}
            testID={testIds.header}
          />
          <Text
            styleName="bodySmRegular"
            text={data.description}
            customStyle={styles.subtle}
            testID={testIds.description}
          />
        </View>
        {open && <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />}
      </PageCard>
      {data.info && <InfoModal {...data.info} isVisible={isInfoOpen} onClose={() => setIsInfoOpen(false)} />}
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, gap: Space._3Xs },
  header: { color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
}));
