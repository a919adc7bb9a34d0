using Art.Theme;
using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsSets;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.PooledScroll;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment.Reaction;

/// <summary>A set of reactions, whether it is in view or not.</summary>
public interface IReactionsSetWidget : IWidgetProxy
{
    string reactionSetKey { get; }

    /// <summary>By the key of the reaction, the emojis first.</summary>
    IReadOnlyDictionary<string, IClickRegistrator> clickRegistrators { get; }

    void RefreshEmoji(string reactionKey, ReactionsSetSlotView<EmojiView> view);
    void RefreshPhrase(string reactionKey, ReactionsSetSlotView<PhraseView> view);
}

public sealed class ReactionsSetWidget : KelvoBehavior
{
    private const float EmojiWidth = 172;
    private const float EmojiHeight = 128;
    private const float PhraseWidth = 266.5f;
    private const float PhraseHeight = 68;

    // ivory is for the deck, which is what counts at the table
    private static readonly Ribbon _tile = new(Palette.sand.Mix(Palette.dune, .5f), Corner.Row);

    private SetSlotWidget _emojiSlotPrefab;
    private SetSlotWidget _phraseSlotPrefab;
    private RectTransform _emojiCardWidgetsRoot;
    private RectTransform _phraseCardWidgetsRoot;
    private Text _name;
    private Text _quantity;

    /// <summary>By the key of the reaction.</summary>
    public Dictionary<string, SetSlotWidget> slots { get; } = [];

    public void Prepare(ReactionsSetView set)
    {
        _name.text = set.name;
        _quantity.text = NumberHelpers.FormatFractionalNumber(set.GetUnlockedReactionsAmount(), set.GetTotalReactionsAmount());
        slots.Clear();
        Fill(_emojiCardWidgetsRoot, _emojiSlotPrefab, set.emojis);
        Fill(_phraseCardWidgetsRoot, _phraseSlotPrefab, set.phrases);
    }

    protected override Node Build()
    {
        Original(static () => new SetSlotWidget(static () => new EmojiCardWidget(EmojiWidth, EmojiHeight) { tile = _tile }), out _emojiSlotPrefab);
        Original(
            static () => new SetSlotWidget(static () => new PhraseCardWidget(PhraseWidth, PhraseHeight, Strong with { size = 24 }) { tile = _tile }),
            out _phraseSlotPrefab);
        return Panel(
                Row(Text("", Heading).Width(0).Flex().As(out _name), Text("", RowNumber).Style(Faint).As(out _quantity)).Flex(),
                Grid(EmojiWidth, EmojiHeight, 3).Spacing(Space.Row).As(out _emojiCardWidgetsRoot),
                Grid(PhraseWidth, PhraseHeight, 2).Spacing(Space.Row).As(out _phraseCardWidgetsRoot))
            .Spacing(Space.Row).Align(Anchor.Top).Size(2 * PhraseWidth + Space.Row + 2 * Space.Cards, 636);
    }

    private void Fill<T>(RectTransform root, SetSlotWidget prefab, Dictionary<string, ReactionsSetSlotView<T>> views) where T : ReactionView
    {
        root.sceneObject.SetActive(views.Count > 0);
        foreach (var (slot, (key, view)) in root.ResizeGrid(prefab, views.Count).Zip(views))
        {
            slot.Prepare(view);
            slots.Add(key, slot);
        }
    }
}

/// <summary>Keeps the set's view up to date, for the widget that it gets next.</summary>
internal sealed class ReactionsSetWidgetProxy(ReactionsSetView set, WidgetPool<ReactionsSetWidget> pool)
    : ClickableWidgetProxy<ReactionsSetWidget>(pool), IReactionsSetWidget
{
    public string reactionSetKey => set.reactionsSetKey;

    public IReadOnlyDictionary<string, IClickRegistrator> clickRegistrators => field ??=
        set.emojis.Keys.Concat(set.phrases.Keys).ToDictionary(key => key, key => Follow(setWidget => setWidget.slots[key].clickRegistrator));

    public void RefreshEmoji(string reactionKey, ReactionsSetSlotView<EmojiView> view) => Refresh(set.emojis, reactionKey, view);

    public void RefreshPhrase(string reactionKey, ReactionsSetSlotView<PhraseView> view) => Refresh(set.phrases, reactionKey, view);

    protected override void FillInternal(ReactionsSetWidget setWidget) => setWidget.Prepare(set);

    private void Refresh<T>(Dictionary<string, ReactionsSetSlotView<T>> views, string reactionKey, ReactionsSetSlotView<T> view) where T : ReactionView
    {
        if (!views.ContainsKey(reactionKey))
            throw new NoSuchReactionException(reactionSetKey, reactionKey);
        views[reactionKey] = view;
        widget?.slots[reactionKey].Prepare(view);
    }
}

public sealed class NoSuchReactionException : Exception
{
    public NoSuchReactionException(string reactionSetKey, string reactionKey) : base("No such reaction in set")
        => (Data["ReactionSetKey"], Data["ReactionKey"]) = (reactionSetKey, reactionKey);
}
