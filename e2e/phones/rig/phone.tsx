import { jest } from "@jest/globals";
import { fireEvent, render, screen } from "@testing-library/react-native/pure";
import type { ComponentType } from "react";
import { AppRegistry, DeviceEventEmitter } from "react-native";
import { openPages } from "./FakeWebView";
import { settle } from "./settle";

// Counted, not timed: without a cache, compiling one screen can hold everything up for a minute.
const MOST_LOOKS = 300;

const registrations = new Map<string, () => ComponentType>();
jest.spyOn(AppRegistry, "registerComponent").mockImplementation((name, provide) => {
  registrations.set(name, provide);
  return name;
});

/** What the app's entry has registered under a name. */
export function registeredComponent(name: string): ComponentType | undefined {
  require("../../../app/index");
  return registrations.get(name)?.();
}

/** Starts the app as the generated projects do. */
export async function launch(): Promise<void> {
  const Main = registeredComponent("main");
  if (!Main) throw new Error('The app registers no component "main"');
  await render(<Main />);
}

/** Waits until something is there, while the app goes on loading and measuring. */
export async function until<Found>(find: () => Found): Promise<Found> {
  for (let looks = 1; ; looks++) {
    await settle();
    try {
      return find();
    } catch (error) {
      if (looks === MOST_LOOKS)
        throw new Error(`${String(error).split("\n")[0]}\nOn the screen: ${shownTexts()}`);
    }
  }
}

const shownTexts = () =>
  screen
    .queryAllByText(/./)
    .map(({ children }) => children.filter((child) => typeof child === "string").join(""))
    .join(" · ");

export const see = (text: string | RegExp) => until(() => screen.getAllByText(text));

/** Presses the button with this name; of several, the one that lies on top. */
export async function press(name: string | RegExp, role: string | RegExp = "button"): Promise<void> {
  const buttons = await until(() => screen.getAllByRole(role, { name }));
  await fireEvent.press(buttons.at(-1)!);
}

/** An open window takes the key for itself. */
export async function pressAndroidBack(): Promise<void> {
  const window = screen.container.queryAll(({ type }) => type === "Modal").at(-1);
  if (window) await fireEvent(window, "requestClose");
  else DeviceEventEmitter.emit("hardwareBackPress");
}

/** The page that a web view shows with this text on it. */
export const webPage = (text: string) =>
  until(() => {
    const page = openPages.findLast(({ document }) => document.body.textContent?.includes(text));
    if (!page)
      throw new Error(`No web view shows "${text}". Open: ${openPages.map((open) => open.location)}`);
    return page.document;
  });

export function clickOnPage(page: Document, label: string): void {
  const button = [...page.querySelectorAll("button")].find(({ textContent }) => textContent === label);
  if (!button) throw new Error(`The page has no button "${label}"`);
  button.click();
}
