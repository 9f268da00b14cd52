import { createContext } from 'react';

/** The id of the screen or overlay being drawn. A top-bar widget sees its screen's. */
export const ComponentIdContext = createContext<string | undefined>(undefined);
