import home from "./zidarudu-home-skeleton";

/** The older home page lists the same cards. */
export default home;
