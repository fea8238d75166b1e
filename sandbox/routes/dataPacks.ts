import { addedPack, DATA_PACKS_PATH, dataPacks } from "../data/layouts/dataPacks";
import { defineRoutes, fail } from "../frame/routes";

export default defineRoutes({
  [`POST ${DATA_PACKS_PATH}`]: (call) => {
    const pack = dataPacks.find(({ gb }) => gb === call.body?.gb);
    return pack ? Object.assign(addedPack(call), { gb: pack.gb }) : fail(400);
  },
});
