/*
 * Shows a device's details as a page of collapsible sections, built from the content and labels in
 * the shared device-info state. Each section appears when its part of the content is there, so a
 * sparse device gives a shorter page. Without content, a message and a button that goes back take
 * the place of the sections. The full specifications are left to a second screen, reached from the
 * features section.
 */
import { isEmpty } from "@quarvel/core/utils/pure";
import { DeviceDetailsInfoStackScreenName } from "@quarvel/features/wireless/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { Button } from "@quarvel/ui/design-system/button";
import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { Warnings } from "@quarvel/ui/library/device";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { InfoPage } from "./InfoPage";
import { FeatureLabelInfo, Features, InTheBox, Overview } from "./sections";
import { isCompatibleSimIncludeESim } from "./specifications";
import { useDeviceDetailsInfo } from "./state";

export function DeviceDetailsInfo() {
  // `content` is destructured before it is tested for emptiness, so it has to be an object here,
  // even if an empty one.
  const { content, label } = useDeviceDetailsInfo();
  const {
    name,
    overviewDescription,
    keyFeatures = [],
    specifications = [],
    inTheBox = [],
    prop65Warning,
  } = content;
  // The colour hook runs before the early return below, because React needs the same hooks in the
  // same order on each render.
  const box = [styles.box, { backgroundColor: useColors().NESTED_CARD_FL }];

  if (isEmpty(content)) {
    return (
      <InfoPage>
        <View style={[box, styles.padded]}>
          <TextWithStyle styleName="bodyMedium" text={label("somethingWentWrongError")} />
          {/* Only the page beneath has the device to open this one with. */}
          <Button
            variant="secondary"
            label={label("tryAgainError")}
            onPress={() => rootNavigation.goBack()}
          />
        </View>
      </InfoPage>
    );
  }

  // The features section opens if either list has entries: with 0 key features and 3
  // specifications it still appears and offers the button to the full list. That button passes no
  // parameters, since the specifications screen reads the same shared state. The box contents and
  // warnings leave `isOpen` out, so the accordion's own default applies to them.
  return (
    <InfoPage>
      {!!name && <TextWithStyle styleName="headingLgBold" accessibilityRole="header" text={name} />}
      {isCompatibleSimIncludeESim(content) && (
        <View style={[box, styles.padded, styles.eSim]}>
          <FeatureLabelInfo testID="eSim" title={label("eSimHeader")} info={label("eSimInfo")} />
        </View>
      )}
      {!!overviewDescription && (
        <Section title={label("overviewHeader")} about={label("overviewRuduText")} isOpen>
          <Overview overviewDescription={overviewDescription} />
        </Section>
      )}
      {keyFeatures.length + specifications.length > 0 && (
        <Section title={label("featuresHeader")} about={label("featuresRuduText")} isOpen>
          <Features title={label("featuresInnerHeader")} features={keyFeatures} />
          {specifications.length > 0 && (
            <Button
              variant="secondary"
              label={label("viewAllSpecs")}
              onPress={() =>
                rootNavigation.navigate(DeviceDetailsInfoStackScreenName.DEVICE_DETAILS_INFO_SPECS)
              }
            />
          )}
        </Section>
      )}
      {inTheBox.length > 0 && (
        <Section title={label("inTheBoxHeader")} about={label("inTheBoxRuduText")}>
          <InTheBox items={inTheBox} />
        </Section>
      )}
      {prop65Warning && (
        <Section title={label("warningsHeader")} about={label("warningsHeader")}>
          <View style={[box, styles.warning]}>
            <Warnings prop65Warning={prop65Warning} />
          </View>
        </Section>
      )}
    </InfoPage>
  );
}

interface SectionProps {
  title: string;
  /** What screen readers call the content. */
  about: string;
  /**
   * Becomes the accordion's `expanded`; undefined when the caller leaves it out.
   */
  isOpen?: boolean;
  children: ReactNode;
}

/**
 * The header is custom so that the title can take the free width, through its `flex: 1`, and leave
 * the chevron at the edge. The accordion's header and content padding are switched off because the
 * styles here bring their own.
 */
const Section = ({ title, about, isOpen, children }: SectionProps) => (
  <Accordion
    variation="custom"
    headerComponent={({ ChevronIcon }) => (
      <>
        <TextWithStyle styleName="bodyMedium" text={title} customStyle={styles.title} />
        {ChevronIcon}
      </>
    )}
    expanded={isOpen}
    showTopDivider={false}
    showBottomDivider
    withHeaderPadding={false}
    withContentPadding={false}
  >
    <View role="group" aria-label={about} style={styles.section}>
      {children}
    </View>
  </Accordion>
);

const styles = StyleSheet.create({
  box: { borderRadius: BorderRadius._12 },
  padded: { padding: Spacing.M, gap: Spacing.M },
  eSim: { marginVertical: Spacing.M },
  warning: { paddingTop: Spacing.M },
  title: { flex: 1, paddingVertical: Spacing.M },
  section: { gap: Spacing.M, paddingBottom: Spacing.M },
});
