/** What a refusal such as "SEG-49: Código inválido" says, without its code. */
export const reasonIn = (message: string) => message.split(':')[1]?.trimStart();
