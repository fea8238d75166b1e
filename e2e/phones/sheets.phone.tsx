import { join } from "node:path";
import { expect, it } from "@jest/globals";
import { render, screen } from "@testing-library/react-native/pure";
import { until } from "./rig/phone";
import { findSources, isWanted, readSource, root } from "./rig/sources";

// Sheets of the test bench need a browser. What they show is drawn among the screens.
const sheets = findSources("*.look.tsx").filter((file) => !readSource(file).includes("@quarvel/testing"));

for (const file of sheets) {
  (isWanted(file) ? it : it.skip)(`${file} draws`, async () => {
    const { default: Sheet } = require(join(root, file));
    await render(<Sheet />);
    await until(() => expect(screen.container.children.length).toBeGreaterThan(0));
  });
}
