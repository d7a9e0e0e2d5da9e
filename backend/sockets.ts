/** One open chat, whoever carries it: the web server or a test. */
export interface Connection {
  path: string;
  send(text: string): void;
  close(code?: number): void;
}

export interface SocketCommand {
  /** Path of the chats that are meant, or its beginning. */
  socket: string;
  send?: unknown;
  close?: number;
  /** How many of the next connections are refused; true means one. */
  refuse?: number | boolean;
}

export class Sockets {
  private readonly open = new Set<Connection>();
  private readonly refusals = new Map<string, number>();

  /** Whether a test wants the next connection turned away. */
  refuses(path: string): boolean {
    for (const [refused, left] of this.refusals) {
      if (left > 0 && path.startsWith(refused)) {
        this.refusals.set(refused, left - 1);
        return true;
      }
    }
    return false;
  }

  connect(connection: Connection) {
    this.open.add(connection);
  }

  disconnect(connection: Connection) {
    this.open.delete(connection);
  }

  command({ socket, send, close, refuse }: SocketCommand) {
    if (refuse) this.refusals.set(socket, Number(refuse));
    for (const connection of [...this.open].filter((each) => each.path.startsWith(socket))) {
      if (send !== undefined) {
        connection.send(typeof send === 'string' ? send : JSON.stringify(send));
      }
      if (close !== undefined) connection.close(close);
    }
  }

  reset() {
    for (const connection of this.open) connection.close();
    this.open.clear();
    this.refusals.clear();
  }
}
