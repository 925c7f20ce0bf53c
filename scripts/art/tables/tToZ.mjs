import { emptySquare, hangingGardens, terraces, wisp } from "../drawings.mjs";
import { foxBorder, pawRibbon, pebble, rosettes, vine } from "../ornaments.mjs";

// One entry a game. Sizes are those that its sheet gives the picture or path.

export default {
  symbiose: {
    screen: {
      print: "/lotus-flower + /frog + /lily-pads + /dragonfly",
      far: "#4f9f8f",
      near: "#7cc4b3",
      size: 9,
      stretched: true,
    },
    paths: {
      pebble1: `23.4x22.6 ${pebble([46, 50, 52, 50, 46, 50, 44, 52, 49])}`,
      pebble2: `23.4x21.4 ${pebble([50, 44, 52, 48, 54, 46, 52, 44])}`,
      pebble3: `23.4x23 ${pebble([52, 47, 48, 54, 47, 50, 54])}`,
      pebble4: `23.4x22 ${pebble([45, 53, 47, 50, 44, 52, 48, 54, 46, 50])}`,
      playerPath: "7.1x7.8 /meeple",
    },
  },
  "the-fox-experiment": {
    screen: {
      land: "hills",
      sky: "#f3d9bd",
      far: "#dfa273",
      near: "#8a4a2c",
      from: 12,
      to: 97,
      rough: 4,
      on: { 0: "/pine-tree + /fox + /pine-tree 14 5.5", 4: "/fox + /pine-tree + /pine-tree 10 8" },
    },
    pictures: {
      "item-0": "197x109 fox + red-heart",
      "item-1": "197x109 disc #8d5f58 /person + disc #8d5f58 /house",
      "item-2": "197x109 microscope + notebook",
      "item-3": "197x109 disc #5a7f6d /fox-tail + disc #5a7f6d /dna1",
      "item-4": "197x109 disc #4a7590 /perspective-dice-six-faces-five + disc #4a7590 /paw-print",
      "item-5": "197x109 disc #55803f /round-star",
    },
    ornaments: {
      "ornament-up": `1153x46 ${foxBorder(46, "top")}`,
      "ornament-down": `1153x63 ${foxBorder(63, "bottom")}`,
    },
    paths: { logoPath: "78x100 /fox" },
  },
  "the-hanging-gardens": {
    screen: {
      land: "hills",
      sky: "#faf8ec",
      far: "#f0f1df",
      near: "#c6d6b0",
      from: 10,
      to: 97,
      rough: 4,
      on: { 0: "/palm-tree 9 5", 2: "/palm-tree + /fruit-tree 8 8", 4: "/palm-tree + /fruit-tree 7 10" },
    },
    logo: `100x77 ${hangingGardens}`,
    pictures: {
      "item-0": `73x100 card #8a6f4a ${terraces}`,
      "item-1": "100x97 disc #c25b7a /flowers",
      "item-2": "100x97 disc #4f8a45 /palm-tree",
      "item-3": "100x97 disc #7b5596 /grapes",
      "item-4": "100x99 fountain",
      "item-5": "98x100 peacock",
      "item-6": "84x100 /egyptian-urns #a8643c",
      "item-7": "100x97 disc #b98a3e /round-star",
    },
    ornaments: { leeves: `46x1024 ${vine(1024)}`, ornament: `4000x40 ${rosettes(4000, 40)}` },
  },
  "the-isle-of-cats": {
    ornaments: {
      borderLight: `24x1800 ${pawRibbon(1800, "#1b9fdc", "#ffffff")}`,
      borderDark: `24x1800 ${pawRibbon(1800, "#5f7682", "#e5e5e5")}`,
    },
  },
  "tiny-towns": {
    pictures: {
      "item-0": "154x95 /factory #55525c",
      "item-1": "122x100 /house #3a7f98",
      "item-2": "154x121 /church #c8711c",
      "item-3": "103x125 /beer-stein #4f7f3f",
      "item-4": "144x119 /drama-masks #b48a0c",
      "item-5": "82x78 /well #6f6a60",
      "item-6": "57x119 /obelisk #a3478a",
      "item-7": "138x138 /barn #a8452f",
      "item-8": `103x112 ${emptySquare} #5a6570`,
      sigmaIcon: "60x63 /village #182d3d",
    },
  },
  transmissions: {
    screen: {
      land: "hills",
      sky: "#427271",
      far: "#2f5b5b",
      near: "#16302f",
      from: 9,
      to: 98,
      rough: 3,
      on: { 0: "/radio-tower + /vintage-robot + /pine-tree 12 6" },
    },
    pictures: {
      "item-0": "293x97 robot + /vintage-robot #4d7a7b + /tracked-robot #4d7a7b",
      "item-1": "306x119 envelope + scroll",
      "item-2": "296x162 satellite-antenna + /radio-tower #4d7a7b",
      "item-3": "208x142 /factory #4d7a7b",
      "item-4": "310x130 plate #4d7a7b /check-mark + plate #4d7a7b /flag-objective",
      "item-5": "135x168 card #4d7a7b /round-star",
      "item-6": "292x134 gear + nut-and-bolt + battery",
      title: "299x78 TRANSMISSIONS@Dimbo-Regular #fcb515",
    },
  },
  undergrove: { logo: "137x70 brown-mushroom + mushroom" },
  virtu: { paths: { totalPath: "20x10 =@WalterTurncoat-Regular" } },
  vivarium: { paths: { logoPath: "66x100 dome /chameleon-glyph", totalPath: "79x100 Σ@Vollkorn-Bold" } },
  "waffle-time": { paths: { totalPath: "100x35 Total@LobsterTwo-Bold" } },
  "wild-space": { paths: { totalPath: "20x29 pen 5.5 17,3 3,3 10,14.5 3,26 17,26" } },
  wispwood: { logo: `137x134 ${wisp} #2f7f8a` },
};
