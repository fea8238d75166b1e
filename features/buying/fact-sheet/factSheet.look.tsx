/*
 * Sets out the fact sheet's cards and headers as scenes to look at, one for each generation of the
 * design. The default export maps a scene's name to a function, so nothing is drawn until that
 * scene is called.
 */
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { ServiceFactSheetCard, ServiceFactSheetCardFs, ServiceFactSheetFSHeader } from ".";

/**
 * The page comes from the server that runs the scenes.
 */
const labels = { htmlContentUrl: `${location.origin}/legal/fact-sheets/unlimited-premium` };
const address = { sfsHeaderLabel: "Fact sheet for", sfsHeaderButtonLabel: "15 Maple Creek Road" };

function Page({ children }: { children: ReactNode }) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  return <View style={{ gap: Space.md, padding: Space.md, backgroundColor }}>{children}</View>;
}

export default {
  // Covers the header's three forms: 19 characters of address go below the label, the 16 of "561
  // Depot Street" fit beside it, and the last one has no address but a warning.
  newer: () =>
    renderInApp(
      <Page>
        <ServiceFactSheetCardFs
          sfsBaseId="newer"
          serviceFactSheetLabels={labels}
          renderHeader={() => <ServiceFactSheetFSHeader {...address} />}
        />
        <ServiceFactSheetFSHeader {...address} sfsHeaderButtonLabel="561 Depot Street" />
        <ServiceFactSheetFSHeader
          shouldShowAlertIcon
          sfsHeaderLabel="Fees depend on where you live."
          sfsHeaderButtonLabel="Add your address"
        />
      </Page>,
    ),
  // The second card's url is no web address, so the scene also shows what stands in place of a
  // sheet.
  older: () =>
    renderInApp(
      <Page>
        <ServiceFactSheetCard
          sfsBaseId="older"
          serviceFactSheetLabels={labels}
          serviceFactSheetHeaderProps={address}
        />
        <ServiceFactSheetCard sfsBaseId="failed" serviceFactSheetLabels={{ htmlContentUrl: "no address" }} />
      </Page>,
    ),
} satisfies Scenes;
