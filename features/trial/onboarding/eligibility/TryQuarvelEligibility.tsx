/*
 * Chooses a page by the answer of useEsimSupport: waiting, a carousel of requirements, or a notice
 * that the phone cannot take part. Both outcome pages load their own words and report their own
 * page load, and they fall back on CheckingPage until those words are there. In the eligible page
 * a link in a carousel item sets the modal state, which picks the sheet's text from page.modals.
 * The footer then leads on to registration, or out of the flow for an ineligible phone.
 */
import { useTrialPage } from "@quarvel/features/trial/activation";
import { type EligibilityModalId, TryQuarvelStackScreenName } from "@quarvel/features/trial/names";
import { useEsimSupport } from "@quarvel/features/trial/state";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Page, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Words } from "@quarvel/ui/page-pieces";
import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { TryQuarvelFooter } from "../TryQuarvelFooter";
import { CheckingPage } from "./CheckingPage";
import { EntranceView } from "./EntranceView";
import { TryQuarvelEligibilityCarouselItem } from "./TryQuarvelEligibilityCarouselItem";
import { TryQuarvelEligibilityModal } from "./TryQuarvelEligibilityModal";

/** Checks the phone, then tells what else the trial needs. */
export function TryQuarvelEligibility() {
  const isSupported = useEsimSupport();
  // Compared with undefined because false is a real answer: a plain falsy test would leave an
  // unsupported phone on the waiting page.
  if (isSupported === undefined) return <CheckingPage />;
  return isSupported ? <EligiblePage /> : <IneligiblePage />;
}

function EligiblePage() {
  const page = useTrialPage("checkEligibilityPage");
  // The id outlives the closing. Opening sets { id, isOpen: true } and closing changes only
  // isOpen, so the sheet still has its text while it slides away.
  const [modal, setModal] = useState<{ id?: EligibilityModalId; isOpen: boolean }>({ isOpen: false });
  // Puts the link handler into each item. The memo keeps the same array when only the modal state
  // changes, so the carousel is not handed new data; setModal is stable and needs no place in the
  // dependencies.
  const items = useMemo(() => {
    const onLinkPress = (id: EligibilityModalId) => setModal({ id, isOpen: true });
    return page?.items.map((item) => ({ ...item, onLinkPress })) ?? [];
  }, [page?.items]);
  // Stands before the early return because hooks have to run in the same order on every render,
  // with or without a page.
  usePageLoad(page?.analyticsPageLoad);
  if (!page) return <CheckingPage />;

  function goOn() {
    // The check above does not narrow page inside a hoisted function declaration, hence the
    // optional chaining.
    reportClick(page?.continueCta?.analyticsLinkClick);
    rootNavigation.navigate(TryQuarvelStackScreenName.TRYQUARVEL_REGISTRATION);
  }

  return (
    <Page isFullWidth footer={<TryQuarvelFooter label={page.continueCta?.label} onNext={goOn} />}>
      <EntranceView style={styles.content}>
        <View style={styles.words}>
          <Words isTitle isCentered styleName="headingLgBold" text={page.title} />
          <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={page.subtitle} />
        </View>
        <Carousel
          item={TryQuarvelEligibilityCarouselItem}
          itemData={items}
          containerStyle={styles.carousel}
          pageControlOptions={{ containerStyle: styles.dots }}
        />
      </EntranceView>
      <TryQuarvelEligibilityModal
        modal={modal.id && page.modals[modal.id]}
        isVisible={modal.isOpen}
        onClose={() => setModal({ ...modal, isOpen: false })}
      />
    </Page>
  );
}

function IneligiblePage() {
  const page = useTrialPage("ineligiblePage");
  usePageLoad(page?.analyticsPageLoad);
  if (!page) return <CheckingPage />;

  function close() {
    reportClick(page?.continueCta?.analyticsLinkClick);
    leaveFlow();
  }

  return (
    <Page footer={<TryQuarvelFooter label={page.continueCta?.label} onNext={close} />}>
      <Notice pictogram="Smartphone" title={page.title} description={page.subtitle} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: Space.lg, paddingVertical: Space.lg },
  words: { gap: Space._2Xs, paddingHorizontal: Space.lg },
  carousel: { flexGrow: 1, justifyContent: "space-between" },
  dots: { alignSelf: "center" },
});
