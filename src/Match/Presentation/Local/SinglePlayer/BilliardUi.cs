using Client.Core.Menus;
using Client.Core.Modes;
using Common.Ui.Buttons;
using Orvex;

namespace Client.Core.SinglePlayer;

/// <summary>What the buttons do around a table that one player has for themselves.</summary>
public static class BilliardUi
{
    private const string MainScene = "Main";

    /// <summary>For the style of a button: every click on it does this.</summary>
    public static Action<Node> Does(Action action) => button => button.With<UiInputClickRegistrator>(click => click.SetOnClick(() =>
    {
        action();
        click.ResetClicked();
    }));

    public static void RestartLevel() => BilliardPractice.instance!.Restart();

    public static void RestartPve() => BilliardPve.instance!.Restart();

    public static void ExitToMainMenu() => Engine.current.scenes.Load(MainScene);

    public static void ShowPracticeSettings() => CoreMenuMangerStaticContainer.instance?.ShowDialog("PracticeCoreSettingsDialog");

    public static void ShowPveSettings() => CoreMenuMangerStaticContainer.instance?.ShowDialog("PveCoreSettingsDialog");
}
