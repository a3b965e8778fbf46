export type DemoAccount = {
  id: string;
  firstName: string;
  lastName: string;
  /** With the country's code, without "+". */
  phone: string;
  email: string;
  /** Car ids, newest first. */
  favourites: number[];
};

/** The accounts that exist at every start. */
export const demoAccounts = {
  uae: {
    buyer: {
      id: '101',
      firstName: 'Layla',
      lastName: 'Haddad',
      phone: '971500000101',
      email: 'layla@rovendix.example',
      favourites: [10_012, 10_011, 10_001],
    },
    seller: {
      id: '102',
      firstName: 'Omar',
      lastName: 'Nasser',
      phone: '971500000102',
      email: 'omar@rovendix.example',
      favourites: [],
    },
  },
  ksa: {
    buyer: {
      id: '201',
      firstName: 'Noura',
      lastName: 'Salem',
      phone: '966500000201',
      email: 'noura@rovendix.example',
      favourites: [20_012, 20_011, 20_001],
    },
    seller: {
      id: '202',
      firstName: 'Fahad',
      lastName: 'Mansour',
      phone: '966500000202',
      email: 'fahad@rovendix.example',
      favourites: [],
    },
  },
} satisfies Record<string, Record<string, DemoAccount>>;

/** The user as a sign-in delivers it. */
export type DemoSession = Pick<DemoAccount, 'firstName' | 'lastName' | 'phone' | 'email'> & {
  token: string;
  userID: string;
  userRoles: { role_id: number }[];
  userDetails: { alternatePhone: string };
};

async function control<Reply>(origin: string, path: string, { phone }: DemoAccount): Promise<Reply> {
  const reply = await fetch(`${origin}_control/${path}`, { method: 'POST', body: JSON.stringify({ phone }) });
  if (!reply.ok) throw new Error(`_control/${path} answered ${reply.status}: ${await reply.text()}`);
  return (await reply.json()) as Reply;
}

/** Signs the account in at the local backend, without a code. */
export const openSession = (origin: string, account: DemoAccount) =>
  control<DemoSession>(origin, 'sessions', account);

/** A link that signs the account in once, as the backend would send it by e-mail. */
export const createMagicLink = (origin: string, account: DemoAccount) =>
  control<{ token: string; url: string }>(origin, 'magic-links', account);
