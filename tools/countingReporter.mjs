// For Vitest, Jest and Playwright: marks each test that has ended in the file that `tools/progress.mjs` reads.
import { appendFileSync } from "node:fs";

const mark = (hasFailed) => appendFileSync(process.env.PROGRESS, hasFailed ? "✗" : "✓");

export default class CountingReporter {
  /** Vitest gives the test, Jest its file and what became of it. */
  onTestCaseResult(test, outcome = test.result()) {
    mark((outcome.state ?? outcome.status) === "failed");
  }

  /** Playwright's. */
  onTestEnd(test) {
    mark(test.outcome() === "unexpected");
  }

  printsToStdio() {
    return false;
  }
}
