import { text } from "../texts";
import { Notice } from "./Notice";
import { Page } from "./Page";

/** In place of the screen of a device that was removed meanwhile. */
export const DeviceGone = () => (
  <Page>
    <Notice pictogram="Devices" title={text("tessaly.gone")} />
  </Page>
);
