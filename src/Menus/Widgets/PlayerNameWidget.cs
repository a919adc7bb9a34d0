using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Base;

/// <summary>A player's name, in gold where that was earned.</summary>
public sealed class PlayerNameWidget(TextStyle style, Anchor alignment = Anchor.Left) : KelvoBehavior
{
    private Text _text;
    private Inked _ink;

    public PlayerNameWidget() : this(PosterHeading) { }

    public void SetText(string text, bool isGolden)
    {
        (_text.text, _ink.isGolden) = (text, isGolden);
        _ink.Refresh();
    }

    // names are the players' own: tags in them are letters like any other, and a long one shrinks as far as it must
    protected override Node Build() => Stack(Text("", style).With<Text>(text => (text.showsTags, text.alignment) = (true, alignment))
        .With<LayoutElement>(element => element.minWidth = 0).As(out _text).As(out _ink)).Stretch();
}
