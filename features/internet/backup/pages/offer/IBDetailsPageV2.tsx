/*
 * Shows the backup offer and lets the customer switch backup on. The page loads offer and terms
 * together and draws nothing of the offer until both are there, so the footer can open the terms
 * without loading them. Enabling is left to useIBEnable; on success the footer shows a toast and
 * ends the flow in the settings. The same ban runs through loading, enabling and the settings,
 * which keeps them on one account.
 */
import { useIBEnable } from "@quarvel/features/internet/backup/activation";
import {
  type BackupAgreement,
  type BackupOffer,
  IBFaqButton,
  IBTNCModal,
  type Titled,
  text,
} from "@quarvel/features/internet/backup/content";
import { InternetBackupStackScreenName } from "@quarvel/features/internet/names";
import { Band, finishFlow, LinkedText, useHomeBan } from "@quarvel/features/internet/page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { Words } from "@quarvel/ui/page-pieces";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { MarketingDetailCarousel } from "./MarketingDetailCarousel";
import { useIBDetails } from "./useIBDetails";

const { IB_DETAILS_PAGE, IB_MANAGE_SETTINGS } = InternetBackupStackScreenName;

/**
 * The fetch yields a pair in the order offer, terms, and the destructuring relies on that order.
 * If either fails, the error title stands in for the page.
 */
export default function IBDetailsPageV2({ route }: ScreenProps<"InternetBackupOffer">) {
  const ban = useHomeBan(route.params);
  return (
    <Fetched fetching={useIBDetails(ban)} errorTitle={text("internetBackup.offerNotLoaded")}>
      {([offer, terms]) => <Offer ban={ban} offer={offer} terms={terms} />}
    </Fetched>
  );
}

interface OfferProps {
  ban: string;
  offer: BackupOffer;
  terms: BackupAgreement;
}

/**
 * Missing parts of the offer shrink the page instead of breaking it: no cards means no carousel,
 * no setup means no steps, while the FAQ button is still drawn. Step titles serve as keys, so they
 * must differ from each other. The close button comes after Page, which puts it on top.
 */
function Offer(props: OfferProps) {
  const { header, marketingCards = [], setup, faq, analytics } = props.offer;
  const navigation = useNavigation();
  usePageLoad(analytics?.pageLoad);
  return (
    <View style={styles.page}>
      <Page isFullWidth topColor="fixedSurfaceInverseInfo" footer={<IBDetailsFooterV2 {...props} />}>
        <IBDetailsHeaderV2 {...header} />
        <Band color="uiRibbonBackgroundBlue" mirror>
          <MarketingDetailCarousel cards={marketingCards} />
        </Band>
        <Band color="uiRibbonBackgroundWhite" title={setup?.title}>
          <View style={styles.steps}>
            {setup?.details?.map((step, index) => (
              <IBSetupStepItemV2 key={step.title} index={index} {...step} />
            ))}
            <IBFaqButton faq={faq} />
          </View>
        </Band>
      </Page>
      <Button
        type="icon"
        icon={MyQuarvelIcons.Close}
        accessibilityLabel={text("internetBackup.close")}
        onPress={navigation.goBack}
        style={styles.close}
      />
    </View>
  );
}

/**
 * The picture is decoration and is hidden from screen readers, which go straight to the title.
 * Without an address the picture's box is left out too, so it leaves no gap.
 */
function IBDetailsHeaderV2({ title, description, imageUrl }: NonNullable<BackupOffer["header"]>) {
  return (
    <Band isFirst color="fixedSurfaceInverseInfo">
      {!!imageUrl && (
        <View aria-hidden>
          <RemoteImage uri={imageUrl} resizeMode="contain" style={styles.picture} />
        </View>
      )}
      <Words isTitle styleName="heading2XlBold" color="fixedTextInverseHeading" text={title} />
      <Words styleName="bodyLgMedium" color="fixedTextInverseBody" text={description} />
    </Band>
  );
}

const STEP_PICTOGRAMS = ["PictogramOne", "PictogramTwo", "PictogramThree"] as const;

/**
 * Pictograms repeat when there are more steps than pictures: index 3 gives 3 % 3 = 0 and so
 * PictogramOne again. The remainder stays within the list, so the fallback is there for the type
 * checker.
 */
function IBSetupStepItemV2({ index, title, description }: Titled & { index: number }) {
  const Pictogram = MyQuarvelPictograms[STEP_PICTOGRAMS[index % STEP_PICTOGRAMS.length] ?? "PictogramOne"];
  return (
    <View testID={`setup-step-${index}`} style={styles.step}>
      <Pictogram size={IconSize._2XL} />
      <View style={styles.stepWords}>
        <Words styleName="headingXsMedium" text={title} />
        <Words styleName="bodySmRegular" color="textBodySubtle" text={description} />
      </View>
    </View>
  );
}

/**
 * The terms are offered as a link above the button, and pressing the button is the agreement:
 * unlike the older page, there is no box to tick first.
 */
function IBDetailsFooterV2({ ban, offer: { footer, activation }, terms }: OfferProps) {
  const navigation = useNavigation();
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  const { enable, isEnabling } = useIBEnable({
    ban,
    cta: footer?.enableCta,
    permissionsErrorToast: activation?.permissionsErrorToast,
    // Runs once backup is on. The toast is raised before the page is left, and stays up over the
    // settings that open next.
    onEnabled() {
      showToast({
        iconType: ToastIconType.SUCCESS,
        title: text("internetBackup.isOn.title"),
        text: text("internetBackup.isOn.text"),
        showCloseButton: true,
        // Else it would still say so over a backup that was switched off again.
        toastCustomTimeout: 5,
      });
      // Ends the flow with the settings, which get the ban under the name accountNumber.
      finishFlow(navigation, [IB_DETAILS_PAGE, IB_MANAGE_SETTINGS], IB_MANAGE_SETTINGS, {
        accountNumber: ban,
      });
    },
  });
  return (
    <>
      <LinkedText
        styleName="legalRegular"
        text={footer?.agreementLabel}
        onLinkPress={() => setAreTermsOpen(true)}
      />
      <Button label={footer?.enableCta?.label} showSpinner={isEnabling} onPress={enable} />
      <IBTNCModal terms={terms} isVisible={areTermsOpen} onClose={() => setAreTermsOpen(false)} />
    </>
  );
}

/**
 * close is positioned against page, which fills the screen, so the button keeps its corner
 * whatever the page shows beneath.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { position: "absolute", top: Space.md, right: Space.md },
  picture: { width: "100%", aspectRatio: 1.6 },
  steps: { gap: Space.lg, marginTop: Space.xs, marginBottom: -Space.xl },
  step: { flexDirection: "row", alignItems: "center", gap: Space.md },
  stepWords: { flex: 1, gap: Space._3Xs },
});
