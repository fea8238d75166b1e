import { HttpError } from "@quarvel/core/network";
import { expect, it } from "vitest";
import { failureWords, refusalLine } from ".";

const refused = (status: number, body?: unknown) => new HttpError({ status }, body);

it.each([
  {
    when: "the carrier says why",
    failure: refused(403, { errorTitle: "Only Jane can do this", errorMessage: "Ask her." }),
    line: "Only Jane can do this. Ask her.",
  },
  { when: "it has a title alone", failure: refused(409, { errorTitle: "Sold out!" }), line: "Sold out!" },
  {
    when: "this user may not do it",
    failure: refused(403, { message: "NO_ENTITLEMENT" }),
    line: "This isn't possible with your user ID. If it should be, call us.",
  },
  {
    when: "the thing has gone",
    failure: refused(410),
    line: "This may have changed since you opened it. Take another look.",
  },
  { when: "another try may help", failure: refused(503, { errorTitle: "Busy" }), line: undefined },
])("says the reason when $when", ({ failure, line }) => {
  expect(refusalLine(failure)).toBe(line);
  expect(Boolean(failureWords("refused", failure))).toBe(Boolean(line));
});
