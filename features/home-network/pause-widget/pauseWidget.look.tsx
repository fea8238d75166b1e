/*
 * Renders the widget for two customers, one scene for each of its forms.
 */
import { renderCard, type Scenes } from "@quarvel/testing/screens";

const widget = (customer: string) => renderCard("PROFILES_WIDGET", { customer, flagSet: "new" });

export default {
  profile: () => widget("jane"),
  zeroState: () => widget("ravi"),
} satisfies Scenes;
