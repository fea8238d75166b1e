import { plainText } from "@quarvel/core/utils/pure";
import { type InternetService, noticeOf, replaceDates } from "@quarvel/features/internet/details";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { followAction } from "./actions";
import type { InternetFeed } from "./feed";

/** Says that the service is suspended or is going to be, and how to have it back. */
export function SuspensionText({ account, feed }: { account: InternetService; feed?: InternetFeed }) {
  const notice = noticeOf(account);
  const { statusDetails = {} } = account;
  if (notice !== "scheduled" && notice !== "suspended") return null;

  const { isVoluntary, ctaText, ctaLink, ctaNativeFlowId } = statusDetails;
  const remedy = isVoluntary
    ? feed?.restoreService
    : { label: ctaText, action: { nativeFlowId: ctaNativeFlowId, url: ctaLink, requiresAuth: true } };
  return (
    <InlineMessage
      preset={isVoluntary ? "informative" : "urgent"}
      showBackplate
      header={feed?.suspensionTitles?.[notice]}
      message={plainText(replaceDates(statusDetails))}
      link={
        remedy?.label
          ? { text: remedy.label, onPress: () => followAction(remedy.action, account) }
          : undefined
      }
    />
  );
}
