import type { ImageSourcePropType as Picture } from 'react-native';

/**
 * The app's own pictures by name, sources for the image element. Naming one here costs nothing:
 * its record is made when a screen first asks for it, and the file is read when it is drawn.
 * They are drawn in `art/`.
 */
export const images = {
  get somosCoop(): Picture {
    return require('../assets/imgs/somos-coop-logo.png');
  },
  get seloConsumidor(): Picture {
    return require('../assets/imgs/Marca-participo-do-consumidor.png');
  },
  get dadosNaoEncontrados(): Picture {
    return require('../assets/imgs/dados-nao-encontrados.png');
  },
  get iconesANS(): Picture {
    return require('../assets/imgs/icones-ans.png');
  },
  get fadeBGBottom(): Picture {
    return require('../assets/imgs/fade-bg-bottom.png');
  },
  get CorviaLogoPNG(): Picture {
    return require('../assets/imgs/logo/logo.png');
  },
  get logoLimpa(): Picture {
    return require('../assets/imgs/logo/logo-limpa.png');
  },
  get logoLimpaVerde(): Picture {
    return require('../assets/imgs/logo/logo-limpa-verde.png');
  },
  get stateEmpty(): Picture {
    return require('../assets/imgs/states/empty.png');
  },
  get stateError(): Picture {
    return require('../assets/imgs/states/error.png');
  },
  get stateSuccess(): Picture {
    return require('../assets/imgs/states/success.png');
  },
  get sosCorviaAmbulancia(): Picture {
    return require('../assets/imgs/sos-corvia/ambulancia.png');
  },
  get sosCorviaEnfermeira(): Picture {
    return require('../assets/imgs/sos-corvia/enfermeira.png');
  },
  get sosCorviaBalaoTexto(): Picture {
    return require('../assets/imgs/sos-corvia/balao-texto.png');
  },
  get apple(): Picture {
    return require('../assets/imgs/redes-sociais/apple.png');
  },
  get facebook(): Picture {
    return require('../assets/imgs/redes-sociais/facebook.png');
  },
  get google(): Picture {
    return require('../assets/imgs/redes-sociais/google.png');
  },
  get avatarTuli(): Picture {
    return require('../assets/imgs/chatbot/avatar-tuli.png');
  },
  get apresentacaoTuli(): Picture {
    return require('../assets/imgs/chatbot/apresentacao-tuli.png');
  },
  get iconEnviar(): Picture {
    return require('../assets/imgs/chatbot/icon-enviar.png');
  },
  get iconAnexo(): Picture {
    return require('../assets/imgs/chatbot/icon-anexo.png');
  },
  get btLiberacaoGuiaBg(): Picture {
    return require('../assets/imgs/liberacao-guias/bt-home-bg.png');
  },
  get iconeLiberacaoGuia(): Picture {
    return require('../assets/imgs/liberacao-guias/ico-guia.png');
  },
  get fadeBottomLiberacaoGuiaMsg(): Picture {
    return require('../assets/imgs/liberacao-guias/fade-bottom-msg.png');
  },
  get fotoGuia(): Picture {
    return require('../assets/imgs/liberacao-guias/foto-guia.png');
  },
  get guia(): Picture {
    return require('../assets/imgs/liberacao-guias/guia.jpg');
  },
  get markerSelected(): Picture {
    return require('../assets/imgs/map/marker-pin-selected.png');
  },
  get btEstacaoCorviaBg(): Picture {
    return require('../assets/imgs/estacao-corvia/bt-home-bg.png');
  },
  get bgCartaoVeltrina(): Picture {
    return require('../assets/imgs/cartao-veltrina/bg-veltrina.png');
  },
  get bgCartaoVeltrinaHome(): Picture {
    return require('../assets/imgs/cartao-veltrina/bg-veltrina-home.png');
  },
  get cartaoVeltrina(): Picture {
    return require('../assets/imgs/cartao-veltrina/veltrina.png');
  },
  get cartaoVeltrinaVerso(): Picture {
    return require('../assets/imgs/cartao-veltrina/veltrina-verso.png');
  },
  get documentoPositivacao(): Picture {
    return require('../assets/imgs/positivacao/documento.png');
  },
  get falhaNaConfirmacaoDeIdentidade(): Picture {
    return require('../assets/imgs/positivacao/falhaNaConfirmacaoDeIdentidade.png');
  },
  get avatarMasc(): Picture {
    return require('../assets/imgs/positivacao/avatar-masc.png');
  },
  get avatarFem(): Picture {
    return require('../assets/imgs/positivacao/avatar-fem.png');
  },
  get avatarUnissex(): Picture {
    return require('../assets/imgs/positivacao/avatar-unissex.png');
  },
  get backgroundBanner(): Picture {
    return require('../assets/imgs/banner/background.png');
  },
  get iconeBanner(): Picture {
    return require('../assets/imgs/banner/icone.png');
  },
  get boston(): Picture {
    return require('../assets/imgs/devices/boston.png');
  },
  get l1(): Picture {
    return require('../assets/imgs/devices/l1.png');
  },
  get m1(): Picture {
    return require('../assets/imgs/devices/m1.png');
  },
  get toquio(): Picture {
    return require('../assets/imgs/devices/toquio.png');
  },
  get balance(): Picture {
    return require('../assets/imgs/devices/balanca.png');
  },
  get bloodPessure(): Picture {
    return require('../assets/imgs/devices/pressao.png');
  },
  get glucometer(): Picture {
    return require('../assets/imgs/devices/glicosimetro.png');
  },
};
