/*
 * Starts the module, plays app state changes into its handler and reads from the service's journal
 * what the agent was told.
 */
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import {
  connectRequest,
  getVozidiSelector,
  selectConversationResults,
  sendMessage,
} from "@quarvel/features/assistant/conversation";
import { onAppState } from "@quarvel/platform/app-state";
import { startAs } from "@quarvel/testing/services";
import { expect, it, vi } from "vitest";
import { vozidiModule } from "./vozidiModule";

vi.mock("@quarvel/platform/app-state", { spy: true });

it("tells an agent, and nobody else, that the app went to the background, without a bubble", async () => {
  const world = await startAs("jane");
  vozidiModule.init();
  // The spy keeps the handler that init registered, so the test can call it as the platform would.
  const changeAppState = vi.mocked(onAppState).mock.lastCall?.[0];
  // Sent before an agent is there, so the journal must not hold it.
  changeAppState?.("inactive");
  await sendMessage(connectRequest());
  changeAppState?.("background");

  await expect
    .poll(() => world.journal(ASSISTANT_ROUTES.agentMessage))
    .toMatchObject([
      { body: { requestType: "APP_STATE_CHANGE", additionalParams: { appState: "background" } } },
    ]);
  expect(getVozidiSelector(selectConversationResults)).toMatchObject([{ type: "AGENT" }]);
});
