/*
 * Tells that the case was sent and shows its number, the email, the detail rows and the summary
 * from the stored confirmation. Its parts may be missing: the title then falls back to a default
 * text, and without a case number the button leads to the list of cases instead of the case.
 */
import { useAppSelector } from "@quarvel/core/store";
import { DetailRow } from "@quarvel/features/support/case-service";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Notice, Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { FlowFrame } from "../FlowFrame";
import { selectConfirmation } from "../state";
import { paymentConfirmationTestIds } from "../testIds";
import { text } from "../texts";

/** Takes the place of the whole flow: no way back leads to the summary. */
export default function CaseConfirmation({ navigation }: ScreenProps<"CaseConfirmation">) {
  // The empty object keeps this working while no confirmation is stored. Apart from rows, which
  // becomes an empty list, each name is then undefined, so the code below has to allow for that.
  const {
    caseNumber,
    title,
    emailLabel,
    email,
    rows = [],
    summary,
    analytics,
  } = useAppSelector(selectConfirmation) ?? {};
  usePageLoad(analytics?.pageLoad?.data);

  // Replaces this screen rather than opening another over it, so that going back from the case
  // does not return here. The button's label tests the same caseNumber; the two conditions must
  // stay alike.
  function openCase() {
    if (caseNumber) rootNavigation.replace(SupportStackScreenName.CASE_DETAILS_SCREEN, { caseNumber });
    else rootNavigation.replace(SupportStackScreenName.CASE_LIST_SCREEN);
  }

  // The frame's cancel control serves as "done" here: there is nothing left to cancel, and it just
  // goes back.
  return (
    <FlowFrame progress={100} cancelText={text("caseCreation.done")} onCancel={() => navigation.goBack()}>
      <Page
        footer={
          <Button
            label={text(caseNumber ? "caseCreation.viewCase" : "caseCreation.seeCases")}
            onPress={openCase}
          />
        }
      >
        <Notice
          pictogram="CheckCircle"
          title={title || text("caseCreation.sent")}
          description={caseNumber && text("caseCreation.number", { caseNumber })}
        />
        <View>
          {!!email && <DetailRow title={emailLabel ?? ""} value={email} />}
          {rows.map(({ keyName, value, subValue, otherValue, subLine1, subLine2 }) => (
            <DetailRow
              key={keyName}
              testID={keyName}
              textTestIDs={{ details: `${paymentConfirmationTestIds.subValue}-${keyName}` }}
              title={keyName}
              value={value}
              titleDetails={[subLine1, subLine2]}
              valueDetails={[subValue, otherValue]}
            />
          ))}
        </View>
        <Words styleName="bodyBaseRegular" color="textBody" text={summary} />
      </Page>
    </FlowFrame>
  );
}
