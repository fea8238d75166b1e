// The back end names cards by these texts. Features register what they draw under them.

const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Name]: Key };

export const SupportCards = named(
  "ADVANCED_PROFILE_CARD",
  "QUICK_SPEED_TEST_WIDGET",
  "SUPPORT_FOOTER_CARD",
  "WLS_ASSOCIATED_PLAN_CARD",
  "WLS_CONTROL_CENTER_CARD",
  "WLS_DETAIL_HEADER_CARD",
  "WLS_SPEED_TEST_CARD",
);

export const CardNames = named("MSDB_ENTRYPOINT_CARD", "WAL_SECURITY_CARD");

export const ActivityDashboardCards = named("ACTIVITY_FAMILY_LOCATION_CARD", "ACTIVITY_QUICK_LINKS_CARD");

export const PersonalAssistantCards = named("PERSONAL_ASSISTANT_CARD_ENTRY_POINT");

export const MoreTabNativeCards = named("PROFILE_MORE_CARD", "VOVOVAVAZ_ACCOUNT_BILL_AND_PAYMENT_CARD");

/** Icon names that a card's texts may carry. */
export const TextIcons = named("LOCKER", "SHIELD", "WARNING");
