// All that the phone tests know of the app's screens: their words, and the taps that lead through them.
import { kv } from "@quarvel/platform/key-value";
import { customerPassword } from "@quarvel/sandbox/data/customers";
import { screen } from "@testing-library/react-native/pure";
import { clickOnPage, press, see, until, webPage } from "./rig/phone";

export const words = {
  firstRun: /By continuing, you agree/,
  welcomePage: "Welcome to myQuarvel",
  homeOf: (firstName: string) => `Welcome, ${firstName}`,
  tabs: ["Services", "Controls", "Shop", "Home"],
};

export const skipFirstRun = () => kv.set("SETUP_LAST_UNCOMPLETED_SCREEN", "MainPage");

export async function passFirstRun() {
  await see(words.firstRun);
  await press("Skip");
}

export async function openTab(title: string) {
  const name = new RegExp(`^${title}`);
  await press(name, "tab");
  await until(() => screen.getByRole("tab", { name, selected: true }));
}

/** The assistant opens over the tabs. */
export async function visitAssistant(firstName: string) {
  await press("Chat", "tab");
  await see("For you");
  await see(`Hi ${firstName}, how can I help you?`);
  await press("Close chat");
}

export const askToSignIn = () => press("Sign in");

export const signInPage = () => webPage("User ID");

export async function signIn(userId: string) {
  await askToSignIn();
  const page = await signInPage();
  page.querySelector<HTMLInputElement>("#userId")!.value = userId;
  page.querySelector<HTMLInputElement>("#password")!.value = customerPassword();
  clickOnPage(page, "Sign in");
}

/** From the home page to a page of the site, which knows the customer. */
export async function openWebPage(firstName: string) {
  await press("See bill details");
  return webPage(`Signed in as ${firstName}`);
}

export const leaveWebPage = (page: Document) => clickOnPage(page, "Back to the app");

export async function signOut() {
  await press("Profile");
  await press("Settings");
  await press("Sign out");
}
