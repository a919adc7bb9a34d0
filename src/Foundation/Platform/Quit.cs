using QuarnMobile.Exceptions;

namespace QuarnMobile.Platform.Quit;

public sealed record QuitRequest(int exitCode, ExceptionInfo? exceptionInfo);

public interface IQuit
{
    IEvents events { get; }
    IModel model { get; }
    IController controller { get; }
}

public interface IEvents
{
    event Action? onRequested;
}

public interface IModel
{
    bool requested { get; }
    QuitRequest? request { get; }
}

/// <summary>Only the first request counts. One that names a failure ends the game with exit code -1.</summary>
public interface IController
{
    void Request();
    void Request(string message);
    void Request(string message, Exception exception);
    void Request(ExceptionInfo exceptionInfo);
    void Request(string exceptionMessage, string stackTrace);
}
