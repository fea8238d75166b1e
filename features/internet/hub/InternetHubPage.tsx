/*
 * Draws the internet page for the account in focus, joining what the store knows about it with a
 * feed of texts and links. The suspension message and the plan show at once, and the sections that
 * need the feed follow when it arrives. If the feed fails, a warning offers another try, and the
 * buttons for changing and cancelling the plan still work with their own defaults.
 */
import { useAppSelector } from "@quarvel/core/store";
import { FooterLayout } from "@quarvel/features/home-network/support-cards";
import { selectInternetInFocus } from "@quarvel/features/internet/details";
import { Page, PagePlaceholder, useFetchAll, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { CancelServiceCTA, ChangePlanCTA } from "./actions";
import { getInternetFeed } from "./getInternetFeed";
import { AddOns, AssociatedHardwareCard, MyPlanSection } from "./planSections";
import { ServiceCost } from "./ServiceCost";
import { SupportLinks } from "./SupportLinks";
import { SuspensionText } from "./SuspensionText";
import { text } from "./texts";

/** The account is at hand when the page opens; only the words around it are fetched. */
export default function InternetHubPage() {
  // Without an account in focus the page shows only a notice that asks to choose one.
  const account = useAppSelector(selectInternetInFocus);
  const { data, isLoading, retry } = useFetchAll([getInternetFeed]);
  // Results stand in the order of the getters passed above, so the first belongs to
  // getInternetFeed. Each is a pair of error and value; before there is any result both are
  // undefined.
  const [error, feed] = data?.[0] ?? [];
  // Has to stay above the early return, as React needs the same hooks in the same order on each
  // render. The feed may still be undefined here.
  usePageLoad(feed?.pageLoad);

  if (!account) {
    return (
      <Page>
        <Notice
          pictogram="Internet"
          title={text("internetHub.noAccount")}
          description={text("internetHub.chooseAccount")}
        />
      </Page>
    );
  }
  return (
    <Page>
      <SuspensionText account={account} feed={feed} />
      <MyPlanSection {...account} />
      {isLoading && <PagePlaceholder />}
      {error && (
        <InlineMessage
          preset="warning"
          showBackplate
          message={text("internetHub.feedNotLoaded")}
          link={{ text: text("internetHub.tryAgain"), onPress: retry }}
        />
      )}
      {feed && (
        <>
          <AddOns eyebrow={feed.addOnsEyebrow} addOns={account.addOns} />
          <ServiceCost feed={feed} lines={account.costLines} />
          <AssociatedHardwareCard eyebrow={feed.equipmentEyebrow} equipment={account.equipment} />
          <SupportLinks feed={feed} account={account} />
        </>
      )}
      {!isLoading && (
        <>
          <ChangePlanCTA
            label={feed?.changePlanButtonText}
            ctaAction={feed?.changePlanAction}
            account={account}
          />
          <CancelServiceCTA
            label={feed?.cancelServiceButtonText}
            ctaAction={feed?.cancelServiceAction}
            account={account}
          />
        </>
      )}
      {feed?.footer && (
        <View style={styles.footer}>
          <FooterLayout content={feed.footer} />
        </View>
      )}
      <Words styleName="legalRegular" color="textBodySubtle" text={feed?.broadbandNote} />
    </Page>
  );
}

/**
 * The negative margin widens the footer by Space.md on both sides to make up for that inset.
 */
const styles = StyleSheet.create({
  // The footer brings an inset of its own.
  footer: { marginHorizontal: -Space.md },
});
