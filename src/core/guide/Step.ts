/** How far the player has come in the lessons. The saved game holds the number; each step waits for what its name says. */
export enum Step {
  // The opening
  arrival = 1,
  firstWords = 2,
  sweep = 3,
  cleanStreet = 4,
  firstSign = 5,
  firstStall = 6,
  firstOrder = 7,
  hurryCook = 8,
  firstPayment = 9,
  thanks = 10,
  firstTask = 11,
  openingOver = 12,

  // Research of a recipe
  researchNews = 101,
  recipeBook = 102,
  researchButton = 103,
  dishChoice = 104,
  dish = 105,
  dishTalk = 106,
  firstIngredient = 107,
  secondIngredient = 108,
  research = 109,
  researched = 110,
  researchOver = 201,

  // Hearts, and what they are for
  heartBox = 202,
  hearts = 203,
  heartsTaken = 204,
  heartsNews = 205,
  recipe = 206,
  raiseRecipe = 207,
  recipeRaised = 208,
  recipePraise = 209,
  recipeOver = 210,

  // The cutting station
  missingPlate = 301,
  cuttingTalk = 302,
  cutting = 303,
  raiseCutting = 304,
  cuttingRaised = 305,
  cuttingOver = 306,

  // Ghosts on the street, and the first fight
  ghosts = 501,
  ghostsCaught = 502,
  managerAttacks = 503,
  managerFalls = 504,
  managerWakes = 506,
  firstGear = 507,
  firstGearReward = 508,
  adventure = 509,
  firstFight = 510,
  firstSkill = 511,
  fight = 512,
  fightReward = 513,
  heroLevel = 514,
  firstPot = 515,
  potPiece = 516,
  heroPower = 517,
  powerTalk = 518,
  nextFight = 519,
  adventureOver = 520,

  // The treasure hunt
  huntNews = 601,
  treasures = 602,
  hunt = 603,
  dig = 604,
  find = 605,
  findShown = 606,
  closeFind = 607,
  leaveHunt = 608,
  huntTalk = 609,
  huntOver = 610,

  // Events of the guests
  eventNews = 701,
  events = 702,
  eventReward = 703,
  eventsOver = 704,

  // The washing place
  stoppedBelt = 801,
  hurryWashing = 802,
  washingOver = 803,

  // The shopkeepers
  keeperNews = 901,
  keeperTalk = 902,
  keepers = 903,
  keepersOpen = 904,
  keeperSkill = 905,
  keeperValues = 906,
  keeperPlace = 907,
  keeperShift = 908,
  leaveKeepers = 909,
  keeperPraise = 910,
  keepersOver = 911,

  // The market's challenge
  challengeWelcome = 1001,
  challengeCombo = 1002,
  challengeTool = 1003,
  challengeShown = 1004,
  challengeThree = 1005,
  challengeRating = 1006,
  challengeDrag = 1007,
  challengeOver = 1008,

  // The chefs
  chefNews = 8801,
  chefs = 8802,
  chefChange = 8803,
  chefSkin = 8804,
  chefUse = 8805,
  chefClose = 8806,
  chefsOver = 8807,
}
