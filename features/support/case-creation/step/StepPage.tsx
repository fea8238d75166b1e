/*
 * Lays out what the steps share, a heading with a description around the step's own content, and
 * reports the page load. A lost step gets an error page instead, whose retry starts the flow
 * again. The number to call goes to the description only if the footer message has no text, so
 * that it is not offered twice.
 */
import { CaseCreationStackScreenName } from "@quarvel/features/support/case-names";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { CommonActions, useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { updatePageLoadData } from "../analytics";
import { stepTestIds } from "../testIds";
import { text } from "../texts";
import type { StepContext } from "../useStep";
import { StepMessage } from "./StepMessage";

interface StepPageProps {
  context: StepContext;
  /** Stands over the heading. */
  picture?: ReactNode;
  footer?: ReactNode;
  children?: ReactNode;
}

/** Every step's heading and description. It is reported each time it shows, also after a look at the bill. */
export function StepPage({ context, picture, footer, children }: StepPageProps) {
  const { step, isLost, account, issueType } = context;
  const pageLoad = step.analytics?.pageLoad?.data;
  // Stands before the return for a lost step because React needs the same hooks in the same order
  // at every render.
  usePageLoad(pageLoad && updatePageLoadData(pageLoad, account?.type, issueType));

  if (isLost) return <LostStep />;
  return (
    <Page footer={footer}>
      {picture}
      <View style={styles.heading}>
        <Words isTitle testID={stepTestIds.stepTitle} styleName="headingLgBold" text={step.title} />
        <StepMessage
          message={step.description}
          callingNumber={step.footerMessage?.text ? undefined : context.contactNumber}
        />
      </View>
      {children}
    </Page>
  );
}

function LostStep() {
  const navigation = useNavigation();
  // The new state has a single route, so after starting again there is no way back to the lost
  // step.
  const startAgain = CommonActions.reset({ routes: [{ name: CaseCreationStackScreenName.STEP_OPTIONS }] });
  return (
    <Page>
      <PageError
        leadsOn
        title={text("caseCreation.stepLost")}
        onRetry={() => navigation.dispatch(startAgain)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ heading: { gap: Space.xs } });
