using Common.Core.Pool8Match;
using Common.Ui.Buttons;
using Orvex;
using static Client.Core.Menus.DialogParts;
using static Ui.Templates.Parts;

namespace Client.Core.Forfeits;

/// <summary>
/// Giving up a match of the win streak ends the streak. The game doesn't open it: those matches are live, and ask with
/// <see cref="Common.Core.Pool8.UI.ForfeitConfirmMenu"/>.
/// </summary>
[Original("Prefabs/Menus/Dialogs/" + DialogName)]
public sealed class WinStreakForfeitUi : KelvoBehavior
{
    public const string DialogName = "WinStreakForfeitConfirmDialog";

    private UiInputClickRegistrator _clickRegistrator;

    protected override Node Build() => MatchDialog("ForfeitTitle", ForfeitParts.Width,
        Text("ForfeitWinStreak", Message),
        ForfeitParts.Choice(out _clickRegistrator));

    protected override void OnStarted()
    {
        if (Billiard8Pool.instance.parameters.context.forfeit is not WinStreakMatchForfeit)
            throw new InvalidOperationException("Invalid Billiard8Pool Context IForfeit Type");
        ForfeitParts.Confirm(_clickRegistrator);
    }
}
