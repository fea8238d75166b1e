/**
 * Holds the English wording of the pay-later flow, under the key that lookups such as
 * text("paymentArrangement.title") begin with. The Spanish table takes its type from this object,
 * so a key added, renamed or removed here stops that one from compiling until it follows. The
 * markers [[X]] and [ban] are part of the strings and are spelled alike in both languages.
 */
export const en = {
  paymentArrangement: {
    title: "Pay later",
    dateTitle: "When can you pay?",
    dateSubHeading: "Tell us the day, and we'll schedule your payment for it.",
    dateDisclosure: "A late fee may still apply.",
    inputFieldText: "Date (MM/DD/YYYY)",
    fieldRequiredText: "Enter a date.",
    invalidDateText: "Enter a real date as MM/DD/YYYY.",
    selectDateText: "Enter a date after today.",
    supportText: "Can't pay it all at once?",
    arrangeFooterCTA: "See more options",
    moreOptionsCtaUrl: "/acctmgmt/billandpay?ban=[ban]",
    continueCTA: "Continue",

    arrangeHeaderText: "That date is too late",
    arrangePrimarySubText: "We can't schedule your payment for [[X]].",
    chooseByText: "Choose a day up to [[X]].",
    confirmPaymentDate: "Use this date",

    approvedHeaderText: "That date works",
    afterDueText: "This date is after your due date. Confirm it, then swipe to schedule your payment.",
    byDueText: "Confirm it, then swipe to schedule your payment.",
    confirmCTA: "Confirm date",

    leaveTitle: "Leave without this date?",
    leaveBody: "Your payment date isn't saved yet.",
    leaveCTA: "Leave",
    stayCTA: "Stay",
  },
};
