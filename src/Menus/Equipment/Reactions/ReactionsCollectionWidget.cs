using Art.Theme;
using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsSets;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment.Reaction;

/// <summary>The deck, and below it all reactions by their sets.</summary>
public sealed class ReactionsCollectionWidget : KelvoBehavior
{
    private ReactionsDeckWidget _reactionsDeckWidget;
    private ReactionsSetsWidget _sets;

    public ReactionsDeckWidget reactionsDeckWidget => _reactionsDeckWidget;

    /// <summary>Each refill makes new ones, with new latches.</summary>
    public IReadOnlyList<IReactionsSetWidget> reactionsSetWidgets { get; private set; } = [];

    public void Prepare(ReactionsDeckView reactionsDeck, ReactionsSetView[] reactionsSets)
    {
        _reactionsDeckWidget.Prepare(reactionsDeck);
        reactionsSetWidgets = _sets.Refresh(reactionsSets);
    }

    public void ScrollTo(IReactionsSetWidget set) => _sets.ScrollTo(set);

    protected override Node Build() => Box(Box(
            New(out _sets).Fill(0, ReactionsDeckWidget.Height),
            New(out _reactionsDeckWidget).At(Anchor.TopLeft, Space.Margin, -Space.Cards))
        .Anchor(0, .5f, 1, .5f).Height(868));

    private sealed class ReactionsSetsWidget : PooledStrip<ReactionsSetWidget>
    {
        public IReactionsSetWidget[] Refresh(ReactionsSetView[] sets)
        {
            var proxies = Array.ConvertAll(sets, set => new ReactionsSetWidgetProxy(set, pool));
            Show(proxies);
            return proxies;
        }
    }
}

/// <summary>What the player can say at the table: a row of emojis and one of phrases.</summary>
public sealed class ReactionsDeckWidget : KelvoBehavior
{
    public const float Height = SlotSize + 2 * Space.Row;
    private const float SlotSize = 120;

    private DeckSlotWidget _emojiSlotPrefab;
    private DeckSlotWidget _phraseSlotPrefab;
    private RectTransform _emojiSlotWidgetsRoot;
    private RectTransform _phraseSlotWidgetsRoot;

    /// <summary>By the number of the slot.</summary>
    public IReadOnlyList<DeckSlotWidget> emojiSlotWidgets { get; private set; } = [];
    public IReadOnlyList<DeckSlotWidget> phraseSlotWidgets { get; private set; } = [];

    public void Prepare(ReactionsDeckView deck)
    {
        emojiSlotWidgets = _emojiSlotWidgetsRoot.ResizeGrid(_emojiSlotPrefab, deck.emojiSlots.Count, (slot, i) => slot.Prepare(deck.emojiSlots[i]));
        phraseSlotWidgets = _phraseSlotWidgetsRoot.ResizeGrid(_phraseSlotPrefab, deck.phraseSlots.Count, (slot, i) => slot.Prepare(deck.phraseSlots[i]));
    }

    protected override Node Build()
    {
        Original(static () => new DeckSlotWidget(static () => new EmojiCardWidget(SlotSize)), out _emojiSlotPrefab);
        Original(static () => new DeckSlotWidget(static () => new PhraseCardWidget(298, SlotSize, PosterHeading)), out _phraseSlotPrefab);
        return Row(Row().Spacing(Space.Row).As(out _emojiSlotWidgetsRoot), Row().Spacing(Space.Row).As(out _phraseSlotWidgetsRoot))
            .On(new Hollow(Corner.LargeCard)).Padding(Space.Row).Spacing(Space.Margin).Size(1840, Height);
    }
}
