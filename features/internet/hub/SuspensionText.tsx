/*
 * Picks one message about a suspension, or none. A suspension that was set but that the account
 * doesn't tell of yet comes first; after that the account's own notice decides. The way back
 * depends on who asked for the suspension: by choice it comes from the feed, otherwise from the
 * account's status details.
 */
import { useAppSelector } from "@quarvel/core/store";
import { plainText } from "@quarvel/core/utils/pure";
import { type InternetService, noticeOf, replaceDates } from "@quarvel/features/internet/details";
import { noteSuspensionSeen, selectIsSuspensionComing } from "@quarvel/features/internet/suspension";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { useEffect } from "react";
import { followAction } from "./actions";
import type { InternetFeed } from "./feed";
import { text } from "./texts";

/** Says that the service is suspended or is going to be, and how to have it back. */
export function SuspensionText({ account, feed }: { account: InternetService; feed?: InternetFeed }) {
  const notice = noticeOf(account);
  const { accountNumber = "", statusDetails = {} } = account;
  const isComing = useAppSelector((state) => selectIsSuspensionComing(state, accountNumber));
  const isTold = notice === "scheduled" || notice === "suspended";
  // Runs after drawing, and again only when the notice starts or stops being told or the account
  // changes.
  useEffect(() => {
    if (isTold) noteSuspensionSeen(accountNumber);
  }, [isTold, accountNumber]);

  if (isComing)
    return (
      <InlineMessage
        preset="informative"
        showBackplate
        header={text("internetHub.suspensionSet")}
        message={text("internetHub.suspensionComing")}
      />
    );
  // Also narrows notice to the two keys that suspensionTitles has.
  if (notice !== "scheduled" && notice !== "suspended") return null;

  // A missing isVoluntary counts as not by choice, so the message is urgent. A voluntary
  // suspension has no link until the feed is there, since both label and action come from it.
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
