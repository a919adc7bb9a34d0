using Art.Theme;
using Common.Core.Pool8Match;
using Common.Ui.Buttons;
using Orvex;
using TextFormatting;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Forfeits;

/// <summary>Says what giving up a club match costs.</summary>
[Original("Prefabs/Menus/Dialogs/" + DialogName)]
public sealed class ForfeitConfirmUi : KelvoBehavior
{
    public const string DialogName = "ForfeitConfirmDialog";

    private Text _loseBet;
    private Text _loseRating;
    private UiInputClickRegistrator _clickRegistrator;

    protected override Node Build() => MatchDialog("ForfeitTitle", ForfeitParts.Width,
        Text("ForfeitClubMatch", Message),
        ForfeitParts.Losses(Text("", ForfeitParts.Loss).As(out _loseBet), Text("", ForfeitParts.Loss).As(out _loseRating)),
        ForfeitParts.Choice(out _clickRegistrator));

    protected override void OnStarted()
    {
        if (Billiard8Pool.instance.parameters.context.forfeit is not ClubMatchForfeit forfeit)
            throw new InvalidOperationException("Invalid Billiard8Pool Context IForfeit Type");
        _loseBet.text = CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, forfeit.softCurrency);
        _loseRating.text = $"{GetLetterforgeRatingSprite()} {Math.Abs(forfeit.clubPoint)}";
        _loseRating.sceneObject.SetActive(forfeit.clubPoint != 0);
        ForfeitParts.Confirm(_clickRegistrator);
    }

    private static string GetLetterforgeRatingSprite() => "<sprite name=Rating>";
}
