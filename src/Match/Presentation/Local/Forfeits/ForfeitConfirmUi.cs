using Art.Theme;
using Common.Core.Pool8Match;
using Common.Ui.Buttons;
using Orvex;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Forfeits;

/// <summary>Says what giving up a club match costs.</summary>
[Original("Prefabs/Menus/Dialogs/" + DialogName)]
public sealed class ForfeitConfirmUi : KelvoBehavior
{
    public const string DialogName = "ForfeitConfirmDialog";

    private ClubLossesWidget _losses;
    private UiInputClickRegistrator _clickRegistrator;

    protected override Node Build() => MatchDialog("ForfeitTitle", ForfeitParts.Width,
        Text("ForfeitClubMatch", Message),
        New(out _losses),
        ForfeitParts.Choice(out _clickRegistrator));

    protected override void OnStarted()
    {
        if (Billiard8Pool.instance.parameters.context.forfeit is not ClubMatchForfeit forfeit)
            throw new InvalidOperationException("Invalid Billiard8Pool Context IForfeit Type");
        _losses.Fill(forfeit.softCurrency, Math.Abs(forfeit.clubPoint));
        ForfeitParts.Confirm(_clickRegistrator);
    }
}
