/*
 * Types into both kinds of search bar as a user would, each inside a small component that holds
 * the text. The bar keeps no text of its own, so without such a parent nothing typed or cleared
 * would show.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { useState } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { SearchBar } from "./SearchBar";

function CitySearch() {
  const [city, setCity] = useState("");
  return <SearchBar placeholder="City" value={city} onChangeText={setCity} />;
}

it("is emptied with its cross, ready to type again", async () => {
  const screen = await render(<CitySearch />);
  const field = screen.getByRole("textbox", { name: "City" });
  await userEvent.type(field, "Dalls");
  await screen.getByRole("button", { name: "Clear" }).click();
  await expect.element(field).toHaveValue("");
  // Typed at whatever has the focus, not at the field by name, so it arrives only if the cross
  // gave the focus back.
  await userEvent.keyboard("Dallas");
  await expect.element(field).toHaveValue("Dallas");
});

function StoreSearch() {
  const [city, setCity] = useState("");
  return (
    <SafeAreaProvider>
      <SearchBar variation="searchModal" placeholder="City" value={city} onChangeText={setCity}>
        {(close) => <Button label={`Stores near ${city}`} onPress={close} />}
      </SearchBar>
    </SafeAreaProvider>
  );
}

it("opens a page to search in, and comes back with what was typed", async () => {
  const screen = await render(<StoreSearch />);
  await screen.getByRole("button", { name: "City" }).click();
  await userEvent.type(screen.getByRole("textbox", { name: "City" }), "Austin");
  await screen.getByRole("button", { name: "Stores near Austin" }).click();
  // On the page the bar is a button, so once the modal has closed no textbox is left.
  await expect.element(screen.getByRole("textbox")).not.toBeInTheDocument();
  // The name joins placeholder and value; while the value was empty it was just "City".
  await expect.element(screen.getByRole("button", { name: "City, Austin" })).toBeVisible();
});
