process.env.SCENARIO_BROWSER = 'firefox';
require('./scenario-worker');
