/** The simulated phone's camera. A reader asks when it is shown. */
export const simulatedCamera = { allowed: true };
