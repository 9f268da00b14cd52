/*
 * Declares what the error boundary takes from the rest of the app, a way to report and a notice to
 * show, both provided through a port.
 */
import type { ComponentType, ErrorInfo } from 'react';
import { createPort } from '@/utils/ports/createPort';

/**
 * The literal types fix the texts and the icon; only the button's action is left to the boundary.
 */
export type ErrorNoticeProps = {
  info: 'error.error';
  icon: 'info.network_error';
  isError: true;
  buttonText: 'actions.back';
  onButtonPress(): void;
};

export const errorBoundaryPort = createPort<{
  /** Dispatches the API's error report. */
  report(record: { error: unknown; errorInfo: ErrorInfo }): unknown;
  WholeScreenInfo: ComponentType<ErrorNoticeProps>;
}>('ui.errorBoundary');
