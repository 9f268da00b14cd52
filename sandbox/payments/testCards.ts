/** For the app's own card form. Any other valid number is charged at once, too. */
export const testCards = {
  approved: '4242424242424242',
  declined: '4000000000000002',
  needs3DS: '4000000000003220',
};
