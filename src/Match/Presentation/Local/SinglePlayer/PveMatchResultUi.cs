using Client.Core.Menus;
using Orvex;

namespace Client.Core.SinglePlayer;

/// <summary>How a level ended, and what to do next. It belongs to <see cref="Modes.BilliardPve"/>, which the game doesn't open.</summary>
[Original("Prefabs/Menus/Dialogs/PveMatchResultDialog")]
public sealed partial class PveMatchResultUi : KelvoBehavior, IExample
{
    private SceneObject[] _winGos;
    private SceneObject[] _loseGos;

    public void SetPveMatchResult(bool isWin)
    {
        foreach (var part in _winGos)
            part.SetActive(isWin);
        foreach (var part in _loseGos)
            part.SetActive(!isWin);
    }

    public void Exit() => BilliardUi.ExitToMainMenu();

    public void Restart() => BilliardUi.RestartPve();

    public void ShowExample() => SetPveMatchResult(true);

    protected override void OnCreated() => GetComponent<Menu>()!.backButtonOverrideAction = Menu.IgnoreBackButton;
}
