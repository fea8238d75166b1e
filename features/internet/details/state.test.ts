/*
 * Checks that the focus follows the account of the chosen home and not its place in the list.
 */
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { expect, it } from "vitest";
import { selectInternetInFocus, setAccountServicesList, setSelectedInternetIndex } from "./state";

const [first, second] = [{ accountNumber: "541210031" }, { accountNumber: "541210048" }];

it.each([
  { list: "in another order", services: [second, first], home: second },
  { list: "without it", services: [first], home: undefined },
])("keeps the chosen home through a list $list", ({ services, home }) => {
  const dispatch = getAppDispatch();
  dispatch(setAccountServicesList([first, second]));
  dispatch(setSelectedInternetIndex(1));
  // With the order turned round, the index goes from 1 to 0; without the chosen home, nothing is
  // in focus.
  dispatch(setAccountServicesList(services));
  expect(getAppSelector(selectInternetInFocus)).toEqual(home);
  // The account outlives its absence, so the full list brings index 1 back.
  dispatch(setAccountServicesList([first, second]));
  expect(getAppSelector(selectInternetInFocus)).toEqual(second);
});
