import type { upcomingAppointmentDataParsing } from '@/helpers/market/buyer-records';
import type { Appointment } from '@/network/operations/buyer-actions';

export type ShownAppointment = ReturnType<typeof upcomingAppointmentDataParsing<Appointment>>;

declare module '@/navigation/route-params' {
  interface RouteParams {
    AppointmentViewScreen: { data: ShownAppointment };
  }
}
