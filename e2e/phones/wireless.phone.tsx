// These screens draw what the one before them has chosen, so no sample can open them.
import { it } from "@jest/globals";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { launch, press, see } from "./rig/phone";
import { signIn, skipFirstRun, words } from "./steps";

it("a line's refresh and its device's details draw, and so does each step of the lock", async () => {
  skipFirstRun();
  await launch();
  await signIn("jane");
  // Home must be up before the jumps below, which go by route name and not through presses on it.
  await see(words.homeOf("Jane"));

  rootNavigation.navigate("WirelessDashboardMainPage", { phoneNumber: "5550100142" });
  await press(/Refresh connection/);
  await see("Refresh your connection?");
  // Cancel puts the question away, so the line isn't refreshed and the tab behind it can be
  // pressed.
  await press("Cancel");
  await press("Device", "tab");
  await press("Details");
  await press("View all specs");
  await see("6712A");

  rootNavigation.navigate("WalStackNavigator");
  await see("What the lock stops");
  await press("Continue");
  await press(/Account 004417285/);
  await see("Lock this account?");
  // The question stays unanswered, so the steps are drawn up to the terms without a lock being
  // confirmed.
  await press("terms and conditions", "link");
  await see(/The lock covers every line/);
}, 900_000);
