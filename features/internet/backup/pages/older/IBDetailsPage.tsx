/*
 * Presents the internet backup offer and leads the customer on to activation. The page turns its
 * route params into an account number, fetches the offer and its terms as a pair, and hands both
 * to Offer, which lays out the header, marketing cards, setup steps, FAQ button and agreement
 * link. Most wording and analytics come from the fetched offer, whose sections may be missing, so
 * they are read with optional chaining or defaults. The only local state is whether the terms
 * modal is open.
 */
import {
  type BackupAgreement,
  type BackupOffer,
  IBFaqButton,
  IBTNCModal,
  type MarketingCard,
  type Titled,
  text,
} from "@quarvel/features/internet/backup/content";
import { IB_ACTIVATION_PAGE } from "@quarvel/features/internet/names";
import { LinkedText, useHomeBan } from "@quarvel/features/internet/page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, PagePlaceholder, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { useIBDetails } from "../offer/useIBDetails";
import { IBDetailsTestIds as ids } from "../testIds";

export default function IBDetailsPage({ route }: ScreenProps<"internetBackupDetails">) {
  const ban = useHomeBan(route.params);
  return (
    <Fetched
      fetching={useIBDetails(ban)}
      placeholder={<PagePlaceholder />}
      errorTitle={text("internetBackup.offerNotLoaded")}
    >
      {([offer, terms]) => <Offer ban={ban} offer={offer} terms={terms} />}
    </Fetched>
  );
}

/**
 * Kept apart from the page component because its hooks need loaded data: it is created only when
 * Fetched passes on the offer and terms, so usePageLoad receives the offer's own analytics.
 */
function Offer({ ban, offer, terms }: { ban: string; offer: BackupOffer; terms: BackupAgreement }) {
  // The default turns a missing marketingCards into an empty list, so the map below draws nothing.
  // Destructuring defaults replace undefined only; a null would pass through.
  const { header, marketingCards = [], setup, faq, footer, activation, analytics } = offer;
  const styles = useStyles();
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  usePageLoad(analytics?.pageLoad);

  function getStarted() {
    reportClick(footer?.getStartedCta?.analytics?.linkClick);
    // activation is spread after faq, so a faq key inside activation would win over the offer's.
    // When activation is undefined the spread adds nothing and content carries just the faq.
    rootNavigation.navigate(IB_ACTIVATION_PAGE, { content: { faq, ...activation }, accountNumber: ban });
  }
  return (
    <Page footer={<Button label={footer?.getStartedCta?.label} onPress={getStarted} />}>
      <IBDetailsHeader {...header} />
      {marketingCards.map((card, index) => (
        <IBMarketingCard key={card.title} index={index} {...card} />
      ))}
      <View style={[styles.panel, styles.dark, styles.steps]}>
        <TextWithStyle
          accessibilityRole="header"
          styleName="headingXlBold"
          text={setup?.title}
          customStyle={styles.reversed}
        />
        {setup?.details?.map((step, index) => (
          <IBSetupStepItem key={step.title} index={index} {...step} />
        ))}
      </View>
      <IBFaqButton faq={faq} />
      <LinkedText
        styleName="legalRegular"
        text={footer?.agreementLabel}
        onLinkPress={() => setAreTermsOpen(true)}
      />
      <IBTNCModal terms={terms} isVisible={areTermsOpen} onClose={() => setAreTermsOpen(false)} />
    </Page>
  );
}

/**
 * Without an imageUrl the whole cobalt panel is dropped, not just the picture, so no empty
 * coloured box remains. The double negation matters for an empty string: React Native does not
 * accept bare strings inside a View, while false renders nothing.
 */
function IBDetailsHeader({ title, description, imageUrl }: NonNullable<BackupOffer["header"]>) {
  const styles = useStyles();
  return (
    <View testID={ids.card} style={styles.steps}>
      {!!imageUrl && (
        <View aria-hidden style={[styles.panel, styles.cobalt]}>
          <RemoteImage testID={ids.image} uri={imageUrl} resizeMode="contain" style={styles.picture} />
        </View>
      )}
      <View testID={ids.childComponent} style={styles.words}>
        <TextWithStyle
          testID={ids.title}
          accessibilityRole="header"
          styleName="heading3XlMedium"
          text={title}
        />
        <TextWithStyle testID={ids.description} styleName="bodyRegular" text={description} />
      </View>
    </View>
  );
}

/**
 * The position picks the background: cards 0 and 2 are cobalt, 1 and 3 dark. The text stays
 * reversed on both, so a new background must also contrast with white.
 */
function IBMarketingCard({
  index,
  imageUrl = "",
  imageAlt,
  title,
  description,
}: MarketingCard & { index: number }) {
  const styles = useStyles();
  return (
    <View style={[styles.panel, styles.words, index % 2 === 0 ? styles.cobalt : styles.dark]}>
      <RemoteImage uri={imageUrl} accessibilityLabel={imageAlt} resizeMode="contain" style={styles.picture} />
      <TextWithStyle
        accessibilityRole="header"
        styleName="headingLgMedium"
        text={title}
        customStyle={styles.reversed}
      />
      <TextWithStyle styleName="bodyRegular" text={description} customStyle={styles.reversed} />
    </View>
  );
}

function IBSetupStepItem({ index, title, description }: Titled & { index: number }) {
  const styles = useStyles();
  // Pictograms exist for the first three steps. Index 2 gives Three, while index 3 reads past the
  // array and gives undefined, so a fourth step shows its title and description without a number.
  const Pictogram = [MyQuarvelPictograms.One, MyQuarvelPictograms.Two, MyQuarvelPictograms.Three][index];
  return (
    <View testID={ids.card} style={styles.words}>
      {Pictogram && <Pictogram size={IconSize._2XL} color={styles.reversed.color} />}
      <TextWithStyle
        testID={ids.title}
        styleName="headingLgMedium"
        text={title}
        customStyle={styles.reversed}
      />
      <TextWithStyle
        testID={ids.description}
        styleName="bodyRegular"
        text={description}
        customStyle={styles.reversed}
      />
    </View>
  );
}

/**
 * reversed serves both as a text style and as the source of the pictogram colour, which reads its
 * color property directly. Removing that property would affect the step numbers as well as the
 * text.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  panel: { padding: Space.lg, borderRadius: BorderRadius._16 },
  cobalt: { backgroundColor: colors.ALWAYS_COBALT },
  dark: { backgroundColor: colors.ALWAYS_GRAY_800 },
  reversed: { color: colors.ALWAYS_WHITE },
  picture: { width: "100%", aspectRatio: 1.6, borderRadius: BorderRadius._12, overflow: "hidden" },
  words: { gap: Space.xs },
  steps: { gap: Space.lg },
}));
