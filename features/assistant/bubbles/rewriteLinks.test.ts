/*
 * Runs `rewriteLinks` over markdown samples and compares the rewritten text together with the
 * collected addresses.
 */
import { expect, it } from "vitest";
import { rewriteLinks } from "./rewriteLinks";

// The third sample lacks its closing parenthesis, so the link pattern can't match: the text stays
// as it is and no address is listed.
it.each([
  ["[Pay](/pay) or [ask]( /help )", "[[Pay]] or [[ask]]", ["/pay", "/help"]],
  ["Press [OK], then [pay](/pay)", "Press [OK], then [[pay]]", ["/pay"]],
  ["See [our guide](/guide", "See [our guide](/guide", []],
  [
    "**[Pay your bill](/pay)** or read [how late fees work](/fees)",
    "[[Pay your bill]] or read [[how late fees work]]",
    ["/pay", "/fees"],
  ],
  ["**Soon**: [**pay** now](/pay)", "**Soon**: [[pay now]]", ["/pay"]],
  ["### **Steps**\n#1 is [Settings](/settings)", "**Steps**\n#1 is [[Settings]]", ["/settings"]],
  ["## See [our guide](/guide)", "See [[our guide]]", ["/guide"]],
])("%j has its links marked and listed", (source, text, urls) => {
  expect(rewriteLinks(source)).toEqual({ text, urls });
});
