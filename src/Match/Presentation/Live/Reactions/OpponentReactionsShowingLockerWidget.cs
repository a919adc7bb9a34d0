using Common.Ui.Buttons;
using Orvex;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

/// <summary>The player may not want to see what the opponent has to say.</summary>
public class OpponentReactionsShowingLockerWidget : KelvoBehavior
{
    private SceneObject _opponentReactionsShowingLockedGo;
    private SceneObject _opponentReactionsShowingUnlockedGo;
    private UiInputClickRegistrator _clickRegistrator;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Refresh(bool locked)
    {
        _opponentReactionsShowingLockedGo.SetActive(locked);
        _opponentReactionsShowingUnlockedGo.SetActive(!locked);
    }

    protected override Node Build() => Button(Other, "",
        Icon("speech", 40),
        Text("MuteOpponent", Strong).As(out _opponentReactionsShowingUnlockedGo),
        Text("UnmuteOpponent", Strong).As(out _opponentReactionsShowingLockedGo)).As(out _clickRegistrator);
}
