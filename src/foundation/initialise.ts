import { initialise } from './startup';

// The entry imports this first: the shell's modules read the configuration as they load.
initialise();
