/** The link of a password reset is as good as the password: what opens this path keeps its query out of the address. */
export const opensPasswordReset = (path: string) =>
  /\/account\/(resetpassword|passwordreset)\/?$/i.test(path);
