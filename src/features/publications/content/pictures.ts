import { addressOf } from '@/core/http';

/** The back end sends the path with a slash in front, or without. */
export const pictureAddress = (imagem: string) =>
  addressOf(`singular/${imagem.replace(/^\/+/, '')}`);
