/*
 * Shows the phone's details as accordions, or a spinner or a retry button while there are none.
 * The hook supplies the data, Details decides which sections have enough content to appear, and
 * AllSpecifications keeps the full list in a sheet behind a button. The chosen SKU from the shared
 * page state goes into the grouping of that list.
 */
import {
  type DeviceDetailsInfoData,
  getUpdatedDeviceSpecification,
  Icon,
  inTheBoxItem,
  isCompatibleSimIncludeESim,
} from "@quarvel/features/wireless/device-info";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { Fact, Rows, Sheet, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { selectSku } from "../devicePage";
import { agnosticPdpDeviceDetailsFSCardTestIds as ids } from "../testIds";
import { text } from "../texts";
import { FeatureLabelInfoFS, InTheBoxFS, OverviewFS, WarningsFS } from "./sections";
import { useDeviceDetails } from "./useDeviceDetails";

/**
 * Spread into every accordion here, so that all sections go without dividers and header padding
 * alike.
 */
const plain = { showTopDivider: false, showBottomDivider: false, withHeaderPadding: false };

/** What there is to know about the phone, in sections to open. */
export function AgnosticPdpDeviceDetailsFSCard() {
  // Details are checked first, so any that are at hand stay on screen even while isLoading is
  // true. The error with its retry button appears only when there are neither details nor loading.
  const { details, isLoading, retry } = useDeviceDetails();
  return (
    <View testID={ids.DeviceDetailsModal} style={styles.card}>
      {details ? (
        <Details {...details} />
      ) : isLoading ? (
        <View testID={ids.DeviceDetailsLoading} style={styles.middle}>
          <LoadingIndicator size={40} />
        </View>
      ) : (
        <View testID={ids.DeviceDetailsError} style={styles.middle}>
          <Words isCentered styleName="bodyBaseRegular" text={text("devicePage.detailsNotLoaded")} />
          <Button variant="secondary" label={text("devicePage.tryAgain")} onPress={() => void retry()} />
        </View>
      )}
    </View>
  );
}

function Details({ content }: DeviceDetailsInfoData) {
  // The defaults stand in for fields that are undefined, so the length checks and maps below need
  // no guards. A null would not be replaced by them.
  const {
    overviewDescription,
    keyFeatures = [],
    specifications = [],
    inTheBox = [],
    prop65Warning,
  } = content;
  // The eSIM line sits inside the specifications section, which opens for at least one key feature
  // or specification. With 0 features and 3 specifications it is drawn; with 0 and 0 it is not,
  // whatever this value says.
  const hasEsim = isCompatibleSimIncludeESim(content);
  return (
    <Rows>
      {!!overviewDescription && (
        <Accordion {...plain} testID={ids.OverviewAccordion} headerText={text("devicePage.overview")}>
          <OverviewFS overviewHtml={overviewDescription} />
        </Accordion>
      )}
      {keyFeatures.length + specifications.length > 0 && (
        <Accordion
          {...plain}
          testID={ids.SpecificationsAccordion}
          headerText={text("devicePage.specifications")}
        >
          <View testID={ids.FeaturesFS} style={styles.section}>
            <View testID={ids.KeyFeaturesList} style={styles.section}>
              {keyFeatures.map(({ iconUrl, ...feature }, index) => (
                <View key={index} style={styles.feature}>
                  <View testID={ids.SpecIcon} style={styles.icon}>
                    {!!iconUrl && <Icon uri={iconUrl} width={IconSize._MD} height={IconSize._MD} />}
                  </View>
                  <FeatureLabelInfoFS testID={`feature-${index}`} {...feature} />
                </View>
              ))}
            </View>
            {hasEsim && (
              <FeatureLabelInfoFS
                testID={ids.ESimLabel}
                title={text("devicePage.esim")}
                info={text("devicePage.esimInfo")}
              />
            )}
            <AllSpecifications specifications={specifications} />
          </View>
        </Accordion>
      )}
      {inTheBox.length > 0 && (
        <Accordion {...plain} testID={ids.InTheBoxAccordion} headerText={text("devicePage.inTheBox")}>
          <InTheBoxFS items={inTheBox.map(inTheBoxItem)} />
        </Accordion>
      )}
      {!!prop65Warning?.text && (
        <Accordion {...plain} testID={ids.WarningsAccordion} headerText={text("devicePage.warnings")}>
          <WarningsFS title={prop65Warning.title} warningText={prop65Warning.text} />
        </Accordion>
      )}
    </Rows>
  );
}

/**
 * Derived from the content type, so it follows any change there; NonNullable removes the undefined
 * that the default in Details has already replaced.
 */
type Specifications = NonNullable<DeviceDetailsInfoData["content"]["specifications"]>;

/**
 * The button and its sheet are siblings in a fragment, so they take their place in the column of
 * the section around them. Within the sheet, titles serve as keys of the groups and keys as those
 * of the rows, so they need to be unique among their neighbours. A null or undefined value is
 * shown as an empty text.
 */
function AllSpecifications({ specifications }: { specifications: Specifications }) {
  const skuId = useSkeletonSelector(selectSku) ?? "";
  // Open or closed is known only to this component. The hooks come before the early return below,
  // because React needs them to run in the same order on each render.
  const [isOpen, setIsOpen] = useState(false);
  // Key features alone are enough to show the section, so this list can be empty here; then
  // neither button nor sheet is drawn.
  if (specifications.length === 0) return null;
  return (
    <>
      <Button
        variant="secondary"
        testID={ids.ViewAllSpecsButton}
        label={text("devicePage.allSpecifications")}
        onPress={() => setIsOpen(true)}
      />
      <Sheet isVisible={isOpen} onCloseModal={() => setIsOpen(false)}>
        <View testID={ids.AllSpecsBottomSheet} style={styles.sheet}>
          <Words isTitle styleName="headingLgBold" text={text("devicePage.specifications")} />
          <View testID={ids.SpecsFS} style={styles.sheet}>
            {getUpdatedDeviceSpecification(specifications, skuId, "").map(({ title, accordionData = [] }) => (
              <View key={title} testID={ids.SpecsFSGroup} style={styles.section}>
                <Words isTitle styleName="headingSmBold" text={title} />
                {accordionData.map(({ key, value }) => (
                  <View key={key} testID={ids.SpecsFSRow}>
                    {/* "id:" marks a code for the content system. */}
                    <Fact label={key} value={String(value ?? "").replace(/^id:/, "")} />
                  </View>
                ))}
              </View>
            ))}
          </View>
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: Space.lg, paddingVertical: Space.sm },
  middle: { minHeight: 96, alignItems: "center", justifyContent: "center", gap: Space.sm },
  section: { gap: Space.sm },
  feature: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  icon: { width: IconSize._MD, height: IconSize._MD },
  sheet: { gap: Space.lg, paddingBottom: Space.lg },
});
