const password = 'Sandbox123!';

export const sampleAccounts = {
  /** Has never ordered. */
  customer: {
    sample: 'customer',
    id: 1001,
    email: 'jan@ostrel.example',
    password,
    firstName: 'Jan',
    lastName: 'Lipski',
    phone: '+48500100100',
    sexId: 1,
  },
  /** A club member with addresses, orders and resale items. */
  member: {
    sample: 'member',
    id: 1002,
    email: 'anna@ostrel.example',
    password,
    firstName: 'Anna',
    lastName: 'Wilk',
    phone: '+48500100200',
    sexId: 2,
  },
  /** Sees the developer aids. */
  staff: {
    sample: 'staff',
    id: 1003,
    email: 'ola@staff.ostrel.example',
    password,
    firstName: 'Ola',
    lastName: 'Sowa',
    phone: '+48500100300',
    sexId: 2,
  },
} as const;

export type SampleAccount = keyof typeof sampleAccounts;
