/*
 * Checks which buttons are read out of a link, in what form, and which pieces are dropped.
 */
import { expect, it } from "vitest";
import { getButtonListData } from "./buttonListData";

/**
 * Encodes the values and keeps the order of the keys, on which the parser depends: title, action,
 * then a flow or click id.
 */
const write = (parts: Record<string, string>) =>
  Object.entries(parts)
    .map(([name, value]) => `button-list-${name}=${encodeURIComponent(value)}`)
    .join("&");

it("reads the buttons of a link with their optional parts", () => {
  const link = [
    write({ "button-title": "Chat & more", "button-action": "/support/chat?from=app&x=1" }),
    write({ "button-title": "Pay", "button-action": "/pay", "native-flow-id": "oneClickPayment" }),
    write({ "button-title": "Call", "button-action": "tel:611", "button-link-click-id": "call" }),
  ].join("&");
  // toEqual overlooks undefined fields, so optional parts that the parser returns as undefined
  // need no mention here.
  expect(getButtonListData(`native://buttonListActionSheet?${link}`)).toEqual([
    { title: "Chat & more", action: "/support/chat?from=app&x=1" },
    { title: "Pay", action: "/pay", nativeFlowId: "oneClickPayment" },
    { title: "Call", action: "tel:611", linkClickId: "call" },
  ]);
});

it("leaves out buttons that lead nowhere or cannot be read", () => {
  const title = "button-list-button-title";
  const action = "button-list-button-action";
  // Splits into three pieces: "Half" has no action, "50%" makes decodeURIComponent throw, and
  // "Good" is left.
  const link = `native://x?${title}=Half&${title}=50%&${action}=/a&${title}=Good&${action}=/b`;
  expect(getButtonListData(link)).toEqual([{ title: "Good", action: "/b" }]);
  expect(getButtonListData("native://x")).toEqual([]);
});
