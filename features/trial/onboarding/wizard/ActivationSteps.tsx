/*
 * Feeds the tutorial's steps into the Wizard and decides where its two ends lead: past the last
 * step to the activation loader, before the first step back in the navigation. The Wizard keeps
 * the current place and draws the frame and footer, while Step draws the content of a single page.
 */
import { useTrialPage } from "@quarvel/features/trial/activation";
import { type TrialPage, TryQuarvelStackScreenName } from "@quarvel/features/trial/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Page, PagePlaceholder } from "@quarvel/frame/pages/plain-page";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { BasicGradientImageV2 } from "../BasicGradientImageV2";
import { Wizard } from "./Wizard";

/** Shows how the eSIM gets onto the phone, while the registration runs. */
export function ActivationSteps() {
  const steps = useTrialPage("tutorial")?.steps;
  const labels = useTrialPage("commonLabels");
  // Only missing data gives the placeholder; the Wizard is not mounted until the steps are there.
  if (!steps) return <Page children={<PagePlaceholder />} />;
  return (
    <Wizard
      steps={steps}
      page={Step}
      backLabel={labels?.back}
      handleNextFromLastPage={() =>
        rootNavigation.navigate(TryQuarvelStackScreenName.TRYQUARVEL_ESIM_ACTIVATION_LOADER)
      }
      handleBackFromFirstPage={(linkClickData) => rootNavigation.goBack({ linkClickData })}
    />
  );
}

/**
 * Gets the fields of one TrialPage as props. Without an image, a pictogram fills a box of the same
 * style, so the words below keep their place. As a const it is read only when ActivationSteps
 * renders, so it may stand below it.
 */
const Step = ({ image, title, subtitle }: TrialPage) => (
  <View style={styles.step}>
    {image ? (
      <BasicGradientImageV2 imageUrl={image} style={styles.picture} />
    ) : (
      <View style={[styles.picture, styles.centred]}>
        <MyQuarvelPictograms.Smartphone size={2 * IconSize._5XL} />
      </View>
    )}
    <Words isTitle isCentered styleName="headingLgBold" text={title} />
    <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={subtitle} />
  </View>
);

const styles = StyleSheet.create({
  step: { flexGrow: 1, gap: Space.sm, padding: Space.lg },
  picture: { flexGrow: 1, minHeight: 240, marginBottom: Space.xs },
  centred: { alignItems: "center", justifyContent: "center" },
});
