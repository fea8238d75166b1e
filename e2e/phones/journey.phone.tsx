/*
 * Walks through the app on one launch with two customers in turn, by way of the shared steps.
 * Between steps it waits for the expected page, and openPages tells when the web pages are gone.
 */
import { expect, it } from "@jest/globals";
import { screen } from "@testing-library/react-native/pure";
import { Platform } from "react-native";
import { openPages } from "./rig/FakeWebView";
import { clickOnPage, launch, pressAndroidBack, see, until } from "./rig/phone";
import {
  askToSignIn,
  leaveWebPage,
  openTab,
  openWebPage,
  passFirstRun,
  signIn,
  signInPage,
  signOut,
  visitAssistant,
  words,
} from "./steps";

/**
 * A page leaves the list when its web view unmounts, which can come later than the tap that closes
 * it.
 */
const noWebPage = () => until(() => expect(openPages.length).toBe(0));

it("a new customer signs in, visits the web and every tab, and signs out; the next sees nothing of them", async () => {
  await launch();
  await passFirstRun();
  await see(words.welcomePage);

  await askToSignIn();
  clickOnPage(await signInPage(), "Cancel");
  await noWebPage();

  await signIn("jane");
  await see(words.homeOf("Jane"));

  const page = await openWebPage("Jane");
  if (Platform.OS === "android") await pressAndroidBack();
  else leaveWebPage(page);
  await noWebPage();
  await see(words.homeOf("Jane"));

  for (const tab of words.tabs) await openTab(tab);
  await visitAssistant("Jane");

  await signOut();
  await see(words.welcomePage);
  // Ravi signs in without a new launch, so whatever Jane left in memory could still show.
  await signIn("ravi");
  await see(words.homeOf("Ravi"));
  // Hidden elements count as well, so a page of Jane's that stays mounted beneath the current one
  // would be found.
  expect(screen.queryAllByText(/Jane/, { includeHiddenElements: true })).toHaveLength(0);
}, 900_000);
