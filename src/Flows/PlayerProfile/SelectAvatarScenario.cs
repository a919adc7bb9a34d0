/*
 * Builds the list of avatars the player may pick, from the owned keys plus the picture of an
 * attached Facebook profile, then shows it in a dialog and applies the one clicked. Process
 * creates the choices once; the same avatar objects go into the menu context and later serve as
 * keys for finding their widgets in LifeCycle. Closing the menu and finishing SelectAvatar both
 * cancel _closed, which ends the click loop, so an instance serves a single showing.
 */
using System.Collections;
using Client.Player;
using Client.Ui.SelectAvatarMenu;
using Common.AvatarProvider;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.PlayerProfile;

/// <summary>One click chooses an avatar and closes the menu.</summary>
public sealed class SelectAvatarScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly IPlayer _player = lobby.player;
    private readonly CancellationToken _closed = new();

    public IEnumerator Process()
    {
        var (avatars, collection) = (lobby.scenariosContext.playerAvatar, _player.avatarsCollectionModel);
        List<Choice> choices = [.. collection.ownedAvatarKeys.Select(key => new Choice(avatars.CreateAvatarFromKey(key), key))];
        if (_player.facebookModel.isAttached)
            choices.Add(new(avatars.CreateUrlAvatar(_player.facebookAvatarModel.avatarUrl), key: null));
        // The linked picture has a null key, which is expected not to be among the unwatched keys;
        // key! below relies on that.
        var unwatched = choices.FindAll(choice => collection.unwatchedAvatarKeys.Contains(choice.key));

        var context = new SelectAvatarMenu.Context(
            choices.Find(choice => choice.key == _player.avatarModel.key)?.avatar,
            unwatched.ConvertAll(choice => choice.avatar),
            choices.ConvertAll(choice => choice.avatar));
        return lobby.RunDialog<SelectAvatarMenu, SelectAvatarMenu.Context>(context, menu =>
        {
            // Runs after the context is built, so the menu still receives its list of new avatars.
            _player.avatarsCollectionController.SetWatched([.. unwatched.Select(choice => choice.key!).Distinct()]);
            return LifeCycle(menu, choices);
        });
    }

    private IEnumerator LifeCycle(SelectAvatarMenu menu, List<Choice> choices)
    {
        var clicks = new Builder().AddClosing(menu, _closed.CancelRequest);
        foreach (var (avatar, key) in choices)
            clicks.AddAction(menu.avatarWidgets[avatar].selectAvatarClickRegistrator, () => SelectAvatar(key));
        return clicks.Build().LoopProcess(_closed);
    }

    private IEnumerator SelectAvatar(string? key)
    {
        yield return (key == null ? _player.avatarController.SetFacebook() : _player.avatarController.SetKey(key)).WaitFinishedProcess();
        // Cancelled after the wait, so the menu stays up until the request has finished.
        _closed.CancelRequest();
    }

    /// <param name="key">None for the picture of the linked profile.</param>
    private sealed record Choice(IAvatarProvider avatar, string? key);
}
