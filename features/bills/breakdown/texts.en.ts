/**
 * Holds the English texts and, through their type, the shape for the Spanish ones. The [[X]] and
 * [[Y]] marks are filled in when a text is shown.
 */
export const en = {
  billBreakdown: {
    linkText: "See all statements",
    billActivity: "Bill activity",
    billNuanceText: "This month's bill is [[X]] [[Y]] than the previous bill from last month",
    whatChanged: "See what changed",
    billTotal: "Bill [[X]]",
    lower: "lower",
    higher: "higher",
    monthlyCharges: "Monthly charges for [[X]]",
    taxes: "All surcharges, taxes & fees",
    companyFees: "Company fees & surcharges",
    regulatoryCost: "Administrative & Regulatory Cost with more boring descriptions",
  },
};
