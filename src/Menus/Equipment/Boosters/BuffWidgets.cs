using Art.Theme;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.Core.Common.Ui;
using Common.Ui.TextLocalization;
using Orvex;
using Quarn;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment.CoreParametersBoosters;

/// <summary>A buff's icon on the colour of its level, and that level.</summary>
public abstract class CoreParametersBuffWidget : KelvoBehavior
{
    private Image _buffIcon;
    private VertexGradient _backgroundGradient;
    private TextLocalization _levelTextLocalization;

    public virtual void Prepare(BuffView buff)
    {
        _buffIcon.sprite = buff.buffIcon;
        _backgroundGradient.SetGradient(buff.backgroundGradient, horizontal: false);
        _levelTextLocalization.Format(buff.level);
    }

    protected Node Tile(float size) => Stack(Box().Size(size * .76f, size * .76f).As(out _buffIcon)).Tinted(out _backgroundGradient, Corner.Hollow).Size(size, size);

    protected Node Level(TextStyle style) => Pattern("BuffLevel", style, out _levelTextLocalization).Style(Centered);
}

public sealed class CoreParametersBuffShortWidget : CoreParametersBuffWidget
{
    protected override Node Build() => Column(Tile(104), Level(Small)).Spacing(Space.Small);
}

/// <summary>Also says what the buff is called and what it does.</summary>
public sealed class CoreParametersBuffLongWidget : CoreParametersBuffWidget
{
    public const float LevelWidth = 120;

    private Text _buffNameText;
    private Text _descriptionText;

    public override void Prepare(BuffView buff)
    {
        base.Prepare(buff);
        (_buffNameText.text, _buffNameText.color, _descriptionText.text) = (buff.buffName, buff.buffNameColor, buff.buffDescription);
    }

    protected override Node Build() => Row(
            Tile(80),
            Column(Text("", Strong).As(out _buffNameText), Text("", Small with { line = 1.2f }).As(out _descriptionText)).Stretch().Width(0).Flex(),
            Level(SmallNumber).Width(LevelWidth))
        .Style(Well).Padding(Space.Snug, Space.Small).Spacing(Space.Row).Height(104);
}
