/** Thrown when a request can't be fulfilled. The response then has `success: false` and this message. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status = 400,
  ) {
    super(message);
  }
}

export const signInAgain = () => new Refusal('เซสชั่นหมดอายุ กรุณาเข้าสู่ระบบใหม่อีกครั้ง', 401);
export const notFound = (what: string) => new Refusal(`ไม่พบ${what}`, 404);
