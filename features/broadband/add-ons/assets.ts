/*
 * Hands out the bundled router picture through a function call.
 */
import broadbandDefaultRouter from "./assets/broadbandDefaultRouter.png";

export const requireBroadbandDefaultRouterAsset = () => broadbandDefaultRouter;
