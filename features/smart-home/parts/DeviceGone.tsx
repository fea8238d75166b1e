import { Notice } from "@quarvel/ui/page-pieces";
import { text } from "../texts";
import { Page } from "./Page";

/** In place of the screen of a device that was removed meanwhile. */
export const DeviceGone = () => (
  <Page>
    <Notice isCentred pictogram="Devices" title={text("tessaly.gone")} />
  </Page>
);
