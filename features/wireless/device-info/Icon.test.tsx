/*
 * Checks `loadIcon` against a stubbed network: a relative path gets the production address in
 * front, a full address stays as it is, and the drawing loses one colour.
 */
import { prodUrl } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";
import { expect, it, vi } from "vitest";
import { loadIcon } from "./Icon";

it.each([
  ["/icons/http-2.svg", `${prodUrl}/icons/http-2.svg`],
  ["https://cdn.example/camera.svg", "https://cdn.example/camera.svg"],
])("the icon %s comes from %s and loses its first colour", async (uri, address) => {
  // Two fills are needed to show that the second survives.
  const payload = '<svg><path fill="#112233"/><path fill="#445566"/></svg>';
  const requests = vi.spyOn(network, "sendRequest").mockResolvedValue({ payload } as never);
  expect(await loadIcon(uri)).toBe('<svg><path/><path fill="#445566"/></svg>');
  expect(requests.mock.lastCall?.[0]).toBe(address);
});
