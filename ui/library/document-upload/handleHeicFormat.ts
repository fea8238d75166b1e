import { toUploadableUri } from "@quarvel/platform/files";

/** The address under which a chosen file is sent: a HEIC picture becomes a JPEG. */
export const handleHeicFormat = toUploadableUri;
