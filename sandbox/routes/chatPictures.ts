/*
 * Serves the pictures that chat cards show: icons read from the Phosphor package, and help images
 * from a local folder. Both routes answer 404 for a name that they do not list.
 */
import { createReadStream, readdirSync, readFileSync } from "node:fs";
import { ICON_GLYPHS, ICONS_PATH } from "../data/conversations/chat/cards/pictures";
import { defineGuestRoutes, fail, stream, text } from "../frame/routes";

/** Where a card or a cheque carries its numbers. */
const FIELD_HELP = new URL("../data/conversations/chat/cards/field-help/", import.meta.url);

const glyphOf = (name: string) =>
  readFileSync(new URL(import.meta.resolve(`@phosphor-icons/core/regular/${name}.svg`)), "utf8");

export default defineGuestRoutes({
  [`GET ${ICONS_PATH}/:group/:file`]: ({ params: { group, file } }) => {
    // The request only selects an entry of ICON_GLYPHS; the file that is read is named by the
    // entry's value.
    const [, glyph] = Object.entries(ICON_GLYPHS).find(([path]) => path === `${group}/${file}`) ?? [];
    return glyph ? text(glyphOf(glyph), "image/svg+xml") : fail(404);
  },

  "GET /brenlowassets/buy/images/:file": ({ params: { file = "" } }) =>
    readdirSync(FIELD_HELP).includes(file)
      ? stream(createReadStream(new URL(file, FIELD_HELP)), "image/png")
      : fail(404),
});
