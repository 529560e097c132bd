// A browser has all that phones get here.
export {};
