/*
 * Shows one phone in full: pictures, prices, small print and fold-out sections of its
 * specification. The specification has to load, while the price comes from a fresh load when the
 * route names a line, or else from what the store already holds about the upgrade. Both results
 * meet in the render function under Fetched, which hands the price payload to DealSummary and the
 * specification to Sections. The legal link goes through useLongLegal, which opens the terms on a
 * screen of their own.
 */
import { PageName } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { formatMoney, toDollars, until } from "@quarvel/core/utils/pure";
import { DeviceImagesCarouselWrapper } from "@quarvel/features/buying/pieces";
import { pageLoad } from "@quarvel/features/upgrade/order/items";
import {
  type DeviceUpgradePayload,
  loadPhone,
  picturesOf,
  selectUpgradeDevice,
} from "@quarvel/features/upgrade/state";
import {
  type DeviceDetailsInfoData,
  Features,
  getUpdatedDeviceSpecification,
  InTheBox,
  Overview,
  SpecificationList,
} from "@quarvel/features/wireless/device-info";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, useFetchAll } from "@quarvel/frame/pages/plain-page";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { Space } from "@quarvel/ui/design-system/tokens";
import { LegalText } from "@quarvel/ui/library/legal";
import { Words } from "@quarvel/ui/page-pieces";
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { entriesFor, priceFor } from "../choose/prices";
import { useLongLegal } from "../legal/useLongLegal";
import { newDeviceDealSummaryIds as ids } from "../names";
import { text, upgradeLabelsOver } from "../texts";
import { loadDeviceSpec } from "./deviceSpec";

/** All that there is to know about a phone before it is chosen. */
export function DeviceDetails({ route }: Pick<ScreenProps<"DeviceDetails">, "route">) {
  // The default reads line, so line has to stand before eligible in this list. With no eligible in
  // the route and line.eligible "FULLY_ELIGIBLE", the prices are those for FULLY_ELIGIBLE.
  const { productKey, skuId, line, eligible = line?.eligible } = route.params;
  const known = useAppSelector(selectUpgradeDevice).deviceDetails;
  // The results arrive as one tuple in the order of the loaders: [spec, offer]. loadDeviceSpec
  // rejects on an error, whereas a failed price load only leaves offer undefined, and the payload
  // from the store is used instead.
  const fetching = useFetchAll(
    [
      () => loadDeviceSpec(productKey, skuId),
      // The page tells of the phone also without its price.
      async () => (line ? (await until(loadPhone(line, productKey)))[1] : undefined),
    ],
    [skuId],
  );
  useEffect(() => pageLoad(PageName.DEVICE_DETAILS_PAGE), []);
  return (
    <Fetched fetching={fetching} errorTitle={text("upgradeConfiguration.infoFailed")}>
      {([spec, offer]) => (
        <Page isFullWidth>
          <DealSummary
            payload={offer ?? known}
            productKey={productKey}
            skuId={skuId}
            eligible={eligible}
            name={spec.content.name}
          />
          <Sections {...spec} />
        </Page>
      )}
    </Fetched>
  );
}

interface DealSummaryProps {
  payload?: DeviceUpgradePayload;
  productKey: string;
  skuId: string;
  eligible?: string;
  name?: string;
}

/** The phone in its pictures, and what it costs. */
function DealSummary({ payload, productKey, skuId, eligible, name }: DealSummaryProps) {
  const { seeDetailsLabel, legalHeader } = upgradeLabelsOver(payload?.labels);
  // The link below checks isLoading before it calls open, so a second press during the fetch
  // doesn't request and open the terms twice.
  const legal = useLongLegal(legalHeader, seeDetailsLabel);
  // productKey picks the phone, skuId the variant within it. A gap at any step leaves variant
  // undefined instead of throwing, and the title then falls back to the specification's name.
  const { devices, reference } = payload?.content.wireless ?? {};
  const device = devices?.[productKey];
  const variant = device?.variants?.[skuId];
  const { monthly, onetime } = priceFor(variant ?? {}, eligible);
  const monthlyPrice = monthly?.base?.price;
  const fullPrice = onetime?.price;
  // Compared with undefined and not tested for truth, so that a price of 0 still counts and keeps
  // the legal link.
  const hasPrice = monthlyPrice !== undefined || fullPrice !== undefined;
  const netPrice = toDollars(entriesFor(variant ?? {}, eligible).monthly?.netPrice);
  // With a monthly price of 25 and a net price of 30, 25 is shown under the after-discount id, and
  // 30 beneath it as the price without the offer. With 30 and 30 there is a single line, which
  // then bears ids.installmentPrice itself.
  const isReduced = monthlyPrice !== netPrice;
  // Terms belong to the product, so its variants share the first entry that matches. Without one
  // the link can still appear because of a price, with ipIdentifier undefined.
  const terms = reference?.find((entry) => entry.productKey === productKey);
  const images = picturesOf(variant?.mediaTypes);
  const price = (key: "installment" | "withoutOffer" | "fullPrice", amount: number | undefined) =>
    amount === undefined ? undefined : text(`upgradeConfiguration.${key}`, { price: formatMoney(amount) });
  return (
    <View style={styles.summary}>
      {images.length > 0 && <DeviceImagesCarouselWrapper images={images} customStyle={NO_GROUND} />}
      <View style={styles.inset}>
        <Words
          testID={ids.brand}
          styleName="bodySmRegular"
          color="textBodySubtle"
          text={device?.manufacturer}
        />
        <Words isTitle testID={ids.model} styleName="headingLgBold" text={device?.model ?? name} />
        <Words
          testID={isReduced ? ids.installmentAfterDiscountPrice : ids.installmentPrice}
          styleName="headingSmMedium"
          text={price("installment", monthlyPrice)}
        />
        {isReduced && (
          <Words
            testID={ids.installmentPrice}
            styleName="bodyBaseRegular"
            color="textBodySubtle"
            text={price("withoutOffer", netPrice)}
          />
        )}
        <Words
          testID={ids.fullPrice}
          styleName="bodyBaseRegular"
          color="textBodySubtle"
          text={price("fullPrice", fullPrice)}
        />
        {(!!terms?.shortLegal || hasPrice) && (
          <LegalText
            legalText={terms?.shortLegal}
            linkText={seeDetailsLabel}
            onPressLink={() => legal.isLoading || legal.open({ skuId, ipIdentifier: terms?.ipIdentifier })}
          />
        )}
      </View>
    </View>
  );
}

/**
 * A section appears only if it has content. Features and specifications share one: with 0 features
 * and 5 specifications the sum is 5, so it is shown. The description is tested with !! because a
 * bare empty string must not become a child of a View.
 */
function Sections({ content, currentVariant = {} }: DeviceDetailsInfoData) {
  const { overviewDescription, keyFeatures = [], specifications = [], inTheBox = [] } = content;
  const { sku = "", upc = "" } = currentVariant;
  return (
    <View style={styles.inset}>
      {!!overviewDescription && (
        <Section isOpen title={text("upgradeConfiguration.overview")}>
          <Overview overviewDescription={overviewDescription} />
        </Section>
      )}
      {keyFeatures.length + specifications.length > 0 && (
        <Section title={text("upgradeConfiguration.features")}>
          <Features title={text("upgradeConfiguration.keyFeatures")} features={keyFeatures} />
          <SpecificationList specifications={getUpdatedDeviceSpecification(specifications, sku, upc)} />
        </Section>
      )}
      {inTheBox.length > 0 && (
        <Section title={text("upgradeConfiguration.inTheBox")}>
          <InTheBox items={inTheBox} />
        </Section>
      )}
    </View>
  );
}

interface SectionProps {
  title: string;
  isOpen?: boolean;
  children: ReactNode;
}

const Section = ({ title, isOpen, children }: SectionProps) => (
  <Accordion
    variation="custom"
    headerComponent={({ ChevronIcon }) => (
      <>
        <View style={styles.title}>
          <Words styleName="headingSmMedium" text={title} />
        </View>
        {ChevronIcon}
      </>
    )}
    expanded={isOpen}
    showTopDivider={false}
    showBottomDivider
    withHeaderPadding={false}
    withContentPadding={false}
  >
    <View style={styles.section}>{children}</View>
  </Accordion>
);

/** The page's own colour shows. */
const NO_GROUND = {};

/**
 * DealSummary and Sections share inset, which keeps their text aligned; summary has no side
 * padding of its own, so the pictures aren't inset.
 */
const styles = StyleSheet.create({
  summary: { gap: Space.md, paddingVertical: Space.lg },
  inset: { gap: Space._3Xs, paddingHorizontal: Space.lg },
  title: { flex: 1, paddingVertical: Space.md },
  section: { gap: Space.md, paddingBottom: Space.md },
});
