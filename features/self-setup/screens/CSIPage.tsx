/*
 * Runs the setup in its newer form. The step's card is split into header, banner, body and footer,
 * each drawn as a card of its own, and SetupScreen handles what happens around them.
 */
import { nodesOf } from "@quarvel/frame/adaptive-cards";
import { useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import { useScreenParams } from "@quarvel/frame/navigation/screens";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { splitAdaptiveCard } from "../document/card";
import { ActionSetType } from "../document/vocabulary";
import { CSIAdaptiveCard } from "../elements/CSIAdaptiveCard";
import { SetupScreen } from "./SetupScreen";
import { useSetupFlow } from "./useSetupFlow";

/** By its rows of actions. Large text makes it higher. */
const FOOTER_HEIGHTS = [0, 102, 164];

/** A step in three bands: header and footer stay, the body scrolls between them. */
export function CSIPage() {
  const { ban = "", flowType } = useScreenParams("CSIPage") ?? {};
  const flow = useSetupFlow({ ban, type: flowType, isOlder: false });
  // While the step has no card, SetupScreen shows its waiting or failing view in place of the
  // bands built from this.
  const { banner, header, body, footer, headerHasProgress } = splitAdaptiveCard(flow.step.adaptiveCard);
  // Picks the footer's least height: no action set gives 0, one gives 102, and two or more give
  // 164, as Math.min keeps the index inside the table.
  const actionRows = nodesOf(footer).filter(({ type }) => type === ActionSetType).length;
  // Without content the header gets no top margin, so it leaves no gap.
  const hasHeader = Boolean(header?.body?.length);

  // The navigation header is transparent and lies over the page. An empty view as high as the
  // ribbon keeps the cards from starting beneath it.
  return (
    <SetupScreen flow={flow} header={<View style={{ height: useRibbonHeight() }} />}>
      <CSIAdaptiveCard
        adaptiveCard={header}
        disableScroll
        containerStyle={hasHeader && { marginTop: headerHasProgress ? Space.lg : Space.xl }}
      />
      <CSIAdaptiveCard
        adaptiveCard={banner}
        disableScroll
        containerStyle={banner?.body?.[0] && styles.banner}
      />
      <CSIAdaptiveCard adaptiveCard={body} containerStyle={styles.body} />
      <CSIAdaptiveCard
        adaptiveCard={footer}
        disableScroll
        containerStyle={[styles.footer, { minHeight: FOOTER_HEIGHTS[Math.min(actionRows, 2)] }]}
      />
    </SetupScreen>
  );
}

const styles = StyleSheet.create({
  banner: { marginTop: Space.md },
  body: { paddingVertical: Space.lg },
  footer: { justifyContent: "center", paddingVertical: Space.sm },
});
