import { SvgText } from "@quarvel/ui/icons/picture";
import type { ComponentProps } from "react";

/** In a blue that shows on light and dark pages. */
const BLUE = "#0089C4";

const document = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 239 46" fill="none" stroke="${BLUE}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round">
<path d="M22 4 6 10v12c0 11 9 17 16 20 7-3 16-9 16-20V10Z"/>
<path d="M15 22l5 6 10-11"/>
<path d="M78 23a11 11 0 1 0-22 0 11 11 0 0 0 22 0M70 27l8 8M88 12v13a9 9 0 0 0 18 0V12M114 34l10-22 10 22M118 26h12M144 34V12h8a6 6 0 0 1 0 13h-8M152 25l7 9M166 12l9 22 9-22M207 12h-14v22h14M193 23h11M217 12v22h13"/>
</svg>`;

const USUAL_SIZE = { width: 239, height: 46 };

/** The maker's name behind a shield. */
export const Logo = (size: Omit<ComponentProps<typeof SvgText>, "xml"> = USUAL_SIZE) => (
  <SvgText xml={document} {...size} />
);
