/*
 * Builds the page of one support case: status, reply button, feedback card, dates, summary and the
 * first few activities. The case number from the route goes to WithCase, which hands the case and
 * its words to Details. The reply and "see all" buttons both go through openActivity to the
 * activity screen, which gets just the case number. A section whose data is absent drops out, so a
 * case with few fields still makes a page.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { CASE_ACTIVITY_SCREEN } from "@quarvel/features/support/case-names";
import { DetailRow } from "@quarvel/features/support/case-service";
import type { SupportCase } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page } from "@quarvel/frame/pages/plain-page";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { ActivityCard, activitiesOf } from "../activity/ActivityCard";
import { useAgentsAnswer } from "../activity/useAgentsAnswer";
import { aboutCase, CmPageName, sendLinkClickAnalytics, sendPageLoadAnalytics } from "../analytics";
import { CaseFeedback } from "../feedback/CaseFeedback";
import { StatusBadge } from "../StatusBadge";
import { caseDetailTestId } from "../testIds";
import { type CaseWords, text } from "../texts";
import { type CaseWithBan, WithCase } from "../WithCases";

/**
 * With five activities the page shows the first three and leaves the rest to the button below
 * them. That button stays even when there are three or fewer.
 */
const SHOWN_ACTIVITIES = 3;

/**
 * The params may be absent, so the number handed to WithCase can be undefined. The key ties
 * Details to one case: another case number mounts a new one, so a rating begun in CaseFeedback
 * can't carry over to a different case.
 */
export default function CaseManagementDetails({ route }: ScreenProps<"supportCaseDetails">) {
  return (
    <WithCase caseNumber={route.params?.caseNumber}>
      {(supportCase, words) => <Details key={supportCase.caseNumber} supportCase={supportCase} {...words} />}
    </WithCase>
  );
}

function Details({ supportCase, pageLabels, feedbackLabels }: CaseWords & { supportCase: CaseWithBan }) {
  // The empty default lets the checks below read the fields of a case that came without details.
  // It stands in for undefined, not for null.
  const { caseNumber, status, caseDetails = {} } = supportCase;
  const activities = activitiesOf(supportCase);
  useAgentsAnswer(supportCase);
  useReportPageOnFocus(() => sendPageLoadAnalytics(CmPageName.caseDetails, aboutCase(supportCase)));

  // The label the customer tapped is also the link name in the report, so a changed label changes
  // the reported name too.
  function openActivity(linkName: string | undefined) {
    sendLinkClickAnalytics(linkName, CmPageName.activityModal);
    rootNavigation.navigate(CASE_ACTIVITY_SCREEN, { caseNumber });
  }

  // The feedback card is hidden by an explicit false alone; a case that says nothing about
  // showFeedback still gets it. The double negation matters for the dates: a bare length of 0
  // would be rendered as a number, which React Native doesn't accept outside a Text. Dates use
  // their label as key, so two dates of one case need different labels.
  return (
    <Page>
      <CaseStatusInfo {...supportCase} />
      {status !== "closed" && (
        <Button
          testID={caseDetailTestId.replyToAgent}
          variant={status === "actionRequired" ? "primary" : "secondary"}
          label={pageLabels.replyToAgentLabel}
          onPress={() => openActivity(pageLabels.replyToAgentLabel)}
        />
      )}
      {caseDetails.showFeedback !== false && (
        <CaseFeedback supportCase={supportCase} labels={feedbackLabels} />
      )}
      {!!caseDetails.dates?.length && (
        <View>
          {caseDetails.dates.map(({ label, value }) => (
            <DetailRow key={label} title={label} value={value} />
          ))}
        </View>
      )}
      {!!(caseDetails.summary || caseDetails.description) && (
        <HiddenFromReplay style={styles.words}>
          <Words isTitle styleName="headingSmBold" text={pageLabels.summaryHeader} />
          <Words styleName="bodyBaseMedium" text={caseDetails.summary} />
          <Words styleName="bodyBaseRegular" color="textBody" text={caseDetails.description} />
        </HiddenFromReplay>
      )}
      {activities.length > 0 && (
        <View style={styles.activities}>
          <Words isTitle styleName="headingSmBold" text={pageLabels.activityHeader} />
          {activities.slice(0, SHOWN_ACTIVITIES).map((activity) => (
            <ActivityCard key={activity.id} data={activity} pageLabels={pageLabels} />
          ))}
          <Button
            variant="frameless"
            showChevron
            label={pageLabels.seeAllLabel}
            onPress={() => openActivity(pageLabels.seeAllLabel)}
          />
        </View>
      )}
    </Page>
  );
}

/**
 * Takes the whole case as its props, because StatusBadge gets all of them passed on.
 */
function CaseStatusInfo(supportCase: SupportCase) {
  const { caseNumber, title, statusDescription } = supportCase;
  return (
    <View style={styles.words}>
      <View style={styles.status}>
        <StatusBadge {...supportCase} />
        <Words styleName="bodySmRegular" color="textBodySubtle" text={text("cases.number", { caseNumber })} />
      </View>
      <Words isTitle styleName="headingLgBold" text={title || text("cases.untitled")} />
      <Words styleName="bodyBaseRegular" color="textBody" text={statusDescription} />
    </View>
  );
}

const styles = StyleSheet.create({
  words: { gap: Space.xs },
  activities: { gap: Space.sm },
  status: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: Space.xs },
});
