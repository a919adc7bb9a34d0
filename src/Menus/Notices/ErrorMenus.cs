/*
 * Builds the error notices that offer support and a way to go on. BaseErrorMenu does all the work,
 * and the menus below it only pass a text key, a picture, a colour and the label of the continue
 * button. What a click does is up to whoever listens to the two registrators.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using static Ui.Templates.Parts;

namespace Client.Ui.Error;

/// <summary>Says why the game could not go on, and offers to go on now or to ask for help.</summary>
/// <param name="key">Of its texts, which end in "Title" and "Text".</param>
public abstract class BaseErrorMenu(string key, string icon, SKColor color, string continueKey) : BaseMenu, IMenu
{
    private UiInputClickRegistrator _supportClickRegistrator;
    private UiInputClickRegistrator _continueClickRegistrator;

    /// <summary>
    /// Both registrators are null until Build has assigned their fields.
    /// </summary>
    public IUiInputClickRegistrator supportClickRegistrator => _supportClickRegistrator;
    public IUiInputClickRegistrator continueClickRegistrator => _continueClickRegistrator;

    /// <summary>
    /// Nothing to fill in, since the constructor arguments settle the whole content.
    /// </summary>
    public void Prepare() { }

    /// <summary>
    /// The key "Crash" yields the texts "CrashTitle" and "CrashText", so a new menu needs both.
    /// </summary>
    protected override Node Build() => Notice(color, icon, key + "Title",
        Text(key + "Text", Message),
        Buttons(Button(Quiet, "NoticeSupport").As(out _supportClickRegistrator), Button(Start, continueKey).As(out _continueClickRegistrator)));
}

[Original("Prefabs/Menus/Error/ConnectionLostMenu")]
public sealed class ConnectionLostMenu() : BaseErrorMenu("ConnectionLost", "plug", Palette.azure, "NoticeReconnect");

[Original("Prefabs/Menus/Error/TechnicalErrorMenu")]
public sealed class TechnicalErrorMenu() : BaseErrorMenu("TechnicalError", "repairs", Palette.petrol, "NoticeReconnect");

[Original("Prefabs/Menus/Error/CrashMenu")]
public sealed class CrashMenu() : BaseErrorMenu("Crash", "cracked ball", Palette.fern, "NoticeContinue");

/// <summary>
/// The text key is given by hand and is shorter than the class name, so renaming the class leaves
/// the texts alone.
/// </summary>
[Original("Prefabs/Menus/Error/LoggedInFromAnotherDeviceMenu")]
public sealed class LoggedInFromAnotherDeviceMenu() : BaseErrorMenu("AnotherDevice", "devices", Palette.violet, "NoticePlayHere");

[Original("Prefabs/Menus/Error/PlayersMaxCountReachedMenu")]
public sealed class PlayersMaxCountReachedMenu() : BaseErrorMenu("ServerFull", "full rack", Palette.fern, "NoticeTryAgain");
