import { errorHandlingStoreModule, setShowToastErrorActionData } from "@quarvel/core/errors";
import { store } from "@quarvel/core/store";
import { QuarvelErrorToast } from "@quarvel/ui/library/error-toast";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { ApplicationErrorHandler } from "./ApplicationErrorHandler";

it("shows what the back end wants told, also when it says the same twice", async () => {
  errorHandlingStoreModule.registerReducer();
  const screen = await render(
    <Provider store={store}>
      <SafeAreaProvider style={{ height: 800 }}>
        <ApplicationErrorHandler />
        <QuarvelErrorToast />
      </SafeAreaProvider>
    </Provider>,
  );
  for (const _time of ["first", "second"]) {
    store.dispatch(setShowToastErrorActionData({ title: "Your plan can't change today" }));
    await screen.getByRole("button", { name: "close" }).click();
    await expect.element(screen.getByText("Your plan can't change today")).not.toBeInTheDocument();
  }
});
