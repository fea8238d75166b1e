/*
 * Adds a data pack to the account; gb must equal an offered size as a number, or the answer is
 * 400.
 */
import { addedGbOf, addPack, DATA_PACKS_PATH, dataPacks } from "../data/layouts/dataPacks";
import { defineRoutes, fail } from "../frame/routes";

export default defineRoutes({
  [`POST ${DATA_PACKS_PATH}`]: (call) => {
    const pack = dataPacks.find(({ gb }) => gb === call.body?.gb);
    if (!pack) return fail(400);
    addPack(call, call.account, pack);
    return { gb: addedGbOf(call, call.account) };
  },
});
