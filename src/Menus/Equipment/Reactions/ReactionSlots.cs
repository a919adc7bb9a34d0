using Art.Theme;
using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsSets;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.GraphicColorModifier;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment.Reaction;

/// <summary>An emoji or a phrase on a tile.</summary>
public abstract class BaseReactionCardWidget : KelvoBehavior
{
    /// <summary>Without one, the reaction stands on whatever lies below it.</summary>
    public Picture? tile { get; init; } = new Paper(Corner.Row, false);

    public abstract void Fill(ReactionView reaction);

    protected Node Tile(Node content) => tile == null ? Stack(content) : Stack(content).On(tile, true);
}

public sealed class EmojiCardWidget(float width, float height) : BaseReactionCardWidget
{
    private Image _emojiImage;

    public EmojiCardWidget(float size) : this(size, size) { }

    public override void Fill(ReactionView reaction) => _emojiImage.sprite = ((EmojiView)reaction).emojiImage;

    protected override Node Build() => Tile(Box().Size(height * .78f, height * .78f).As(out _emojiImage)).Size(width, height);
}

public sealed class PhraseCardWidget(float width, float height, TextStyle style) : BaseReactionCardWidget
{
    private Text _phrase;

    public override void Fill(ReactionView reaction) => _phrase.text = ((PhraseView)reaction).phrase;

    protected override Node Build() => Tile(Text("", style).Style(Centered).With<Text>(text => (text.wraps, text.shrinks) = (true, false))
        .Fill(Space.Snug, 0, Space.Snug, 0).As(out _phrase)).Size(width, height);
}

/// <summary>A place of the deck with the reaction in it.</summary>
public sealed class DeckSlotWidget(Func<BaseReactionCardWidget> createCard) : KelvoBehavior
{
    private BaseReactionCardWidget _card;
    private UiInputClickRegistrator _clickRegistrator;
    private GraphicColorModifier _colorModifier;
    private ClipPlayer _selectionAnimation;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(ReactionView reaction) => _card.Fill(reaction);

    /// <summary>While a slot is being chosen, those that can be sway and the others are greyed.</summary>
    public void SetEnabledMode(bool isEnabled)
    {
        _colorModifier.SetValue(isEnabled ? 0 : 1);
        _selectionAnimation.enabled = isEnabled;
        _card.rect.localEulerAngles = default;
        if (isEnabled)
            _selectionAnimation.Play();
    }

    protected override Node Build()
    {
        var card = New(createCard, out _card);
        var slot = Clickable(Stack(card)).As(out _clickRegistrator).As(out _colorModifier).As(out _selectionAnimation);
        _selectionAnimation.Add("choose", 1.2f).Loop().Track(value => card.Turn(value), (0, 0), (.15f, 2), (.45f, -2), (.6f, 0), (1.2f, 0));
        _selectionAnimation.enabled = false;
        return slot;
    }
}

/// <summary>A reaction among those of its set: the player's, for sale, or locked.</summary>
public sealed class SetSlotWidget(Func<BaseReactionCardWidget> createCard) : KelvoBehavior
{
    private static readonly Gradient _lockedColors = new(Color.White, Palette.mist.ToColor());
    private static readonly Gradient _directSaleColors = new(Color.White, Palette.dune.ToColor());

    private BaseReactionCardWidget _card;
    private UiInputClickRegistrator _clickRegistrator;
    private GraphicColorModifier _colorModifier;
    private SceneObject _unwatchedIcon;
    private SceneObject _directSaleRoot;
    private SceneObject _lockedIcon;
    private SceneObject _selectedInDeckIndicator;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare<T>(ReactionsSetSlotView<T> slot) where T : ReactionView
    {
        var reaction = slot.reactionView;
        var isForSale = !reaction.isUnlocked && slot.directSaleProductView != null;
        _card.Fill(reaction);
        _unwatchedIcon.SetActive(reaction.isUnwatched);
        _selectedInDeckIndicator.SetActive(reaction.isSelected);
        _directSaleRoot.SetActive(isForSale);
        _lockedIcon.SetActive(!reaction.isUnlocked && !isForSale);
        _colorModifier.ChangeColors(isForSale ? _directSaleColors : _lockedColors);
        _colorModifier.SetValue(reaction.isUnlocked ? 0 : 1);
    }

    protected override Node Build() => Clickable(Stack(
        New(createCard, out _card).As(out _colorModifier),
        Mark(Check(36)).As(out _selectedInDeckIndicator),
        Mark(Icon("gem", 38)).As(out _directSaleRoot),
        Mark(Icon("lock", 34)).As(out _lockedIcon),
        Mark(Row(Text("!", SmallNumber)).On(Art.Theme.Badge.needed).Size(36, 36)).As(out _unwatchedIcon))).As(out _clickRegistrator);

    private static Node Mark(Node mark) => mark.At(Anchor.TopRight, Space.Snug, Space.Snug);
}
