import { initialise } from './startup';

// The entry file imports this first, because the shell's modules read the configuration as they
// load.
initialise();
