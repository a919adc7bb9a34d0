using Orvex;
using QuarnMobile.Exceptions;
using QuarnMobile.Platform.Quit;

namespace QuarnMobile.PlatformOrvex.LogErrors;

public interface ILogMessagesHandler
{
    void Handle(string logString, string stackTrace);
}

public interface ILogErrorsCatcher
{
    void SetLogMessagesHandler(ILogMessagesHandler logMessagesHandler);
}

/// <summary>Passes on the exceptions and assertions in the engine's log. While nobody can take them, they end the game.</summary>
public sealed class LogErrorsCatcher : ILogErrorsCatcher, IDisposable
{
    private readonly Engine _engine;
    private readonly IController _quitController;
    private readonly IModel _quitModel;
    private ILogMessagesHandler? _logMessagesHandler;

    public LogErrorsCatcher(Engine engine, IController quitController, IModel quitModel)
    {
        (_engine, _quitController, _quitModel) = (engine, quitController, quitModel);
        engine.log.onLine += OnLine;
    }

    public void SetLogMessagesHandler(ILogMessagesHandler logMessagesHandler) => _logMessagesHandler = logMessagesHandler;

    public void Dispose() => _engine.log.onLine -= OnLine;

    private void OnLine(LogLine line)
    {
        if (line.kind != LogKind.Exception)
            return;
        if (_logMessagesHandler == null)
        {
            Quit(new ExceptionInfo(line.text, line.stackTrace, ExceptionInfo.ReportStackTraceLength));
            return;
        }
        try
        {
            _logMessagesHandler.Handle(line.text, line.stackTrace);
        }
        catch (Exception exception)
        {
            Quit(new ExceptionInfo(exception, ExceptionInfo.ReportStackTraceLength));
        }
    }

    private void Quit(ExceptionInfo exceptionInfo)
    {
        if (_quitModel.requested)
            _engine.log.Error(OrvexLogDriver.FormatExceptionInfo(exceptionInfo, _engine.device));
        else
            _quitController.Request(exceptionInfo);
    }
}
