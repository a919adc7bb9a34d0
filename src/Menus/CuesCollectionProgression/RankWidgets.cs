using System.Numerics;
using Art.Theme;
using Client.Ui.AppliedGoods;
using Client.Ui.Equipment;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.Core.Pool8.UI;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.RewardsScreen.CuesCollectionProgression;

/// <summary>The avatar in the frame of its rank, the collection's level, and what the rank adds to every cue.</summary>
public sealed class RankPanelWidget : KelvoBehavior
{
    private ProfileAvatarWidget _avatarWidget;
    private TextLocalization _levelText;
    private BonusParameterWidget[] _parameters;

    /// <summary>Force, accuracy, bounce and spin.</summary>
    public IReadOnlyList<BonusParameterWidget> parameters => _parameters;

    public void Fill(RankPanelView view)
    {
        _avatarWidget.Prepare(view.avatar);
        SetLevel(view.level);
        foreach (var (widget, value) in _parameters.Zip([view.bonuses.force, view.bonuses.accuracy, view.bonuses.bounce, view.bonuses.spin]))
            widget.Fill(value);
    }

    public void SetLevel(int level) => _levelText.Format(level);

    protected override Node Build() => Row(
        New(out _avatarWidget).Size(96, 96),
        Column(Pattern("CuesCollectionLevel", Heading, out _levelText), Text("CuesCollectionBonuses", Small)).Align(Anchor.Left).Padding(Space.Small, 0),
        Spacer(),
        Many(CueParameter.all.Length, static i => new BonusParameterWidget(CueParameter.all[i]), out _parameters))
        .Style(Lifted).Padding(Space.Cards, 0, Space.Row, 0).Spacing(Space.Row);
}

/// <summary>One bonus of a rank, as a whole number with its sign.</summary>
public abstract class BonusValueWidget : KelvoBehavior
{
    private Text _valueText;

    public int formattedValue { get; private set; }

    public void Fill(float value)
        => _valueText.text = NumberHelpers.FormatWithSign(formattedValue = (int)MathF.Round(value), TextFormatting.Sign.Plus, Position.Prefix);

    public Vector3 GetValueWorldPosition() => _valueText.rect.position;

    protected Node Value(TextStyle style) => Text("", style).As(out _valueText);

    protected void SetColor(SkiaSharp.SKColor color) => _valueText.color = color.ToColor();
}

public sealed class BonusParameterWidget(CueParameter parameter) : BonusValueWidget
{
    private UiInputClickRegistrator _clickRegistrator;
    private ParticleSystem _upgradeEffect;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public TitledToolTipWithIconSetup toolTipSetup { get; private set; }

    public void PlayUpgradeEffect() => _upgradeEffect.Play();

    protected override Node Build()
    {
        var row = Row(Icon(parameter.icon, 60), Text(parameter.titleKey, Strong).Width(0).Flex(), Value(CardNumber), RevealEffects.Sparks(.5f, out _upgradeEffect));
        toolTipSetup = new(row.rect, Direction.Down, Art.Icons.Icons.Sprite(parameter.icon), parameter.titleKey, parameter.titleKey + "Info");
        return Clickable(row).Style(Well).Padding(Space.Row, 0).Spacing(Space.Snug).Size(296, 88).As(out _clickRegistrator);
    }
}

/// <summary>A stage that is a rank: its frame, and its bonuses with those lit that grow.</summary>
public sealed class RankRewardCardWidget() : RoadSlot(Palette.violet, MainWidget.PointsIcon, 300)
{
    private Image _avatarFrameImage;
    private Text _avatarFrameName;
    private BonusParameter[] _parameters;

    public IReadOnlyList<BonusParameter> parameters => _parameters;

    public void Fill(CuesCollectionRankGoodView rank)
    {
        _avatarFrameImage.sprite = rank.avatarFrameIcon;
        _avatarFrameName.text = rank.avatarFrameNameLocalizedText;
        foreach (var (widget, bonus) in _parameters.Zip([rank.bonuses.power, rank.bonuses.accuracy, rank.bonuses.bounce, rank.bonuses.spin]))
            widget.Fill(bonus);
    }

    protected override Node BuildContent() => Column(
        Stack(Icon("cue", 84), Box().Size(136, 136).As(out _avatarFrameImage)).On(new Halo(Palette.violet.Fade(.7f))),
        Text("", Heading).Style(Centered).Style(Wrapped).Width(270).As(out _avatarFrameName),
        Grid(116, 46, 2, Many(CueParameter.all.Length, static i => new BonusParameter(CueParameter.all[i]), out _parameters)).Spacing(Space.Tiny))
        .Padding(0, Space.Cards, 0, 0).Spacing(Space.Snug);

    public sealed class BonusParameter(CueParameter parameter) : BonusValueWidget
    {
        public bool highlighted { get; private set; }

        public void Fill(CuesCollectionRankGoodView.Bonuses.Parameter bonus)
        {
            Fill(bonus.value);
            highlighted = bonus.highlighted;
            SetColor(highlighted ? Palette.honey : Palette.mist);
        }

        protected override Node Build() => Row(Icon(parameter.icon, 40), Value(RowNumber)).Spacing(Space.Small);
    }
}
