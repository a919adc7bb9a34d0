using QuarnMobile.Exceptions;
using QuarnMobile.Platform.Quit;
using static QuarnMobile.Exceptions.ExceptionInfo;

namespace QuarnMobile.PlatformOrvex.Quit;

public sealed class Quit : IQuit, IEvents, IModel, IController
{
    public const int FailureExitCode = -1;

    public event Action? onRequested;

    public IEvents events => this;
    public IModel model => this;
    public IController controller => this;
    public bool requested => request != null;
    public QuitRequest? request { get; private set; }

    public void Request() => RequestQuit(0, null);

    public void Request(string message) => Request(new ExceptionInfo(message, stackTrace: null, ReportStackTraceLength));

    public void Request(string message, Exception exception) => Request(new ExceptionInfo(message, exception, ReportStackTraceLength));

    public void Request(ExceptionInfo exceptionInfo) => RequestQuit(FailureExitCode, exceptionInfo);

    public void Request(string exceptionMessage, string stackTrace) => Request(new ExceptionInfo(exceptionMessage, stackTrace, ReportStackTraceLength));

    private void RequestQuit(int exitCode, ExceptionInfo? exceptionInfo)
    {
        if (requested)
            return;
        request = new QuitRequest(exitCode, exceptionInfo);
        onRequested?.Invoke();
    }
}
