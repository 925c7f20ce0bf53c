// One entry a game. Sizes are those that its sheet gives the picture or path.
export default {};
