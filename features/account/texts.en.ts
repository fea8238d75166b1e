/**
 * Holds the account's English texts, whose shape the Spanish ones must match. Braces mark values
 * filled in later.
 */
export const en = {
  account: {
    accountNumber: "Account {ban}",
    oneLine: "1 line",
    lines: "{count} lines",
    notifications: "Notification settings",
    signIn: "Sign in",
    signOut: "Sign out",
    types: { wireless: "Wireless", broadband: "Home internet", business: "Business", prepaid: "Prepaid" },
  },
};
