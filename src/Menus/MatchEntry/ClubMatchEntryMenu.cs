/*
 * Shows a club's room as the backdrop and a ClubMatchEntryWidget with the poster and the deck on
 * it. Prepare passes the three parts of its Context on to that widget, which does the real
 * filling, and the click registrators let the caller react to the background and to the widget's
 * buttons.
 */
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.MatchShows;
using Client.Ui.Views.Clubs;
using Client.Ui.Views.Equipment;
using Common.DataTypes;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchEntry;

/// <summary>The last look at club and deck before the search for an opponent.</summary>
[Original("Prefabs/Menus/ClubMatchEntryMenu")]
public sealed class ClubMatchEntryMenu : BaseMenu, IMenu<ClubMatchEntryMenu.Context>
{
    private Surface _room;
    private UiInputClickRegistrator _closeBackgroundClickRegistrator;
    private ClubMatchEntryWidget _clubMatchEntryWidget;

    public IClickRegistrator closeBackgroundClickRegistrator => _closeBackgroundClickRegistrator;
    public ClubMatchEntryWidget clubMatchEntryWidget => _clubMatchEntryWidget;

    public void Prepare(Context context)
    {
        // The room is made from the club on each Prepare, so a menu that is opened for another
        // club changes its backdrop too.
        _room.picture = MatchShowParts.CreateRoom(context.club);
        _clubMatchEntryWidget.Fill(context.deckView, context.club, context.isTutorial);
    }

    public override void ShowExample()
    {
        var cue = GoodExamples.Cue(CueRarity.Rare);
        // With an exhausted charge and no automatic charging, the cue slot offers its pay button,
        // here with the price 150, in place of the manage button.
        cue.charge = new Cue.ConsumableCharge { chargeState = Cue.ConsumableCharge.ChargeState.Exhausted, chargeUpPrice = 150 };
        var assistant = new DeckView.SelectedDeckAssistant { assistantView = MatchShowExamples.assistant };
        Prepare(new(new() { cue = cue, assistant = assistant, assistantSlotUnlocked = true }, MatchShowExamples.club));
        base.ShowExample();
    }

    protected override Node Build() => Screen(
        ClickArea().Name("Background").As(out _closeBackgroundClickRegistrator),
        Growing(New(out _clubMatchEntryWidget)).Fill(0, 2 * Space.Margin)).As(out _room);

    public sealed record Context(DeckView deckView, Club club, bool isTutorial = false);
}
