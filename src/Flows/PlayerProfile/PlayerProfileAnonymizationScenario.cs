/*
 * Leads the player through deleting the profile, with one menu to type the nickname and another to
 * confirm. Start returns a token that is kept in _confirmationToken: it decides whether the second
 * menu opens, and Finish sends it back. Leaving the second menu unconfirmed calls Cancel on the
 * controller. Each menu has a cancellation token of its own, because the first is already
 * cancelled when the second loop starts.
 */
using System.Collections;
using Client.Ui.PlayerProfile;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.PlayerProfile;

/// <summary>Deletes the profile in two steps. A step whose request fails stays open; after the last, the server ends the session.</summary>
public sealed class PlayerProfileAnonymizationScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly Player.PlayerProfileAnonymization.IController _playerProfileAnonymizationController = lobby.player.profileAnonymizationController;
    private readonly Player.Nickname.IModel _nicknameModel = lobby.player.nicknameModel;
    private readonly CancellationToken _verifyClosed = new();
    private readonly CancellationToken _confirmClosed = new();
    /// <summary>
    /// Null until Start succeeds, so closing the first menu before that ends Process there.
    /// </summary>
    private string? _confirmationToken;

    public IEnumerator Process()
    {
        yield return lobby.RunDialog<PlayerProfileAnonymizationVerifyMenu, PlayerProfileAnonymizationVerifyMenu.Context>(
            new(_nicknameModel.nickname), VerifyMenuLifecycleProcess);
        if (_confirmationToken != null)
            yield return lobby.RunDialog<PlayerProfileAnonymizationConfirmMenu>(ConfirmMenuLifecycleProcess);
    }

    /// <summary>
    /// The loop's callback keeps the verify button locked until the input matches, and locks it
    /// again if the text is changed.
    /// </summary>
    private IEnumerator VerifyMenuLifecycleProcess(PlayerProfileAnonymizationVerifyMenu menu) => new Builder()
        .AddAction(menu.closeClickRegistrator, _verifyClosed.CancelRequest)
        .AddAction(menu.cancelClickRegistrator, _verifyClosed.CancelRequest)
        .AddAction(menu.verifyClickRegistrator, () => VerificationProcess(menu))
        .Build().LoopProcess(_verifyClosed, () => menu.LockVerifyButton(!HasNickname(menu)));

    /// <summary>
    /// An exact comparison, case included: "ann" doesn't match "Ann".
    /// </summary>
    private bool HasNickname(PlayerProfileAnonymizationVerifyMenu menu) => menu.nicknameInputValue == _nicknameModel.nickname;

    private IEnumerator VerificationProcess(PlayerProfileAnonymizationVerifyMenu menu)
    {
        // The lock is only brought up to date by the loop's callback, so the click checks the text
        // for itself.
        if (!HasNickname(menu))
            yield break;
        var start = _playerProfileAnonymizationController.Start();
        yield return start.WaitFinishedProcess();
        if (start.isFailed)
            yield break;
        // Stored before the loop is cancelled, as Process looks at the token once the dialog has
        // ended.
        _confirmationToken = start.result;
        _verifyClosed.CancelRequest();
    }

    private IEnumerator ConfirmMenuLifecycleProcess(PlayerProfileAnonymizationConfirmMenu menu) => new Builder()
        .AddAction(menu.closeClickRegistrator, CancelProcess)
        .AddAction(menu.cancelClickRegistrator, CancelProcess)
        .AddAction(menu.confirmClickRegistrator, FinishProcess)
        .Build().LoopProcess(_confirmClosed);

    /// <summary>
    /// Waits for the request before closing, and closes whatever its outcome.
    /// </summary>
    private IEnumerator CancelProcess()
    {
        yield return _playerProfileAnonymizationController.Cancel().WaitFinishedProcess();
        _confirmClosed.CancelRequest();
    }

    private IEnumerator FinishProcess()
    {
        // The token can't be null here, as Process opens this menu only if it is set.
        var finish = _playerProfileAnonymizationController.Finish(_confirmationToken!);
        yield return finish.WaitFinishedProcess();
        if (finish.isFailed)
            yield break;
        // Reached only after a successful Finish, so a failed one leaves the Facebook login alone.
        // The pattern also skips an attached account that has no user id.
        if (lobby.player.facebookModel is { isAttached: true, userId: { } userId })
            lobby.globalContext.facebookController.Forget(userId);
        _confirmClosed.CancelRequest();
    }
}
