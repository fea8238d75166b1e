import { HttpError, network } from "@quarvel/core/network";
import { expect, it, vi } from "vitest";
import { getUnsupportedCustomerHandOffModalData } from "./handOffContent";

const sendRequest = vi.spyOn(network, "sendRequest");
const content = { title: "Your service is with Rivevur", text: "See your bill there.", buttons: [] };

it.each([
  { userType: "RIVEVUR", route: "liberty-modal-api" },
  { userType: "Vigilon", route: "vigilon-modal-api" },
  { userType: "somebody new", route: "vigilon-modal-api" },
])("asks $route for $userType", async ({ userType, route }) => {
  sendRequest.mockResolvedValue({ payload: content });
  expect(await getUnsupportedCustomerHandOffModalData(userType)).toEqual([undefined, content]);
  expect(sendRequest.mock.lastCall?.[1]).toContain(route);
});

it.each([
  { what: "an empty answer", answer: async () => ({ payload: {} }), reason: "AEM data is empty" },
  {
    what: "a failure",
    answer: async () => {
      throw new HttpError({ status: 503, headers: {} }, undefined);
    },
    reason: "HTTP Status 503",
  },
])("tells of $what", async ({ answer, reason }) => {
  sendRequest.mockImplementation(answer as never);
  const [error] = await getUnsupportedCustomerHandOffModalData("rivevur");
  expect(error?.message).toBe(`Error occurred while getting Unsupport Customer Modal data: ${reason}`);
});
