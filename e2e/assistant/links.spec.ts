/*
 * Opens the assistant through links on a web page inside the app, under a flag set without a Chat
 * tab. The first link starts a conversation, and a later one that brings its own question must ask
 * before replacing it. The journal shows which choices really sent something.
 */
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { expect, test } from "../app";

test("without a Chat tab, a sales link opens the assistant and the next link asks which chat to keep", async ({
  app,
  page,
  baseURL,
}) => {
  const follow = (name: string) =>
    page.frameLocator('iframe[title="Web page"]').last().getByRole("link", { name }).click();
  const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
  const conversation = page.getByRole("log");
  // The inner address is encoded here and again as part of link below, so it survives being
  // decoded twice.
  const banner = `${baseURL}/myquarvel/native/smartBanner.html?url=${encodeURIComponent(`${baseURL}/web-test`)}`;

  await app.openAs("jane", { flagSet: "new" });
  await page.goto(`/?link=${encodeURIComponent(banner)}`);
  await follow("Assistant: a sale");
  await expect(conversation).toContainText("Hi Jane");
  await expect
    .poll(() => app.journal(ASSISTANT_ROUTES.question))
    .toMatchObject([
      {
        body: {
          requestType: "PUSH_NOTIFICATION_MESSAGE",
          additionalParams: { deepLinkParams: { src: "push" } },
        },
      },
    ]);

  await press("Close chat");
  await follow("Assistant: a question");
  await expect(page.getByRole("button", { name: "Keep this chat" })).toBeInViewport();
  await press("Keep this chat");
  // Keeping the chat drops the question that the link brought.
  await expect(conversation).not.toContainText("Explain my bill");
  await expect(conversation).toContainText("Hi Jane");

  await press("Close chat");
  await follow("Assistant: a question");
  await press("Start a new chat");
  await expect(conversation).not.toContainText("Hi Jane");
  await expect(conversation).toContainText("Explain my bill");
  // Arrays must match in length, so exactly two requests were sent: the greeting's, matched by {},
  // and this one. Keeping the chat sent none.
  await expect
    .poll(() => app.journal(ASSISTANT_ROUTES.question))
    .toMatchObject([{}, { body: { searchTerm: "Explain my bill" } }]);

  await press("Close chat");
  await follow("Native deep link: assistant");
  // A link without a question returns to the open chat and doesn't ask.
  await expect(conversation).toContainText("Explain my bill");
});
