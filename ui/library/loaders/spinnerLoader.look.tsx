/*
 * Shows the small spinner over a line of text, which makes the darkening visible.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { SpinnerLoader } from "./SpinnerLoader";

export default function SpinnerLoaderSheet() {
  return (
    <>
      <TextWithStyle text="The page behind" styleName="headingXlBold" />
      <SpinnerLoader show />
    </>
  );
}
