using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.PlayerProfile;

namespace Journeys;

partial class Game
{
    /// <summary>From the lobby.</summary>
    public PlayerProfileMenu OpenProfile()
    {
        Await<MainMenu>();
        Click<PlayerProfileSlotWidget>(slot => slot.clickRegistrator);
        return Await<PlayerProfileMenu>();
    }

    /// <summary>From the lobby.</summary>
    public ProfileSettingsMenu OpenSettings()
    {
        Click(OpenProfile().sandwichMenuClickRegistrator);
        return Await<ProfileSettingsMenu>();
    }

    /// <summary>Closes one dialog after another.</summary>
    public void ReturnToLobby() => Until(() =>
    {
        if (Find<MainMenu>() == null)
            PressBack();
        return Find<MainMenu>() != null;
    }, what: "the lobby");

    /// <summary>Until the game has begun anew and is logged in again.</summary>
    public void AwaitRestart(Action cause)
    {
        var before = globalContext;
        cause();
        Until(() => isLoggedIn && globalContext != before, what: "a restart");
        AwaitLogin();
    }
}
