using Art.Events;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.DataTypes;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchEntry;

/// <summary>The last look at the deck before a match of a win streak or the brawl.</summary>
[Original("Prefabs/Menus/Events/EventMatchEntryMenu")]
public sealed class EventMatchEntryMenu : BaseMenu, IMenu<EventMatchEntryMenu.Context>
{
    private Surface _room;
    private UiInputClickRegistrator _closeBackgroundClickRegistrator;
    private EventMatchEntryWidget _contentWidget;

    public IClickRegistrator closeBackgroundClickRegistrator => _closeBackgroundClickRegistrator;
    public EventMatchEntryWidget contentWidget => _contentWidget;

    public void Prepare(Context context)
    {
        _room.picture = context.look.room;
        _contentWidget.Fill(context);
    }

    public override void ShowExample()
    {
        var cue = GoodExamples.Cue(CueRarity.Rare);
        cue.charge = new Cue.UnlimitedCharge();
        Prepare(new(EventLook.brawl, new() { cue = cue }, needsBooster: true));
        base.ShowExample();
    }

    protected override Node Build() => Screen(
        ClickArea().Name("Background").As(out _closeBackgroundClickRegistrator),
        Growing(New(out _contentWidget)).Fill(0, 2 * Space.Margin)).As(out _room);

    /// <param name="needsBooster">The dress code: without one the match can't be started.</param>
    public sealed record Context(EventLook look, DeckView deckView, bool needsBooster);
}

public sealed class EventMatchEntryWidget : BaseDeckEntryWidget
{
    private Surface _poster;
    private Image _logo;
    private Text _title;
    private Text _rules;
    private UiInputClickRegistrator _startMatchClickRegistrator;
    private SceneObject _dressCodeHint;

    public IClickRegistrator startMatchClickRegistrator => _startMatchClickRegistrator;

    public void Fill(EventMatchEntryMenu.Context context)
    {
        var (look, deck) = (context.look, context.deckView);
        (_poster.picture, _logo.sprite, needsBooster) = (look.poster, look.logoSprite, context.needsBooster);
        (_title.text, _rules.text) = (Texts.Get("EventTitle" + look.key), Texts.Get(needsBooster ? "BrawlEntryRules" : "WinStreakEntryRules"));
        RefreshCue(deck.cue);
        RefreshBooster(deck.boosterView, deck.boosterSlotUnlocked);
    }

    public override void RefreshBooster(BoosterView? booster, bool isSlotUnlocked)
    {
        base.RefreshBooster(booster, isSlotUnlocked);
        var canPlay = !needsBooster || booster != null;
        _startMatchClickRegistrator.sceneObject.SetActive(canPlay);
        _dressCodeHint.SetActive(!canPlay);
    }

    protected override Node Build() => Row(
        Column(
            Box().Size(280, 280).As(out _logo),
            Text("", Title).Style(Centered).As(out _title),
            Text("", Body).Style(Centered).As(out _rules))
            .Padding(Space.Padding).Spacing(Space.Cards).On(new Poster(Palette.petrol)).Width(420).As(out _poster),
        Column(
            Text("MatchEntryDeck", Heading),
            Row(BuildCue(), BuildBooster()).Spacing(Space.Cards),
            BigButton(Start, "ClubPlay").As(out _startMatchClickRegistrator),
            ListRow(Icon("lock", 56), Text("BrawlDressCodeHint", Body).Width(0).Flex()).Height(100).As(out _dressCodeHint))
            .Padding(Space.Padding).Spacing(Space.Padding).Stretch())
        .Padding(Space.Row).Stretch().On(new Glass(Corner.Dialog, .08f));
}
