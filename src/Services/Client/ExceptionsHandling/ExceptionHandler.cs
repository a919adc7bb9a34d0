using Client.Services.LastExceptionRepository;
using Client.Services.PatternsMatcher;
using QuarnMobile.Exceptions;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.PlatformOrvex.LogErrors;
using QuarnMobile.Processes;

namespace Client.ExceptionsHandling;

public interface IExceptionHandlerSelector
{
    /// <summary>Until then a failure ends the game, so that it can't restart for ever.</summary>
    void AllowApplicationRestart();
}

public interface IExceptionHandler
{
    void HandleException(Exception exception);
    void HandleException(string message, string stackTrace);
}

/// <summary>Where every failure ends that no flow handles. The first of a run is kept for the next start and finishes the run.</summary>
public sealed class ExceptionHandler(
    LastExceptionRepository lastExceptionRepository,
    ILogger logger,
    QuarnMobile.Platform.Restart.IController platformRestart,
    QuarnMobile.Platform.Quit.IController platformQuit,
    PatternsMatcher ignoreExceptionMessagesPatternsMatcher,
    TimeProvider clock)
    : IExceptionHandlerSelector, IDefaultExceptionHandler, QuarnMobile.Network.Utilities.IExceptionHandler, IExceptionHandler, ILogMessagesHandler
{
    private bool _applicationRestartAllowed;
    private bool _sessionFinished;

    public void AllowApplicationRestart() => _applicationRestartAllowed = true;

    public void OnException(Exception exception) => HandleException(exception);

    public void Handle(string logString, string stackTrace) => HandleException(logString, stackTrace);

    public void HandleException(Exception exception)
    {
        if (IsIgnored(exception.Message))
            return;
        logger.Log(Severity.Error, new LogData(exception));
        lastExceptionRepository.Set(clock.GetUtcNow().UtcDateTime, exception);
        FinishSession();
    }

    public void HandleException(string message, string stackTrace)
    {
        if (IsIgnored(message))
            return;
        logger.Log(Severity.Error, new LogData(new ExceptionInfo(message, stackTrace, ExceptionInfo.ReportStackTraceLength)));
        lastExceptionRepository.SetUnknown(clock.GetUtcNow().UtcDateTime, message, stackTrace);
        FinishSession();
    }

    private bool IsIgnored(string message) => _sessionFinished || ignoreExceptionMessagesPatternsMatcher.IsMatch(message);

    private void FinishSession()
    {
        // first, for the request stops the game at once, and what fails then must not replace the cause
        _sessionFinished = true;
        if (_applicationRestartAllowed)
            platformRestart.Request();
        else
            platformQuit.Request("The game failed before it could restart");
    }
}
