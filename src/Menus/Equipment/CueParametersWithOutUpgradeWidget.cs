using Art.Icons;
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>What a cue can do now, with the bonus of the player's rank, and what it could at its last level.</summary>
public sealed class CueParametersWithOutUpgradeWidget : KelvoBehavior
{
    private Parameters _force;
    private Parameters _accuracy;
    private Parameters _bounce;
    private Parameters _spinPercent;

    /// <summary>Force, accuracy, bounce and spin, each with its tool tip.</summary>
    public Parameters[] rows => [_force, _accuracy, _bounce, _spinPercent];

    public void Prepare(Context context)
    {
        var (cue, bonuses) = context;
        var (now, last) = (cue.cueLevelSpecificationViewValues[cue.levelIndex], cue.cueLevelSpecificationViewValues[^1]);
        _force.Fill(now.force, last.force, bonuses.force, cue.cueParametersViewMax);
        _accuracy.Fill(now.accuracy, last.accuracy, bonuses.accuracy, cue.cueParametersViewMax);
        _bounce.Fill(now.bounce, last.bounce, bonuses.bounce, cue.cueParametersViewMax);
        _spinPercent.Fill(now.spin, last.spin, bonuses.spin, cue.cueParametersViewMax);
    }

    protected override Node Build() => Column(
        New(static () => new Parameters(CueParameter.force), out _force),
        New(static () => new Parameters(CueParameter.accuracy), out _accuracy),
        New(static () => new Parameters(CueParameter.bounce), out _bounce),
        New(static () => new Parameters(CueParameter.spin), out _spinPercent)).Stretch().Spacing(Space.Small);

    public sealed record Context(Cue cue, RankBonusesView rankBonusesView);

    public sealed class Parameters(CueParameter parameter) : KelvoBehavior
    {
        private ProgressBarWidget _currentProgressBar;
        private ProgressBarWidget _maxProgressBar;
        private ProgressBarWidget _bonusProgressBar;
        private Text _currentValue;
        private UiInputClickRegistrator _toolTipClickRegistrator;

        public TitledToolTipWithIconSetup toolTipSetup { get; private set; }
        public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;

        public void Fill(float value, float lastValue, float bonus, float scale)
        {
            _currentValue.text = $"{MathF.Round(value + bonus)}";
            _currentProgressBar.SetFilling(value / scale);
            _bonusProgressBar.SetFilling((value + bonus) / scale);
            _maxProgressBar.SetFilling((lastValue + bonus) / scale);
        }

        protected override Node Build()
        {
            var row = Row(
                Icon(parameter.icon, 44),
                Text(parameter.titleKey, Strong).Width(140),
                ProgressBar(Palette.honey.Fade(.35f), 24, out _maxProgressBar).Flex()
                    .Add(Over(Palette.fern, out _bonusProgressBar), Over(Palette.honey, out _currentProgressBar)),
                Text("", RowNumber).With<Text>(text => text.alignment = Anchor.Right).Width(56).As(out _currentValue));
            toolTipSetup = new(row.rect, Direction.Up, Icons.Sprite(parameter.icon), parameter.titleKey, parameter.titleKey + "Info");
            return Clickable(row).With<TouchArea>().Spacing(Space.Snug).As(out _toolTipClickRegistrator);

            static Node Over(SKColor color, out ProgressBarWidget bar) => ProgressBar(color, 24, out bar).Fill().With<Surface>(groove => groove.enabled = false);
        }
    }
}

/// <summary>How one of the four things that tell cues apart is shown.</summary>
public sealed record CueParameter(string icon, string titleKey)
{
    public static readonly CueParameter force = new("booster blast hit", "CueForce");
    public static readonly CueParameter accuracy = new("booster extra accuracy", "CueAccuracy");
    public static readonly CueParameter bounce = new("bounce", "CueBounce");
    public static readonly CueParameter spin = new("booster reverse step", "CueSpin");
    public static readonly CueParameter[] all = [force, accuracy, bounce, spin];
}
