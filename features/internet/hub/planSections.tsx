/*
 * Holds the sections of the internet page that describe the plan, its add-ons and its equipment.
 * They take their fields straight from the account and keep no state. Section gives the optional
 * ones their common heading and spacing, and other parts of the hub use it too.
 */
import type { InternetService } from "@quarvel/features/internet/details";
import { Hairline } from "@quarvel/ui/design-system/card";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Row, Rows, Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { highlightsOf } from "./plan";

/**
 * Compared with the add-on's name letter for letter, so a change of wording at the source would
 * cost the icon.
 */
const WIFI_ADD_ON = "Extended Wi-Fi Coverage Service";

/**
 * The eyebrow comes from the feed and may be missing; the children are drawn all the same.
 */
export const Section = ({ eyebrow, children }: { eyebrow?: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Words isTitle styleName="headingSmBold" text={eyebrow} />
    {children}
  </View>
);

/**
 * Needs nothing from the feed, which is why the page can show it while the feed is loading.
 */
export const MyPlanSection = ({
  accountName,
  accountNumber,
  serviceAddress,
  planHighlights,
}: InternetService) => (
  <>
    <View style={styles.lines}>
      <Words isTitle styleName="headingLgBold" color="textLink" text={accountName} testID="accountName" />
      <Words styleName="bodySmRegular" color="textBodySubtle" text={accountNumber} testID="accountNumber" />
      <Words styleName="bodySmRegular" color="textBodySubtle" text={serviceAddress} testID="serviceAddress" />
    </View>
    <PlanHighlightsList planHighlights={planHighlights} />
    <Hairline />
  </>
);

/**
 * The position is part of the key because the same highlight may occur twice. Without any
 * highlights the list is simply empty.
 */
const PlanHighlightsList = ({ planHighlights }: InternetService) => (
  <View style={styles.section}>
    {highlightsOf(planHighlights).map((highlight, position) => (
      <View key={`${highlight}${position}`} testID="PlanHighlightsEntry" style={styles.row}>
        <MyQuarvelIcons.Check size={IconSize._MD} colorKey="iconSuccess" />
        <Words styleName="bodyBaseRegular" text={highlight} testID="highlightEntryText" />
      </View>
    ))}
  </View>
);

/**
 * Takes the account's fields and a heading in one props object. The names are the keys, so they
 * need to differ.
 */
export function AddOns({ eyebrow, addOns }: InternetService & { eyebrow?: string }) {
  if (!addOns?.length) return null;
  return (
    <Section eyebrow={eyebrow}>
      {addOns.map(({ name }) => (
        <View key={name} style={styles.row}>
          {name === WIFI_ADD_ON && <MyQuarvelIcons.Wifi size={IconSize._MD} />}
          <Words styleName="bodyBaseRegular" text={name} testID={`${name}_addonText`} />
        </View>
      ))}
    </Section>
  );
}

/**
 * Draws nothing for a missing or empty list, so the heading never stands alone. Each row shows the
 * same router picture, whatever the equipment is. The description is the key and has to differ
 * from row to row.
 */
export function AssociatedHardwareCard({ eyebrow, equipment }: InternetService & { eyebrow?: string }) {
  if (!equipment?.length) return null;
  return (
    <Section eyebrow={eyebrow}>
      <Rows>
        {equipment.map(({ name, description }) => (
          <Row
            key={description}
            icon={<MyQuarvelPictograms.Router size={IconSize._3XL} />}
            title={name}
            description={description}
          />
        ))}
      </Rows>
    </Section>
  );
}

/**
 * One row style serves both highlights and add-ons, so a change to it shows in both.
 */
const styles = StyleSheet.create({
  section: { gap: Space.sm },
  lines: { gap: Space._3Xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.xs },
});
