// Phones mark by themselves what a keyboard is on.
export {};
