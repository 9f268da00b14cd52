/**
 * Portuguese texts for failure screens, the main navigation and the offline error. A key that is
 * absent here falls back to the English text, so the table can stay partial.
 */
export const portuguese = {
  infos: {
    network_error: {
      title: 'Erro de conexão de rede',
      desc: 'Verifique a transmissão de dados móveis ou a conexão com a rede WI-FI.',
      btn: 'Tente novamente',
    },
    server_error: {
      title: 'Pausa técnica',
      desc: 'Desculpe, atualmente estão em andamento trabalhos técnicos. Por favor, volte mais tarde.',
      btn: 'Tente novamente',
    },
  },
  nav: {
    home: 'Início',
    shop: 'Loja',
    designers: 'Designers',
    favs: 'Favoritos',
    cart: 'Carrinho',
    user: 'Eu',
  },
  api: {
    error: {
      offline: 'Rede não disponível',
    },
  },
};
