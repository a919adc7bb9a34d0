using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.GraphicColorModifier;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

public sealed record TutorialPositionSources(RectTransform center, RectTransform experienceRight, RectTransform rectOutline);

/// <summary>A tall card: the thing on coloured ground and words below it, on paper if it is the player's and in the colours of the room if not.</summary>
public abstract class CollectionCardWidget<TView>(float width, float wordsHeight, float height = 740) : KelvoBehavior
{
    private const float Frame = 10;

    private Surface _paper;
    private Surface _ground;
    private GraphicColorModifier _graphicColorModifier;
    private SceneObject _selectedFrame;
    private SceneObject _selectedLabel;
    private SceneObject _newIcon;
    private UiInputClickRegistrator _clickRegistrator;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public TutorialPositionSources tutorialPositionSources { get; private set; }

    public abstract void Fill(TView view);

    /// <summary>For what stands between the cards.</summary>
    public virtual void SetLast(bool isLast) { }

    protected void ShowState(Rarity rarity, bool isAvailable, bool isSelected, bool isNew)
    {
        _ground.picture = new PictureField(rarity, Corner.Card - Frame);
        _graphicColorModifier.SetValue(isAvailable ? 0 : 1);
        _paper.Change(isAvailable ? new Paper(Corner.Card) : new Panel(), isPaper: isAvailable);
        _selectedFrame.SetActive(isSelected);
        _selectedLabel.SetActive(isSelected);
        _newIcon.SetActive(isNew);
    }

    protected static Node Halo(SKColor color) => Box().On(new Art.Theme.Ribbon(color, Corner.Card + Space.Small)).Fill(-Space.Small).Active(false);

    /// <summary>What stands on the coloured ground.</summary>
    protected abstract Node BuildThing();

    protected abstract Node BuildWords();

    /// <summary>What shows around the card's edge.</summary>
    protected virtual Node? BuildBehind() => null;

    protected sealed override Node Build()
    {
        var words = Column(BuildWords()).Stretch().Padding(Space.Row, 0).Spacing(Space.Small).Height(wordsHeight);
        var face = Column(Box(BuildThing()).Flex(1, 1).As(out _ground).As(out _graphicColorModifier), words)
            .Stretch().Padding(Frame).Fill().Style(Parts.Paper).As(out _paper);
        var card = Box(
            BuildBehind(),
            Halo(Palette.fern).As(out _selectedFrame),
            face,
            Ribbon(Palette.fern, "EquipmentSelected").At(Anchor.TopLeft, Space.Snug, 20).As(out _selectedLabel),
            Ribbon(Palette.coral, "GoodNew").At(Anchor.TopRight, -Space.Snug, 20).As(out _newIcon));
        _graphicColorModifier.ChangeColors(new(Color.White, Palette.mist.Darker(12).ToColor()));
        tutorialPositionSources = new(card.Mark(Anchor.Center), words.Mark(Anchor.Right), card.rect);
        return Clickable(card).With<TouchArea>().Size(width, height).As(out _clickRegistrator);
    }
}
