/*
 * Lets the player type a new nickname and submits it through the nickname controller. A name that
 * is refused leaves the dialog open with the reason shown, and any other failure is rethrown. The
 * loop ends when _closed is cancelled, by closing the menu or by a change that went through.
 */
using System.Collections;
using Client.Ui.PlayerProfile;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Nickname;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;

namespace Client.Scenarios.PlayerProfile;

public sealed class ChangeNicknameScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly CancellationToken _closed = new();

    public IEnumerator Process() => lobby.RunDialog<ChangeNicknameMenu, ChangeNicknameMenu.Context>(
        new(lobby.player.nicknameModel.nickname, lobby.player.nicknameModel.maxLength),
        menu => new Builder()
            .AddClosing(menu, _closed.CancelRequest)
            .AddAction(menu.changeClickRegistrator, () => ChangeNicknameProcess(menu))
            .Build().LoopProcess(_closed));

    private IEnumerator ChangeNicknameProcess(ChangeNicknameMenu menu)
    {
        var request = lobby.player.nicknameController.SetNickname(menu.newNickname);
        yield return request.WaitFinishedProcess();
        // The name isn't checked before it is sent, so this is where a bad one shows up. Leaving
        // without cancelling _closed lets the player correct it.
        if (request.exception is ValidationException refusal)
        {
            menu.ShowValidationException(refusal);
            yield break;
        }
        request.exception?.Rethrow();
        _closed.CancelRequest();
    }
}
