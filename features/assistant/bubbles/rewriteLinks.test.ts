import { expect, it } from "vitest";
import { rewriteLinks } from "./rewriteLinks";

it.each([
  ["[Pay](/pay) or [ask]( /help )", "[[Pay]] or [[ask]]", ["/pay", "/help"]],
  ["Press [OK], then [pay](/pay)", "Press [OK], then [[pay]]", ["/pay"]],
  ["See [our guide](/guide", "See [our guide](/guide", []],
])("%j has its links marked and listed", (source, text, urls) => {
  expect(rewriteLinks(source)).toEqual({ text, urls });
});
