/*
 * Checks in a browser which error codes let ErrorCard offer another try, and what ErrorModal shows
 * and reports over one round of opening and closing.
 */
import { useState } from "react";
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ErrorCard } from "./ErrorCard";
import { ErrorModal } from "./ErrorModal";

// The number must open the text: "502 Bad gateway" can be tried again, "GATEWAY-502" cannot, and
// 499 lies just under the range. Numbers and strings both count.
it.each([
  { errorCode: "500", canRetry: true },
  { errorCode: 503, canRetry: true },
  { errorCode: "502 Bad gateway", canRetry: true },
  { errorCode: "499", canRetry: false },
  { errorCode: "GATEWAY-502", canRetry: false },
  { errorCode: undefined, canRetry: false },
])("after error $errorCode a page can be tried again: $canRetry", async ({ errorCode, canRetry }) => {
  const screen = await render(<ErrorCard errorCode={errorCode} />);
  expect(screen.getByRole("button", { name: "Try again" }).elements()).toHaveLength(canRetry ? 1 : 0);
});

/**
 * Holds the state that the OK callback clears, as the modal learns through showModal that it must
 * go.
 */
function Dialog({ onAnimationEnd }: { onAnimationEnd: () => void }) {
  const [isShown, setIsShown] = useState(true);
  return (
    <View style={{ height: 600 }}>
      <ErrorModal
        showModal={isShown}
        secondBtnText="Cancel"
        callback={() => setIsShown(false)}
        onAnimationEnd={onAnimationEnd}
      />
    </View>
  );
}

it("a dialog speaks for itself, has one button unless told otherwise, and tells when it has come and gone", async () => {
  const onAnimationEnd = vi.fn();
  const screen = await render(<Dialog onAnimationEnd={onAnimationEnd} />);
  // Waits for the opening to end before the click, so that the second call can only belong to the
  // closing.
  await vi.waitFor(() => expect(onAnimationEnd).toHaveBeenCalledTimes(1));
  expect(screen.container.textContent).toBe("Something went wrongOK");

  await screen.getByRole("button", { name: "OK" }).click();
  await vi.waitFor(() => expect(onAnimationEnd).toHaveBeenCalledTimes(2));
  await expect.poll(() => screen.container.textContent).toBe("");
});
