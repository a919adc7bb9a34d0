/*
 * Opens the session on the players server with the host and token that authorization handed out,
 * and reports the player or the exception as a result. Process starts the attribution service,
 * gives a new player's install referrer a short time to arrive, collects the device's details and
 * connects. WaitInstallReferrer fills the NewPlayerInfo in place, so it has to finish before
 * Connect is given that object.
 */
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
    /// <summary>
    /// An upper bound, since the wait ends as soon as the request has an answer: one that comes
    /// after half a second costs about that, and none at all costs three.
    /// </summary>
    private static readonly TimeSpan _installReferrerTimeout = TimeSpan.FromSeconds(3);

    private readonly GlobalContext _globalContext = context.globalContext;

    public interface IResult;

    public IEnumerator Process(ScenarioResult<IResult> scenarioResult)
    {
        // Comes before the check of initialized below, which decides whether a referrer can be
        // waited for.
        _globalContext.trackWellController.Initialize(_globalContext.localAccountModel.publicPlayerId!);
        // Null for a returning player, whose login then neither waits nor sends a referrer.
        var newPlayerInfo = playerServerClientInfo.newPlayer ? new NewPlayerInfo() : null;
        if (newPlayerInfo != null && _globalContext.trackWellModel.initialized)
            yield return WaitInstallReferrer(newPlayerInfo);

        var clientInfo = CreateClientInfo();
        context.Log("Connecting to players server...");
        var connecting = playersServer.Connect(playerServerClientInfo.host, playerServerClientInfo.sessionToken, clientInfo, newPlayerInfo);
        yield return connecting.WaitFinishedProcess();
        // Whatever its type, a failure to connect becomes a result here, unlike in
        // AuthorizationScenario, which throws unexpected ones on.
        if (connecting.exception is { } exception)
        {
            scenarioResult.SetResult(new ErrorResult(exception));
            yield break;
        }
        scenarioResult.SetResult(new SuccessResult(connecting.result));
        context.Log("Connected to players server!");
    }

    private IEnumerator WaitInstallReferrer(NewPlayerInfo newPlayerInfo)
    {
        var attribution = _globalContext.trackWellModel;
        context.Log("Awaiting install referrer...");
        yield return _globalContext.platformTimer.CreateWaitWhileWithTimeout(() => !attribution.HasInstallReferrerRequestResult(), _installReferrerTimeout);
        // The wait may have ended by timeout, so the answer is looked for again and must be a
        // success. Otherwise installReferrer stays unset and the login goes on without it.
        if (attribution.HasInstallReferrerRequestResult() && attribution.IsInstallReferrerRequestSuccessResult())
            newPlayerInfo.installReferrer = attribution.GetInstallReferrer();
    }

    /// <summary>
    /// A missing advertising id and one the player has limited both go out as null.
    /// </summary>
    private ClientInfo CreateClientInfo() => new()
    {
        bundleVersion = _globalContext.bundleInfoProvider.version,
        deviceModel = _globalContext.device.model,
        deviceOs = _globalContext.device.operatingSystem,
        deviceId = _globalContext.device.id,
        advertisingId = _globalContext.adsTrackingModel.advertisingId is { isLimited: false } id ? id.value : null,
        language = _globalContext.language.currentLanguage.ToString(),
        isPc = IsPc()
    };

    /// <summary>
    /// A check that fails counts as no PC, so it can't stop the login; its inner exception goes to
    /// the analytics.
    /// </summary>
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
