/*
 * Carries out cheat commands, which reach it through ExecuteCheat and call back either a method
 * here or the server's sender directly. Methods that need more than one request are put together
 * from small wrappers: After runs a step when a request has ended, Then does so on success alone,
 * ThenRestart asks for a restart, and WithoutLobbyActions switches the action queue's immediate
 * consumption on for the request's duration. The wrappers return operations themselves, so they
 * can be nested.
 */
using System.Collections;
using Client.Core;
using Client.PlayerEventActions.Actions.GoodsApplied;
using Client.Scenarios;
using Client.Ui.Cheats;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Cheats;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;

namespace Client.Cheats;

/// <summary>Carries cheats out. Most are one request to the server; those that are more stand here.</summary>
public sealed class CheatsExecutor(
    LobbyMainFlowScenariosContext lobby, Servers.PlayerAuthorization.ICheatsController playerAuthorizationCheats, CheatsOverlayMenu overlay)
{
    private readonly GlobalContext _globalContext = lobby.globalContext;
    private readonly PlayerEventActions.Repository.ICheatsController _actions = lobby.scenariosContext.playerEventActionsCheatsController;

    /// <summary>
    /// Open to the command table, so that cheats of a single request need no method here.
    /// </summary>
    internal IServer.ISender server => lobby.player.cheatsController;

    /// <returns>None for a command that has no outcome to report.</returns>
    public IAsyncOperation? ExecuteCheat(Command command) => command.Run(this);

    internal static IAsyncOperation WinMatch(bool isWin) => Operations.Of(() =>
    {
        // Comparing with true covers both a missing match, where the call gives null, and a match
        // that refuses.
        if (Billiard8Pool.instance?.FinishMatchByCheat(isWin) != true)
            throw new Exception("Something went wrong");
    });

    /// <summary>With every kind of value, to try the crash report.</summary>
    internal static void Crash(string message) => throw new Exception(message)
    {
        Data =
        {
            ["NullParam"] = null,
            ["StringParam"] = "Some text",
            ["IntParam"] = 123,
            ["FloatParam"] = .345f,
            ["DateTimeParam"] = DateTime.Now,
            ["TimeSpanParam"] = TimeSpan.FromSeconds(10),
            ["EnumParam"] = CommandType.Crash,
            ["ArrayParam"] = new[] { 1, 2, 3 },
            ["DictParam"] = new Dictionary<string, object?> { ["k1"] = 12, ["k2"] = "value", ["k3"] = null },
        }
    };

    internal void ShowFPS() => overlay.ShowFPS();

    internal IAsyncOperation ShowAdMerraDebugger() => Operations.Of(_globalContext.adMerraService.debuggerController.ShowMediationDebugger);

    internal IAsyncOperation Logout() => ThenRestart(Operations.Of(_globalContext.localAccountController.Clear));

    internal IAsyncOperation LoginByNickname(string nickname) => ThenRestart(playerAuthorizationCheats.GetPlayerAccountByNickname(nickname));

    internal IAsyncOperation FinishIntroTutorial() => ThenRestart(server.FinishIntroTutorial());

    /// <summary>
    /// The inner wrapper ends first, so immediate consumption is off again before the restart is
    /// asked for.
    /// </summary>
    internal IAsyncOperation SetGoodMode() => ThenRestart(WithoutLobbyActions(server.SetGodMod()));

    internal IAsyncOperation SetAveragePlayer() => ThenRestart(WithoutLobbyActions(server.SetAveragePlayer()));

    internal IAsyncOperation ForceUnlockClub(int clubIndex) => WithoutLobbyActions(server.ForceUnlockClub(clubIndex));

    internal IAsyncOperation ApplyGoods() => Operations.Of(() => _actions.AddAction(new GoodsAppliedCheatAction(SampleGoods.Create())));

    /// <summary>
    /// The result is read inside the callback, after the opening has succeeded; a failed opening
    /// shows nothing.
    /// </summary>
    internal IAsyncOperation Reveal(IAsyncOperation<LootBoxAppliedGood> opening) =>
        Then(opening, () => _actions.AddAction(new GoodsAppliedCheatAction([opening.result])));

    /// <summary>Outside a live match there is nothing to do.</summary>
    internal IAsyncOperation ForcedFinishMatch(bool isWin, MatchFinishReason matchFinishReason, int attempts, int pocketedBalls) =>
        lobby.cheatMatchHolderContainer.matchHolder is { isConnected: true } match
            ? match.ForcedFinishMatch(new()
            {
                isWin = isWin,
                matchFinishReason = matchFinishReason,
                history = attempts == 0 ? null : new() { attempts = attempts, pocketedBalls = pocketedBalls }
            })
            : Operations.Of(() => { });

    /// <summary>
    /// No restart follows a failed request, so the player stays where the error can be reported.
    /// </summary>
    private IAsyncOperation ThenRestart(IAsyncOperation request) => Then(request, _globalContext.platformRestart.Request);

    private IAsyncOperation Then(IAsyncOperation request, Action onSuccess) => After(request, () =>
    {
        if (!request.isFailed)
            onSuccess();
    });

    /// <summary>What the request's pushes would have the lobby show is dropped.</summary>
    private IAsyncOperation WithoutLobbyActions(IAsyncOperation request)
    {
        // Switched on before this method returns, and off again in After, which runs its step on
        // failure as well.
        _actions.EnableImmediateConsume();
        return After(request, _actions.DisableImmediateConsume);
    }

    /// <summary>
    /// Wraps the request in a new operation that ends after the extra step has run.
    /// </summary>
    private IAsyncOperation After(IAsyncOperation request, Action onFinished)
    {
        return _globalContext.parallelProcessor.StartAsyncOperation(Process);

        IEnumerator Process()
        {
            yield return request.WaitFinishedProcess();
            // Runs before the rethrow, so a failed request still gets its cleanup; the rethrow
            // then passes the failure on to the returned operation.
            onFinished();
            request.exception?.Rethrow();
        }
    }
}
