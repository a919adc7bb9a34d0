using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.PlayerProfile;
using Desktop;
using Orvex;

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

    /// <summary>Writes it on the sheet that is open, and answers with the file that it becomes.</summary>
    public string SaveRequest(string message)
    {
        Await<RequestsSheet>();
        Type(message);
        Click("Save request");
        return Directory.GetFiles(Path.Combine(dataFolder, "support")).Max()!;
    }

    /// <summary>Until the pictures of linked profiles have come from the server; no drawn avatar has their size.</summary>
    public void AwaitPortraits(Component menu, int count = 1) =>
        Until(() => menu.GetComponentsInChildren<Image>().Count(image => image.sprite?.size.X == 384) >= count, what: "the portraits");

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
