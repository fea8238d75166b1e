/*
 * Checks that differently written numbers all become the same ten digits.
 */
import { expect, it } from "vitest";
import { lineOfParams } from "./pageLine";

// "+1 555 010 0142" loses its country code, "5550100142_2" everything from the underscore on.
it.each(["555.010.0142", "(555) 010-0142", "%28555%29%20010-0142", "+1 555 010 0142", "5550100142_2"])(
  "%s is Jane's line, wherever an opener puts it",
  (written) => {
    for (const params of [{ phoneNumber: written }, { pageParams: { lineNumber: written } }])
      expect(lineOfParams(params)).toEqual({ accountNumber: "", lineNumber: "5550100142" });
  },
);
