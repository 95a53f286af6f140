/*
 * Fetches the contact questions and sends a filled-in form. The form's type becomes the path, and
 * its text values and files travel separately in one multipart request.
 */
import type { Config } from "@core/configuration/configuration";
import type { QuestionsAnswer } from "@core/contact/types";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function contactcenter(config: Config) {
  const api = createApiForEndpoint("/contactcenter", "v2", config);
  return {
    getContactCenterQuestions: () => api.get<QuestionsAnswer | undefined>(""),
    postFormData: (type: string, data: Record<string, string>, files: Record<string, File>) =>
      api.post(`/${type}`, { multipart: true, data, files }),
  };
}
