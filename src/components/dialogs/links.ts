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
  /** Of the icons in the score sheets' pictures. */
  icons: "https://game-icons.net",
  iconsLicence: "https://creativecommons.org/licenses/by/3.0",
};
