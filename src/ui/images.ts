import { type ImageSourcePropType, PixelRatio } from 'react-native';

type Picture = ImageSourcePropType;

/**
 * The app's own pictures by name, sources for the image element. Naming one here costs nothing:
 * its record is made when a screen first asks for it, and the file is read when it is drawn.
 * They are drawn in `art/`.
 */
export const images = {
  get somosCoop(): Picture {
    return dense(require('../assets/imgs/somos-coop-logo.png'));
  },
  get seloConsumidor(): Picture {
    return dense(require('../assets/imgs/Marca-participo-do-consumidor.png'));
  },
  get dadosNaoEncontrados(): Picture {
    return dense(require('../assets/imgs/dados-nao-encontrados.png'));
  },
  get iconesANS(): Picture {
    return dense(require('../assets/imgs/icones-ans.png'));
  },
  get fadeBGBottom(): Picture {
    return dense(require('../assets/imgs/fade-bg-bottom.png'));
  },
  get CorviaLogoPNG(): Picture {
    return dense(require('../assets/imgs/logo/logo.png'));
  },
  get logoLimpa(): Picture {
    return dense(require('../assets/imgs/logo/logo-limpa.png'));
  },
  get logoLimpaVerde(): Picture {
    return dense(require('../assets/imgs/logo/logo-limpa-verde.png'));
  },
  get logoEntrada(): Picture {
    return dense(require('../assets/imgs/logo/logo-entrada.png'));
  },
  get simboloFundo(): Picture {
    return dense(require('../assets/imgs/logo/simbolo-fundo.png'));
  },
  get stateEmpty(): Picture {
    return dense(require('../assets/imgs/states/empty.png'));
  },
  get stateError(): Picture {
    return dense(require('../assets/imgs/states/error.png'));
  },
  get stateSuccess(): Picture {
    return dense(require('../assets/imgs/states/success.png'));
  },
  get sosCorviaAmbulancia(): Picture {
    return dense(require('../assets/imgs/sos-corvia/ambulancia.png'));
  },
  get sosCorviaEnfermeira(): Picture {
    return dense(require('../assets/imgs/sos-corvia/enfermeira.png'));
  },
  get sosCorviaBalaoTexto(): Picture {
    return dense(require('../assets/imgs/sos-corvia/balao-texto.png'));
  },
  get apple(): Picture {
    return dense(require('../assets/imgs/redes-sociais/apple.png'));
  },
  get facebook(): Picture {
    return dense(require('../assets/imgs/redes-sociais/facebook.png'));
  },
  get google(): Picture {
    return dense(require('../assets/imgs/redes-sociais/google.png'));
  },
  get avatarTuli(): Picture {
    return dense(require('../assets/imgs/chatbot/avatar-tuli.png'));
  },
  get apresentacaoTuli(): Picture {
    return dense(require('../assets/imgs/chatbot/apresentacao-tuli.png'));
  },
  get iconEnviar(): Picture {
    return dense(require('../assets/imgs/chatbot/icon-enviar.png'));
  },
  get iconAnexo(): Picture {
    return dense(require('../assets/imgs/chatbot/icon-anexo.png'));
  },
  get btLiberacaoGuiaBg(): Picture {
    return dense(require('../assets/imgs/liberacao-guias/bt-home-bg.png'));
  },
  get iconeLiberacaoGuia(): Picture {
    return dense(require('../assets/imgs/liberacao-guias/ico-guia.png'));
  },
  get fadeBottomLiberacaoGuiaMsg(): Picture {
    return dense(require('../assets/imgs/liberacao-guias/fade-bottom-msg.png'));
  },
  get fotoGuia(): Picture {
    return dense(require('../assets/imgs/liberacao-guias/foto-guia.png'));
  },
  get guia(): Picture {
    return dense(require('../assets/imgs/liberacao-guias/guia.jpg'));
  },
  get marker(): Picture {
    return dense(require('../assets/imgs/map/marker-pin.png'));
  },
  get markerSelected(): Picture {
    return dense(require('../assets/imgs/map/marker-pin-selected.png'));
  },
  get btEstacaoCorviaBg(): Picture {
    return dense(require('../assets/imgs/estacao-corvia/bt-home-bg.png'));
  },
  get bgCartaoVeltrina(): Picture {
    return dense(require('../assets/imgs/cartao-veltrina/bg-veltrina.png'));
  },
  get bgCartaoVeltrinaHome(): Picture {
    return dense(require('../assets/imgs/cartao-veltrina/bg-veltrina-home.png'));
  },
  get cartaoVeltrina(): Picture {
    return dense(require('../assets/imgs/cartao-veltrina/veltrina.png'));
  },
  get cartaoVeltrinaVerso(): Picture {
    return dense(require('../assets/imgs/cartao-veltrina/veltrina-verso.png'));
  },
  get documentoPositivacao(): Picture {
    return dense(require('../assets/imgs/positivacao/documento.png'));
  },
  get falhaNaConfirmacaoDeIdentidade(): Picture {
    return dense(require('../assets/imgs/positivacao/falhaNaConfirmacaoDeIdentidade.png'));
  },
  get avatarMasc(): Picture {
    return dense(require('../assets/imgs/positivacao/avatar-masc.png'));
  },
  get avatarFem(): Picture {
    return dense(require('../assets/imgs/positivacao/avatar-fem.png'));
  },
  get avatarUnissex(): Picture {
    return dense(require('../assets/imgs/positivacao/avatar-unissex.png'));
  },
  get backgroundBanner(): Picture {
    return dense(require('../assets/imgs/banner/background.png'));
  },
  get iconeBanner(): Picture {
    return dense(require('../assets/imgs/banner/icone.png'));
  },
  get btAppViboBg(): Picture {
    return dense(require('../assets/imgs/app-vibo/bt-home-bg.png'));
  },
  get btAppViboBaixarBg(): Picture {
    return dense(require('../assets/imgs/app-vibo/bg-botao.png'));
  },
  get appViboTitle(): Picture {
    return dense(require('../assets/imgs/app-vibo/title.png'));
  },
  get appViboHistorico(): Picture {
    return dense(require('../assets/imgs/app-vibo/icone-historico.png'));
  },
  get appViboGrafico(): Picture {
    return dense(require('../assets/imgs/app-vibo/icone-grafico.png'));
  },
  get appViboCuidadores(): Picture {
    return dense(require('../assets/imgs/app-vibo/icone-cuidadores.png'));
  },
  get appViboMedicamentos(): Picture {
    return dense(require('../assets/imgs/app-vibo/icone-medicamentos.png'));
  },
  get boston(): Picture {
    return dense(require('../assets/imgs/devices/boston.png'));
  },
  get l1(): Picture {
    return dense(require('../assets/imgs/devices/l1.png'));
  },
  get m1(): Picture {
    return dense(require('../assets/imgs/devices/m1.png'));
  },
  get toquio(): Picture {
    return dense(require('../assets/imgs/devices/toquio.png'));
  },
  get balance(): Picture {
    return dense(require('../assets/imgs/devices/balanca.png'));
  },
  get bloodPessure(): Picture {
    return dense(require('../assets/imgs/devices/pressao.png'));
  },
  get glucometer(): Picture {
    return dense(require('../assets/imgs/devices/glicosimetro.png'));
  },
};

const DENSEST = 3;

/**
 * Phones get a number here and choose the file for their screen by themselves. A browser gets the
 * address of the plainest one; the denser ones lie beside it.
 */
export function dense(picture: number | { uri?: string }): Picture {
  const density = Math.min(Math.ceil(PixelRatio.get()), DENSEST);
  if (typeof picture === 'number' || !picture.uri || density === 1) return picture;
  return { ...picture, uri: picture.uri.replace(/(\.\w+)$/, `@${density}x$1`) };
}
