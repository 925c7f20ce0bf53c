/** Addresses outside the application. What has none isn't shown. */
export const links = {
  instagram: "",
  tiktok: "",
  /** Begins with "mailto:". */
  mail: "",
  playstore: "",
  appstore: "",
  /** Of the Greek translation. */
  translator: "",
};
