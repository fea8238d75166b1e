/*
 * Shows the customer's cases in an open and a closed section, with a button to create another.
 * WithCases fetches the list and calls the render function once there is one, so the code inside
 * deals with an array that may be empty but is never undefined. A press is reported to analytics
 * first and then navigates.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { CASE_CREATION_SCREEN } from "@quarvel/features/support/case-names";
import type { SupportCase } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { Page } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { CmPageName, sendLinkClickAnalytics, sendPageLoadAnalytics } from "./analytics";
import { StatusBadge } from "./StatusBadge";
import { text } from "./texts";
import { WithCases } from "./WithCases";

function createCase() {
  sendLinkClickAnalytics("Create a case", CmPageName.caseCreation);
  rootNavigation.navigate(CASE_CREATION_SCREEN);
}

/**
 * Hands over just the number, not the case, so the next screen has to look the case up by it, as
 * WithCase does.
 */
function openCase({ caseNumber, caseType }: SupportCase) {
  sendLinkClickAnalytics(caseType, CmPageName.caseDetails);
  rootNavigation.navigate(SupportStackScreenName.CASE_DETAILS_SCREEN, { caseNumber });
}

export default function CaseList() {
  useReportPageOnFocus(() => sendPageLoadAnalytics(CmPageName.caseList));
  // The two filters are exact opposites, so each case lands in one section and none in both. A
  // case without a status, or with an unfamiliar one, goes under the open heading.
  return (
    <WithCases>
      {(cases) => (
        <Page color="uiRibbonBackgroundGray">
          {cases.length === 0 && (
            <Notice pictogram="Inbox" title={text("cases.none")} description={text("cases.noneText")} />
          )}
          <Cases title={text("cases.open")} cases={cases.filter(({ status }) => status !== "closed")} />
          <Cases title={text("cases.closed")} cases={cases.filter(({ status }) => status === "closed")} />
          <Button label={text("cases.create")} onPress={createCase} />
        </Page>
      )}
    </WithCases>
  );
}

/**
 * Without cases the heading goes too, so an empty list leaves just the notice and the button on
 * the page.
 */
function Cases({ title, cases }: { title: string; cases: SupportCase[] }) {
  if (cases.length === 0) return null;
  return (
    <View style={styles.section}>
      <Words isTitle styleName="headingSmBold" text={title} />
      <Rows>
        {cases.map((each) => (
          <Row
            key={each.caseNumber}
            badge={<StatusBadge {...each} />}
            title={each.title || text("cases.untitled")}
            description={text("cases.number", { caseNumber: each.caseNumber })}
            onPress={() => openCase(each)}
          />
        ))}
      </Rows>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Space.sm } });
