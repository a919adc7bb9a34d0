/*
 * Shows a cue as a small card, picture over name, on a ground chosen by rarity.
 * CueInfoToolTipContainer makes the card clickable and remembers its cue; it doesn't open the tool
 * tip itself, but offers the click and the setup to its owner. Prepare can be called again to show
 * another cue.
 */
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Equipment;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.Views.Equipment;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>A small card of a cue; a click asks for its tool tip.</summary>
public sealed class CueInfoToolTipContainer(float scale) : KelvoBehavior
{
    private UiInputClickRegistrator _toolTipClickRegistrator;
    private CueInfoWidget _cueInfoWidget;
    private ToolTipSetup<CueInfoToolTipContent> _toolTip;

    public CueInfoToolTipContainer() : this(1) { }

    public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;
    public ToolTipSetup<CueInfoToolTipContent> toolTip => _toolTip;
    public Cue cue { get; private set; }

    /// <summary>
    /// Keeps the cue as well as drawing it, so that whoever handles the click can read which cue
    /// the tip is about.
    /// </summary>
    public void Prepare(Cue cue) => _cueInfoWidget.Prepare(this.cue = cue);

    protected override Node Build() => Clickable(Stack(New(() => new CueInfoWidget(scale), out _cueInfoWidget)))
        .As(out _toolTipClickRegistrator).WithToolTip(Direction.Up, out _toolTip);
}

/// <summary>A cue's picture and name on the ground of its rarity; 128 × 168 at a scale of 1.</summary>
public sealed class CueInfoWidget(float scale) : KelvoBehavior
{
    private Text _title;
    private CueImage _icon;
    private Surface _ground;

    public void Prepare(Cue cue)
    {
        _title.text = Texts.Get(cue.cueKey);
        _icon.Show(cue.icon);
        _ground.picture = cue.cueRarityView.Ground(Corner.Ribbon);
    }

    protected override Node Build() => Column(
            Stack(New(() => new CueImage(140 * scale), out _icon)).Flex(1, 1).As(out _ground),
            Text("", SmallNumber with { size = 22 }).Style(Centered).Height(34).As(out _title))
        .Stretch().Padding(5, 5, 5, 2).On(new Paper(Corner.Price, false), true).Size(128 * scale, 168 * scale);
}

public static class CueRarityLooks
{
    /// <summary>
    /// The rarity is cast by its number, so both enums must give the same number to the same
    /// rarity, or a cue gets the ground of another.
    /// </summary>
    public static PictureField Ground(this CueRarityView view, float corner) => new((Rarity)view.rarity, corner);
}
