using Client.ExceptionsHandling;
using Client.PlatformOrvex;
using Client.Services.LastExceptionRepository;
using Client.Services.PatternsMatcher;
using Client.Services.SdkExceptionsHandling;
using QuarnMobile.ErrorsHandling;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;
using QuarnMobile.PlatformOrvex.Quit;
using QuarnMobile.PlatformOrvex.Restart;
using MatchCodes = Common.Matches.IConnection.DisconnectCodes;
using PlayerCodes = Common.Players.IConnection.DisconnectCodes;

namespace Services.Tests.Client.ExceptionsHandling;

public sealed class ExceptionPolicyTests : IDisposable, ILogger
{
    private const int Build = 12;

    private readonly TemporaryStorage _device = new();
    private readonly Quit _quit = new();
    private readonly Restart _restart = new();
    private readonly List<string?> _logged = [];
    private readonly ExceptionHandler _handler;

    public ExceptionPolicyTests() =>
        _handler = new ExceptionHandler(NextStart(), this, _restart, _quit, new PatternsMatcher(["harmless"]), TimeProvider.System);

    public static TheoryData<Exception, bool> reports => new()
    {
        { new InvalidOperationException(), true },
        { new ClientIsOlderException(), false },
        { new RequestTimeOutException(), false },
        { new PlayerCodes.NoErrorDisconnectException(), true },
        { new PlayerCodes.BannedDisconnectException(), false },
        { new MatchCodes.FailedMatchFinishDisconnectException(), false }
    };

    public void Dispose() => _device.Dispose();

    [Fact]
    public void AFailureBeforeRestartsAreAllowedQuits()
    {
        _handler.HandleException("Broken cue", "at the table");

        Assert.Equal(-1, _quit.request?.exitCode);
        Assert.False(_restart.requested);
        Assert.True(NextStart() is { needWatch: true, needSend: true, exceptionInfo.stackTrace: "at the table" });
    }

    [Fact]
    public void OnlyTheFirstFailureThatMattersIsKept()
    {
        _handler.AllowApplicationRestart();
        _restart.onRequested += () => _handler.OnException(new Exception("While stopping"));

        _handler.OnException(new Exception("Quite harmless"));
        Assert.False(_restart.requested);
        _handler.OnException(new Exception("Broken cue"));

        Assert.True(_restart.requested);
        Assert.Equal(["Broken cue"], _logged);
        Assert.Equal("Broken cue", NextStart().exceptionInfo.message);
    }

    [Theory]
    [MemberData(nameof(reports), DisableDiscoveryEnumeration = true)]
    public void AReportStaysUntilItIsWatchedAndSent(Exception exception, bool needSend)
    {
        _handler.OnException(exception);

        var last = NextStart();
        Assert.Equal((exception.GetType(), Build, needSend), (last.exceptionInfo.GetExceptionType(), last.exceptionBuildNumber, last.needSend));
        last.SetWatched();
        Assert.Equal(needSend, NextStart().hasLastException);
        if (needSend)
            NextStart().SetSent();
        Assert.False(_device.ReadPreferences().HasKey("lastException"));
    }

    [Fact]
    public void SentErrorsOfAServiceStayGoneAfterARestart()
    {
        var storage = _device.Open();
        var service = new ErrorsRepository(TimeProvider.System);
        var before = new ErrorsHandler(storage, this, Build, service);
        service.AddException(new Exception("No ad"));
        before.Deinitialize();

        var after = new ErrorsHandler(storage, this, Build, service);
        after.Remove([Assert.Single(after.Get()).id]);
        service.AddException(new Exception("No token"));

        var stored = Assert.Single(new ErrorsHandler(_device.Open(), this, Build).Get());
        Assert.Equal("No token", stored.exceptionInfo.message);
        Assert.Contains("ClientUtc", stored.exceptionInfo.data!.Keys);
    }

    void ILogger.Log(Severity severity, LogData logData) => _logged.Add(logData.message);

    private LastExceptionRepository NextStart() => new(_device.Open(), Build, new ExceptionsFilter());
}
