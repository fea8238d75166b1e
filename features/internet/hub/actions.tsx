/*
 * Offers the buttons that change or cancel the plan, and the one function through which they and
 * the suspension message leave the page. An action from the feed, or a fixed page in its place, is
 * joined with the account number and handed to the native flow handler.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import type { InternetService } from "@quarvel/features/internet/details";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { StyleSheet } from "react-native";
import type { CtaAction } from "./feed";
import { text } from "./texts";

/** The feed knows no account: the one in focus goes along. */
export function followAction(ctaAction: CtaAction, { accountNumber }: InternetService): void {
  // The account number comes last in the spread, so it wins over one that the action might carry.
  nativeFlowNavigationHandler.navigate({ ...ctaAction, accountNumber });
  AnalyticsManager.sendRNLinkClick(ctaAction.analytics ?? {});
}

/** Where the buttons lead when the feed is missing, or does not say. */
const PLAN_PAGE = { url: "/acctmgmt/internet/plan", requiresAuth: true };
const CANCEL_PAGE = { url: "/acctmgmt/internet/cancel", requiresAuth: true };

/**
 * Both feed fields are optional. An empty label also gives way to the built-in text, while the
 * default action steps in for undefined only.
 */
interface CtaProps {
  label?: string;
  ctaAction?: CtaAction;
  account: InternetService;
}

export const ChangePlanCTA = ({ label, ctaAction = PLAN_PAGE, account }: CtaProps) => (
  <ButtonWithStyle
    variant="btnDefSecondaryFW"
    text={label || text("internetHub.changePlan")}
    testID="changePlanCTA"
    onPress={() => followAction(ctaAction, account)}
  />
);

export const CancelServiceCTA = ({ label, ctaAction = CANCEL_PAGE, account }: CtaProps) => (
  <ButtonWithStyle
    variant="btnDefLinkFW"
    text={label || text("internetHub.cancelService")}
    testID="cancelServiceCTA"
    customStyle={styles.closer}
    onPress={() => followAction(ctaAction, account)}
  />
);

/**
 * Negative as long as lg is the larger step, which draws the button up towards the one above it.
 */
const styles = StyleSheet.create({ closer: { marginTop: Space.xs - Space.lg } });
