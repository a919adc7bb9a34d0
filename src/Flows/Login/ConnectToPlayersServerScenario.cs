using System.Collections;
using Client.Servers.Players;
using Common.PlayerAuthorization;
using Common.Players;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.PlatformPcChecker;

namespace Client.Scenarios.PlayerInitialization.Internal;

/// <summary>Shows the ticket to the players server, which answers with the player.</summary>
public sealed class ConnectToPlayersServerScenario(LoginContext context, Players<Player.Player> playersServer, PlayerServerClientInfo playerServerClientInfo)
{
    private readonly GlobalContext _globalContext = context.globalContext;

    public interface IResult;

    public IEnumerator Process(ScenarioResult<IResult> scenarioResult)
    {
        var newPlayerInfo = playerServerClientInfo.newPlayer ? new NewPlayerInfo() : null;

        var clientInfo = CreateClientInfo();
        context.Log("Connecting to players server...");
        var connecting = playersServer.Connect(playerServerClientInfo.host, playerServerClientInfo.sessionToken, clientInfo, newPlayerInfo);
        yield return connecting.WaitFinishedProcess();
        if (connecting.exception is { } exception)
        {
            scenarioResult.SetResult(new ErrorResult(exception));
            yield break;
        }
        scenarioResult.SetResult(new SuccessResult(connecting.result));
        context.Log("Connected to players server!");
    }

    private ClientInfo CreateClientInfo() => new()
    {
        bundleVersion = _globalContext.bundleInfoProvider.version,
        deviceModel = _globalContext.device.model,
        deviceOs = _globalContext.device.operatingSystem,
        deviceId = _globalContext.device.id,
        language = _globalContext.language.currentLanguage.ToString(),
        isPc = IsPc()
    };

    private bool IsPc()
    {
        try
        {
            return _globalContext.platformPcChecker.IsPcPlatform();
        }
        catch (IDriver.IsPcPlatformException exception)
        {
            context.analytics.SendPlatformPcCheckExceptionEvent(exception.InnerException!);
            return false;
        }
    }

    public sealed record SuccessResult(Player.Player player) : IResult;

    public sealed record ErrorResult(Exception exception) : IResult;
}
