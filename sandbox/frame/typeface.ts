import { readFileSync } from "node:fs";
import { createRequire } from "node:module";

export const FACES = ["400Regular", "500Medium", "700Bold"] as const;

const require = createRequire(import.meta.url);

/** A face of the brand typeface, as a TrueType file. */
export const readFace = (face: (typeof FACES)[number]) =>
  readFileSync(require.resolve(`@expo-google-fonts/geist/${face}/Geist_${face}.ttf`));
