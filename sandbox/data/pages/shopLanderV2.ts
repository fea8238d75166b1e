/*
 * Exports the shop's lander page after passing it through asSkeleton.
 */
import { asSkeleton, landerPage } from "../shop/pages";

export default asSkeleton(landerPage);
