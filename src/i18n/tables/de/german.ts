/**
 * Holds the German texts for network and server errors, the navigation and the offline message. It
 * has no `actions` group, which is why the export test can expect null for `actions.add_to_cart`
 * in the German file.
 */
export const german = {
  infos: {
    network_error: {
      title: 'Fehler bei der Netzwerkverbindung',
      desc: 'Überprüfen Sie die mobile Datenübertragung oder die WI-FI-Netzwerkverbindung',
      btn: 'Erneut versuchen',
    },
    server_error: {
      title: 'Technische Pause',
      desc: 'Entschuldigung, derzeit werden technische Arbeiten durchgeführt. Bitte kommen Sie später wieder.',
      btn: 'Erneut versuchen',
    },
  },
  nav: {
    home: 'Startseite',
    shop: 'Shop',
    designers: 'Designer',
    favs: 'Favoriten',
    cart: 'Warenkorb',
    user: 'Ich',
  },
  api: {
    error: {
      offline: 'Netzwerk ist nicht verfügbar',
    },
  },
};
