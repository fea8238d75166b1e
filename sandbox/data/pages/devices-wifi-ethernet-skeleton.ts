/*
 * Lists hardware above connected devices; of the two, only the hardware card is given a reload
 * event.
 */
import type { Page } from "../../frame/pages";
import { reloadedAfter } from "../services/reloading";

const page: Page = () => ({
  sections: [
    {
      id: "network",
      title: "",
      cards: [
        reloadedAfter("DEVICES_HARDWARE_CARD", ["RG_REBOOT_OCCURRED"]),
        { name: "DEVICES_CONNECTED_CARD" },
      ],
    },
  ],
});

export default page;
