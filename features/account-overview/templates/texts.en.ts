/**
 * English words for the overview templates, looked up by dotted key such as
 * "overviewTemplates.gotIt". The names in double braces are slots for values and must keep their
 * spelling.
 */
export const en = {
  overviewTemplates: {
    promoLabel: "Promo card {{page}} out of {{count}}.",
    infoLinkAccessibilityLabel: "Show which accounts are affected",
    gotIt: "Got it",
    share: "⇧ Share",
    shareTitle: "Debug Information",
    shareTraceId: "⇪ Share Brenlow trace ID",
    traceIdTitle: "Brenlow trace ID",
    debugDetails: "Debug details",
    callBlocking: "Call blocking",
    deviceProtection: "Device security",
    activeOn: "On for {{active}} of {{total}}",
    allActive: "On for all",
    manageSecurity: "Manage security",
    needsAttention: "Needs attention",
  },
};
