/** The BIOS images that the core accepts, by the regions of the discs that need them, and how it calls them. */
export const SATURN_IMAGES = {
  western: { file: "mpr-17933.bin", md5: "3240872c70984b6cbfda1586cab68dbe" },
  japanese: { file: "sega_101.bin", md5: "85ec9ca47d8f6807718151cbcca8b964" },
};
