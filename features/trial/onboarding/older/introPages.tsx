/*
 * Holds the older flow's opening page and the two pages around its tutorial, each an OlderPage
 * with its own data and destinations. The opening page checks eSIM support and leads to
 * registration or out of the flow. The intro opens the tutorial at its first step; the pause page
 * goes straight to activation or back to that first step.
 */
import { useTrialPage } from "@quarvel/features/trial/activation";
import { TryQuarvelStackScreenName as Screen } from "@quarvel/features/trial/names";
import { useEsimSupport } from "@quarvel/features/trial/state";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { OlderPage } from "./OlderPage";

/** What the trial is. A phone that cannot take part says so here, before anything is typed. */
export function OlderStartTrial() {
  const start = useTrialPage("startTrialPage");
  // Both pages are requested before the answer is known, since a hook may not depend on a
  // condition.
  const ineligible = useTrialPage("ineligiblePage");
  const isSupported = useEsimSupport();
  // Strictly false, because undefined means that the phone has not answered yet; that case gets
  // the placeholder below.
  if (isSupported === false) return <OlderPage page={ineligible} onNext={leaveFlow} />;
  return (
    <OlderPage
      // Until the phone has answered, nobody knows which of the two it is.
      page={isSupported ? start : undefined}
      onNext={() => rootNavigation.navigate(Screen.TRYQUARVEL_REGISTRATION)}
    >
      <View style={styles.facts}>
        {start?.facts.map((fact) => (
          <Fact key={fact.title} {...fact} />
        ))}
      </View>
    </OlderPage>
  );
}

/**
 * One fact with an optional subtitle. The title serves as the key in the list above, so it has to
 * be unique there.
 */
function Fact({ title, subtitle }: { title: string; subtitle?: string }) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <View>
      <TextWithStyle styleName="subtitleMedium" text={title} customStyle={{ color: HIGH_EMPHASIS }} />
      <TextWithStyle styleName="bodySmRegular" text={subtitle} customStyle={{ color: MEDIUM_EMPHASIS }} />
    </View>
  );
}

export const TryQuarvelTutorialIntro = () => (
  <OlderPage page={useTrialPage("tutorial")?.intro} onNext={() => openStep(0)} />
);

/** For somebody who has registered and comes back. */
export const TryQuarvelTutorialPause = () => (
  <OlderPage
    page={useTrialPage("tutorial")?.pause}
    onNext={() => rootNavigation.navigate(Screen.TRYQUARVEL_ESIM_ACTIVATION_LOADER)}
    onBack={() => openStep(0)}
  />
);

/**
 * Declared below its users, which is fine as they call it only on a press, long after the module
 * has loaded.
 */
const openStep = (screenData: number) => rootNavigation.navigate(Screen.TRYQUARVEL_TUTORIAL, { screenData });

const styles = StyleSheet.create({ facts: { alignSelf: "stretch", gap: Spacing.M, marginTop: Spacing.M } });
