/**
 * Lists the Polish towns that the sandbox knows, with their position, and the street names that
 * they share. The data is kept as compact rows, which are turned into named fields once, when the
 * module loads.
 */
export type Town = {
  code: string;
  name: string;
  /**
   * The first two digits of the town's postal codes, as a number. Warszawa's 00 is 0, so it needs
   * padding to be shown.
   */
  postCode: number;
  latitude: number;
  longitude: number;
  lockers: number;
};

/**
 * The columns are told apart by position alone, so two swapped numbers would still compile.
 */
const TOWNS: [
  code: string,
  name: string,
  postCode: number,
  latitude: number,
  longitude: number,
  lockers: number,
][] = [
  ['WAW', 'Warszawa', 0, 52.2297, 21.0122, 700],
  ['KRA', 'Kraków', 30, 50.0647, 19.945, 380],
  ['WRO', 'Wrocław', 50, 51.1079, 17.0385, 320],
  ['LOD', 'Łódź', 90, 51.7592, 19.456, 300],
  ['POZ', 'Poznań', 60, 52.4064, 16.9252, 280],
  ['GDA', 'Gdańsk', 80, 54.352, 18.6466, 220],
  ['SZC', 'Szczecin', 70, 53.4285, 14.5528, 180],
  ['LUB', 'Lublin', 20, 51.2465, 22.5684, 160],
  ['BYD', 'Bydgoszcz', 85, 53.1235, 18.0084, 150],
  ['BIA', 'Białystok', 15, 53.1325, 23.1688, 140],
  ['KAT', 'Katowice', 40, 50.2649, 19.0238, 140],
  ['RZE', 'Rzeszów', 35, 50.0412, 21.9991, 100],
  ['KIE', 'Kielce', 25, 50.8661, 20.6286, 80],
  ['OLS', 'Olsztyn', 10, 53.7784, 20.4801, 80],
  ['ZGO', 'Zielona Góra', 65, 51.9356, 15.5062, 60],
  ['SOP', 'Sopot', 81, 54.4416, 18.5601, 24],
  ['ZAK', 'Zakopane', 34, 49.2992, 19.9496, 16],
];

export const towns = TOWNS.map(
  ([code, name, postCode, latitude, longitude, lockers]): Town => ({
    code,
    name,
    postCode,
    latitude,
    longitude,
    lockers,
  }),
);

/** Every town has these. */
export const streetNames = [
  'Mokotowska',
  'Marszałkowska',
  'Długa',
  'Floriańska',
  'Piękna',
  'Królewska',
  'Ogrodowa',
  'Lipowa',
  'Krucza',
  'Wspólna',
  'Słoneczna',
  'Mickiewicza',
  'Kościuszki',
  'Parkowa',
];
