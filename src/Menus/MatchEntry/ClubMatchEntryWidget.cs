/*
 * Puts a club's name, rules and reward on a poster and, beside it, the deck of cue, assistant and
 * booster above the start button. Fill writes everything at once by way of the Refresh methods,
 * which can also be called alone when just the price or one slot has changed. The cue and the
 * booster come from the base class, the assistant slot is added here. In the tutorial the deck
 * takes no clicks and a hint is set on the start button.
 */
using Art.Theme;
using Client.Ui.MatchShows;
using Client.Ui.ToolTips;
using Client.Ui.Views.Clubs;
using Client.Ui.Views.Equipment;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchEntry;

/// <summary>A club's poster beside the deck that the player takes there, and the button that starts the match.</summary>
public sealed class ClubMatchEntryWidget : BaseDeckEntryWidget
{
    private Surface _poster;
    private Image _logo;
    private Text _clubName;
    private Text _rules;
    private Text _rewardText;
    private Text _priceText;
    private UiInputClickRegistrator _startMatchClickRegistrator;
    private CanvasGroup _deck;
    private AssistantMatchEntryWidget _assistant;
    private UntitledToolTipSetup _assistantSlotLockedToolTipSetup;
    private MetaTutorialHintWidget _tutorialHint;

    public IClickRegistrator startMatchClickRegistrator => _startMatchClickRegistrator;
    public IClickRegistrator assistantCardClickRegistrator => _assistant.cardClickRegistrator;
    public IClickRegistrator manageAssistantClickRegistrator => _assistant.manageClickRegistrator;
    public IClickRegistrator rechargeAssistantClickRegistrator => _assistant.rechargeClickRegistrator;
    public IClickRegistrator equipAssistantClickRegistrator => _assistant.equipClickRegistrator;
    public IClickRegistrator emptyAssistantSlotClickRegistrator => _assistant.emptySlotClickRegistrator;
    public UntitledToolTipSetup assistantSlotLockedToolTipSetup => _assistantSlotLockedToolTipSetup;
    /// <summary>
    /// Reaches through the slot into its card, so it can be read once Build has made both.
    /// </summary>
    public Equipment.AssistantEnergyWidget assistantEnergyWidget => _assistant.assistantMatchEntryCardWidget.assistantEnergyWidget;

    public void Fill(DeckView deck, Club club, bool isTutorial)
    {
        _poster.picture = new Poster(MatchShowParts.GetColor(club).Darker(8), .5f, .27f);
        _logo.sprite = club.logo;
        // clubIndex counts from zero and the text keys from one: index 0 reads ClubName1, index 2
        // reads ClubName3.
        _clubName.text = Texts.Get($"ClubName{club.clubIndex + 1}");
        _rules.text = club.shortRulesDescription;
        _rewardText.text = Shortening.Perform(club.clubMatchConfig.softCurrencyReward);
        RefreshMatchEntryPrice(club);
        // The slot gets isTutorial as well, because it hides its buttons then, while the group
        // below merely stops the clicks.
        RefreshCue(deck.cue, isTutorial);
        RefreshAssistantWidget(deck.assistant, deck.assistantSlotUnlocked);
        RefreshBooster(deck.boosterView, deck.boosterSlotUnlocked);
        // Turns off clicks for all three slots together, since they share this group. The start
        // button lies outside the row that carries it and can still be pressed in the tutorial.
        _deck.blocksRaycasts = !isTutorial;
        // The hint takes its place from the start button's rect, so it gets that source before it
        // is shown.
        _tutorialHint.SetSource(_startMatchClickRegistrator.rect);
        _tutorialHint.SetActive(isTutorial);
    }

    public void RefreshMatchEntryPrice(Club club)
        => _priceText.text = CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, club.clubMatchConfig.softCurrencyPrice.amount);

    /// <summary>
    /// The assistant must not be null: an empty or locked slot has a deck assistant type of its
    /// own, and the slot's Fill throws on anything else.
    /// </summary>
    public void RefreshAssistantWidget(DeckView.BaseDeckAssistant assistant, bool isSlotUnlocked) => _assistant.Fill(assistant, isSlotUnlocked);

    protected override Node Build() => Row(
            Column(
                    Box().Size(280, 280).As(out _logo),
                    Text("", Title).Style(Centered).As(out _clubName),
                    Text("", Body).Style(Centered).As(out _rules),
                    Spacer(),
                    Text("ClubReward", Strong).Style(Faint),
                    Amount("coin", out _rewardText, Number))
                .Padding(Space.Padding).Spacing(Space.Snug).On(new Poster(Palette.petrol)).Width(420).As(out _poster),
            Column(
                    Text("MatchEntryDeck", Heading),
                    Row(
                        BuildCue(),
                        New(out _assistant).WithToolTip(Direction.Up, "MatchEntryAssistantLocked", out _assistantSlotLockedToolTipSetup),
                        BuildBooster()).Spacing(Space.Cards).As(out _deck),
                    BigButton(Start, "MatchEntryStart", Text("", ButtonNumber).As(out _priceText)).As(out _startMatchClickRegistrator))
                .Padding(Space.Padding).Spacing(Space.Padding).Stretch(),
            New(static () => new MetaTutorialHintWidget("MatchEntryHint", -56), out _tutorialHint).At(Anchor.Center))
        .Padding(Space.Row).Stretch().On(new Glass(Corner.Dialog, .08f));
}
