using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Base;

/// <summary>A player's name, in gold where that was earned.</summary>
public sealed class PlayerNameWidget(TextStyle style, Anchor alignment = Anchor.Left) : KelvoBehavior
{
    private Text _basicText;
    private Text _goldenText;

    public PlayerNameWidget() : this(PosterHeading) { }

    public void SetText(string text, bool isGolden)
    {
        _basicText.text = _goldenText.text = text;
        _basicText.sceneObject.SetActive(!isGolden);
        _goldenText.sceneObject.SetActive(isGolden);
    }

    protected override Node Build() => Stack(
        Name().As(out _basicText),
        Name().With<Text>(text => text.color = Palette.brass.ToColor()).Active(false).As(out _goldenText)).Stretch();

    // names are the players' own: tags in them are letters like any other, and a long one shrinks as far as it must
    private Node Name() => Text("", style).With<Text>(text => (text.showsTags, text.alignment) = (true, alignment))
        .With<LayoutElement>(element => element.minWidth = 0);
}
