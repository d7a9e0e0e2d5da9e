type Listed = [bairro: string, logradouro: string, latitude: number, longitude: number];

const city = (nome: string, uf: string, codigo: number, ddd: string, listed: Listed[]) =>
  listed.map(([bairro, logradouro, latitude, longitude]) => ({
    bairro,
    logradouro,
    latitude,
    longitude,
    ddd,
    municipio: { nome, uf, codigo },
  }));

/** Where providers have their rooms. */
export const districts = {
  vitoria: city('Vitória', 'ES', 3205309, '27', [
    ['PRAIA DO CANTO', 'RUA DAS GAIVOTAS', -20.2985, -40.2945],
    ['SANTA LÚCIA', 'AVENIDA DOS IPÊS', -20.3035, -40.3005],
    ['BENTO FERREIRA', 'RUA DO ESTALEIRO', -20.3145, -40.3075],
    ['ENSEADA DO SUÁ', 'AVENIDA DO FAROL', -20.3135, -40.2915],
    ['CENTRO', 'RUA DA ALFÂNDEGA', -20.3185, -40.3365],
    ['JARDIM DA PENHA', 'RUA DAS ACÁCIAS', -20.2845, -40.2965],
    ['JARDIM CAMBURI', 'RUA DOS COQUEIROS', -20.2595, -40.2685],
    ['MARUÍPE', 'AVENIDA DO HORTO', -20.2965, -40.3185],
    ['JUCUTUQUARA', 'RUA DA PEDREIRA', -20.3085, -40.3205],
  ]),
  vilaVelha: city('Vila Velha', 'ES', 3205200, '27', [
    ['ITAPOÃ', 'RUA DOS PESCADORES', -20.3535, -40.2905],
    ['PRAIA DA COSTA', 'AVENIDA DAS CASTANHEIRAS', -20.3365, -40.2855],
    ['GLÓRIA', 'RUA DAS COSTUREIRAS', -20.3355, -40.3055],
  ]),
  cariacica: city('Cariacica', 'ES', 3201308, '27', [
    ['CAMPO GRANDE', 'AVENIDA DA ESTAÇÃO', -20.3395, -40.3865],
    ['ITACIBÁ', 'RUA DO MOINHO', -20.3205, -40.3775],
  ]),
  serra: city('Serra', 'ES', 3205002, '27', [
    ['LARANJEIRAS', 'AVENIDA CENTRAL', -20.1965, -40.2555],
  ]),
  linhares: city('Linhares', 'ES', 3203205, '27', [['CENTRO', 'RUA DA LAGOA', -19.3945, -40.0645]]),
  colatina: city('Colatina', 'ES', 3201506, '27', [['CENTRO', 'RUA DA PONTE', -19.5385, -40.6305]]),
  saoMateus: city('São Mateus', 'ES', 3204906, '27', [
    ['CENTRO', 'RUA DO PORTO', -18.7195, -39.8565],
  ]),
  londrina: city('Londrina', 'PR', 4113700, '43', [['CENTRO', 'RUA DO CAFÉ', -23.3105, -51.1625]]),
  maringa: city('Maringá', 'PR', 4115200, '44', [['CENTRO', 'RUA DO BOSQUE', -23.4205, -51.9335]]),
  curitiba: city('Curitiba', 'PR', 4106902, '41', [
    ['BATEL', 'RUA LAPA', -25.4415, -49.2875],
    ['CENTRO', 'RUA QUINZE', -25.4305, -49.2705],
    ['CABRAL', 'RUA DOS PINHEIROS', -25.4075, -49.2515],
  ]),
  saoBentoDoSul: city('São Bento do Sul', 'SC', 4215802, '47', [
    ['CENTRO', 'RUA DAS HORTÊNSIAS', -26.2505, -49.3785],
  ]),
};

export type District = (typeof districts.vitoria)[number];
