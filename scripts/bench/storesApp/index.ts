/*
 * Makes the stores global variables, through which `timesToWrite` reaches them.
 */
import { rootStore } from '#/stores/rootStore';

Object.assign(globalThis, rootStore);
