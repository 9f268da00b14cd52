/**
 * Provides Spanish texts for connection and server errors, the main navigation and an offline
 * message. The error entries keep the title, desc and btn fields that the Polish infos entries
 * also use.
 */
export const spanish = {
  infos: {
    network_error: {
      title: 'Error de conexión de red',
      desc: 'Verifica la transmisión de datos móviles o la conexión de red WI-FI',
      btn: 'Intentar de nuevo',
    },
    server_error: {
      title: 'Pausa técnica',
      desc: 'Lo sentimos, actualmente se están realizando trabajos técnicos. Por favor, vuelve más tarde.',
      btn: 'Intenta de nuevo',
    },
  },
  nav: {
    home: 'Inicio',
    shop: 'Tienda',
    designers: 'Diseñadores',
    favs: 'Favoritos',
    cart: 'Carrito',
    user: 'Yo',
  },
  api: {
    error: {
      offline: 'La red no está disponible',
    },
  },
};
