/** The most common verbs, each in five forms: go, goes, went, gone, going. */
const forms = `
  ask asks asked asked asking, buy buys bought bought buying, call calls called called calling,
  clean cleans cleaned cleaned cleaning, come comes came come coming, cook cooks cooked cooked cooking,
  dance dances danced danced dancing, do does did done doing, drink drinks drank drunk drinking,
  drive drives drove driven driving, eat eats ate eaten eating, feel feels felt felt feeling,
  get gets got got getting, give gives gave given giving, go goes went gone going,
  have has had had having, help helps helped helped helping, know knows knew known knowing,
  learn learns learned learned learning, leave leaves left left leaving, like likes liked liked liking,
  listen listens listened listened listening, live lives lived lived living, love loves loved loved loving,
  make makes made made making, meet meets met met meeting, need needs needed needed needing,
  play plays played played playing, read reads read read reading, run runs ran run running,
  say says said said saying, see sees saw seen seeing, sing sings sang sung singing,
  sleep sleeps slept slept sleeping, speak speaks spoke spoken speaking, stay stays stayed stayed staying,
  study studies studied studied studying, swim swims swam swum swimming, take takes took taken taking,
  talk talks talked talked talking, teach teaches taught taught teaching, tell tells told told telling,
  think thinks thought thought thinking, travel travels traveled traveled traveling,
  try tries tried tried trying, visit visits visited visited visiting, wait waits waited waited waiting,
  walk walks walked walked walking, want wants wanted wanted wanting, watch watches watched watched watching,
  work works worked worked working, write writes wrote written writing
`;

export const verbs = forms.split(',').map((line) => {
  const [base, third, past, participle, gerund] = line.trim().split(' ');
  return { base, third, past, participle, gerund };
});
