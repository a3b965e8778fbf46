export type ContactDetails = { name: string; email: string; whatsappPhone: string; phone: string };

declare module '@/navigation/route-params' {
  interface RouteParams {
    ProfileInfoSetup:
      | {
          data?: Partial<ContactDetails>;
          authToken?: string;
          refreshDetails?: () => void;
          /** 1 edits the contact details; 2 is the first step of the set-up. */
          mode?: 1 | 2;
          type?: string;
        }
      | undefined;
  }
}
