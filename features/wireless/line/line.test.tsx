/*
 * Checks which line and account `useCtn` settles on for a customer with more than one account, and
 * that the loading spinner does not block what lies under it.
 */
import { kobrixService } from "@quarvel/frame/login/line-number";
import { renderInApp } from "@quarvel/testing/screens";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { Pressable, Text, View } from "react-native";
import { expect, it, onTestFinished, vi } from "vitest";
import { useCtn } from "./useCtn";

/**
 * Prints the hook's answer as text, with "none" for an empty account, so one string covers all
 * three values.
 */
function Line() {
  const { ctn, accountId, primaryAccountCtn } = useCtn();
  return <Text>{`${ctn} on ${accountId || "none"}, beside ${primaryAccountCtn}`}</Text>;
}

// Without a phone number the primary line is used. A number from Cole's other account brings that
// account along, and one that matches none of his keeps the number but has no account.
it.each([
  { ownNumber: "", shown: "5550100191 on 004436712, beside 5550100191" },
  { ownNumber: "5550100193", shown: "5550100193 on 004436729, beside 5550100191" },
  { ownNumber: "5550100142", shown: "5550100142 on none, beside 5550100191" },
])("on a phone with the number '$ownNumber' Cole's line is $shown", async ({ ownNumber, shown }) => {
  // The service is shared by the whole module, so a number left behind would leak into the next
  // test.
  onTestFinished(() => {
    kobrixService.ctn = "";
  });
  const prepare = async () => {
    kobrixService.ctn = ownNumber;
  };
  const app = await renderInApp(<Line />, { customer: "cole", prepare });
  await expect.element(app.getByText(shown)).toBeVisible();
});

// The press must reach the button although the overlay is on screen above it.
it("a spinner over the content lets presses through", async () => {
  const onPress = vi.fn();
  const app = await renderInApp(
    <View>
      <Pressable role="button" aria-label="Beneath" onPress={onPress} style={{ height: 200 }} />
      <LoadingSpinner overlay />
    </View>,
  );
  await expect.element(app.getByRole("progressbar", { name: "Loading content" })).toBeVisible();
  await app.getByRole("button", { name: "Beneath" }).click();
  expect(onPress).toHaveBeenCalledOnce();
});
