/*
 * Registers a loader for each purchase link at init; buyLinks itself is imported only when a
 * loader runs.
 */
import { NativeUrl } from "@quarvel/core/types";
import { register } from "@quarvel/frame/register";

const links = () => import("./buyLinks");

export const ByodModule = {
  init: () => register.nativeUrl(NativeUrl.BYOD, () => links().then((file) => file.openByod)),
};

export const AddALineModule = {
  init: () => register.nativeUrl(NativeUrl.AAL, () => links().then((file) => file.openAddALine)),
};
