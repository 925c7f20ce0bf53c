/** A rocket on its way to the upper right of a 24 × 24 box, drawn in lines 2 wide. */
export const rocketPath =
  "M7.1 12.5C9 6.2 14.6 1.2 22.8 1.2c0 8.2-5 13.8-11.3 15.7zM17.6 8.5a2.1 2.1 0 1 1-4.2 0 2.1 2.1 0 0 1 4.2 0M10 7c-2.8-.5-5.5.7-7.8 4.4l4.9 1.1M17 14c.5 2.8-.7 5.5-4.4 7.8l-1.1-4.9M6.3 17.7l-5.1 5.1M3.9 15.9l-2.5 2.5M8.1 20.1l-2.5 2.5";
