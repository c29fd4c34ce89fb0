// Phones have no page to set up. See setUp.web.ts.
export {};
