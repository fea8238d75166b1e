/*
 * Draws a centred warning notice without props or a button of its own, so the way out has to come
 * from the header its caller sets.
 */
import { Page } from "@quarvel/frame/pages/plain-page";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Notice } from "@quarvel/ui/page-pieces";
import { text } from "./texts";

const PICTURE_SIZE = 51;

export const WbbFatalError = () => (
  <Page>
    <Notice
      isCentred
      picture={<MyQuarvelPictograms.ExclamationTriangle size={PICTURE_SIZE} />}
      title={text("wbbErrorBoundary.title")}
      description={text("wbbErrorBoundary.subTitle")}
    />
  </Page>
);
