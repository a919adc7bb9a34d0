using Art.Theme;
using Client.Ui.Views.ReactionsCollection;
using Common.Localization;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment.Reaction;

/// <summary>A reaction, large, over the deck in which it is to replace one of its kind.</summary>
public sealed class ReactionsDeckSelectSlotWidget : KelvoBehavior
{
    private Image _backgroundImage;
    private LargeReactionWidget _selectedReaction;
    private Text _hint;
    private ReactionsDeckWidget _slotSelectionDeckWidget;

    /// <summary>For a picture of the screen.</summary>
    public Image backgroundImage => _backgroundImage;

    /// <summary>The slots that the reaction fits, by their number.</summary>
    public IReadOnlyList<DeckSlotWidget> activeWidgets { get; private set; } = [];

    public void Prepare(ReactionsDeckView reactionsDeckView, ReactionView selectedReaction)
    {
        var (deck, isEmoji) = (_slotSelectionDeckWidget, selectedReaction is EmojiView);
        _selectedReaction.Fill(selectedReaction);
        _hint.text = Texts.Get(isEmoji ? "ReactionsSelectEmoji" : "ReactionsSelectPhrase");
        deck.Prepare(reactionsDeckView);
        activeWidgets = isEmoji ? deck.emojiSlotWidgets : deck.phraseSlotWidgets;
        foreach (var slot in deck.emojiSlotWidgets.Concat(deck.phraseSlotWidgets))
            slot.SetEnabledMode(activeWidgets.Contains(slot));
    }

    protected override Node Build() => Box(
            Veil(.7f),
            Column(New(out _selectedReaction).With<Popping>(), Text("", Title).As(out _hint), New(out _slotSelectionDeckWidget)).Spacing(Space.Margin).Fill())
        .With<TouchArea>().As(out _backgroundImage);
}

public sealed class LargeReactionWidget : KelvoBehavior
{
    private EmojiCardWidget _emojiCardWidget;
    private PhraseCardWidget _phraseCardWidget;

    public void Fill(ReactionView reaction)
    {
        _emojiCardWidget.sceneObject.SetActive(reaction is EmojiView);
        _phraseCardWidget.sceneObject.SetActive(reaction is PhraseView);
        BaseReactionCardWidget card = reaction is EmojiView ? _emojiCardWidget : _phraseCardWidget;
        card.Fill(reaction);
    }

    protected override Node Build() => Stack(
        New(static () => new EmojiCardWidget(384) { tile = null }, out _emojiCardWidget),
        New(static () => new PhraseCardWidget(360, 200, CardTitle), out _phraseCardWidget));
}
