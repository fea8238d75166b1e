import { useFontScale } from "@quarvel/platform/appearance";

/** From here on a long word needs two lines. */
const LARGE = 1.7;

/** A title's first "-" marks where large letters may break it; smaller ones do without. */
export function useGetScaleText(title: string | undefined): string | undefined {
  const isLarge = useFontScale() > LARGE;
  return title?.replace("-", isLarge ? "-\n" : "");
}
