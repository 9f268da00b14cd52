import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { css } from '@/styles/css';
import { quietly } from '@/utils/async/callbacks';
import { errorBoundaryPort } from './ports';

function ErrorNotice() {
  const { WholeScreenInfo } = errorBoundaryPort.get();
  return (
    <View style={css.flex1}>
      <WholeScreenInfo
        isError
        info="error.error"
        icon="info.network_error"
        buttonText="actions.back"
        onButtonPress={() => quietly(() => NavigationService.prev())}
      />
    </View>
  );
}

/** Reports a failure to draw its content, and shows a notice in its place from then on. */
export class ReportingBoundary extends Component<{ children?: ReactNode }, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError(error: unknown) {
    // With no notice to show, the real failure is of more use further up than a missing port.
    if (!errorBoundaryPort.peek()) throw error;
    return { hasError: true };
  }

  override componentDidCatch(error: unknown, errorInfo: ErrorInfo) {
    // Whatever goes wrong while reporting must not take the notice down too.
    void quietly(() => errorBoundaryPort.get().report({ error, errorInfo }));
    void quietly(() =>
      crashReporter.notify(error, {
        metadata: { handled_error_info: { componentStack: errorInfo.componentStack } },
      }),
    );
  }

  override render() {
    return this.state.hasError ? <ErrorNotice /> : this.props.children;
  }
}

/** Guards the component always or, given names, whenever one of those props is passed with any value. */
export function withErrorBoundary<Props extends object>(
  Wrapped: ComponentType<Props>,
  reportingProps: (keyof Props)[] = [],
) {
  function Guarded(props: Props) {
    const shouldReport =
      reportingProps.length === 0 || reportingProps.some((name) => props[name] !== undefined);
    const content = <Wrapped {...props} />;
    return shouldReport ? <ReportingBoundary>{content}</ReportingBoundary> : content;
  }
  Guarded.displayName = `withErrorBoundary<${Wrapped.displayName || Wrapped.name || 'Component'}>`;
  return Guarded;
}
