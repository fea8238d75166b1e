import { getImageUrl } from "@quarvel/core/utils/urls";

// Pictures that are built in have addresses of their own kind.
const hasScheme = (uri: string) => /^[a-z][a-z\d+.-]*:/i.test(uri);

/** Phones have no page against which a relative address could be read. */
export const wholeAddress = (uri: string) => (hasScheme(uri) ? uri : getImageUrl(uri));
