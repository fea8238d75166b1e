/*
 * Checks that getFeebackInfo accepts the feed's action under either spelling and hands it on as
 * feeback.
 */
import { getCmsFeed } from "@quarvel/core/network";
import { expect, it, vi } from "vitest";
import { getFeebackInfo } from "./feedbackSlice";

vi.mock("@quarvel/core/network", async (original) => ({
  ...(await original<object>()),
  getCmsFeed: vi.fn(),
}));

it.each(["feeback", "feedback"])(
  "lays a feed's action that is spelt %s over the built-in one",
  async (name) => {
    vi.mocked(getCmsFeed).mockResolvedValue({
      feedbackPrompt: { actions: { [name]: { label: "Tell us" } } },
    });
    const [, info] = await getFeebackInfo();
    // The feed gives only a label, so a linkUrl here proves a merge with the built-in action, not
    // a replacement.
    expect(info?.feedbackPrompt?.actions?.feeback).toMatchObject({
      label: "Tell us",
      linkUrl: expect.stringContaining("/survey/"),
    });
  },
);
