/*
 * Shows a cue's level on a ball and, beside it, either a bar of cards toward the next level or a
 * label for the last one. Prepare sets these from a Context, while SetRarity colours the ball
 * apart from it. CardsSpendAnimation moves the same bar without SetProgress, so a later Prepare is
 * what brings bar and badge back in line with the cue. The counter widget drives a bar among its
 * children through SetProgress.
 */
using System.Collections;
using Art.Theme;
using Client.AnimationsHelpers;
using Client.Ui.Goods.Cards;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Equipment;
using Common.CancellationToken;
using Common.Core.Common.Ui.Utilities;
using Common.DataTypes;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.GuiElemetns;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>A cue's level, and its cards toward the next.</summary>
public sealed class CueExperienceWidget(float height = 36) : KelvoBehavior
{
    private SceneObject _unlockedRoot;
    private SceneObject _maxLevelReachedRoot;
    private Surface _levelBall;
    private CueProgressBarWidget _cueProgressBar;
    private Text _level;
    private UiInputClickRegistrator _toolTipClickRegistrator;
    private ToolTipSetup<CueLevelToolTipContent> _toolTipSetup;
    private SimpleAnimationController _upgradeProgressBarAnimationController;

    public bool showLevelWhenMaxReached { get; init; } = true;

    public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;
    public ToolTipSetup<CueLevelToolTipContent> toolTipSetup => _toolTipSetup;

    public void Prepare(Context context)
    {
        // A starter cue hides the whole clickable row, and with it the tool tip; the outer stack
        // that sets the height stays active.
        _unlockedRoot.SetActive(!context.isStarter);
        _cueProgressBar.SetProgress(context.points, context.nextLevelPoints);
        _level.text = $"{context.levelIndex + 1}";
        // The ball goes only when the last level is reached and showLevelWhenMaxReached is off.
        _levelBall.sceneObject.SetActive(!context.maxLevelReached || showLevelWhenMaxReached);
        _maxLevelReachedRoot.SetActive(context.maxLevelReached);
        _cueProgressBar.sceneObject.SetActive(!context.maxLevelReached);
    }

    public void SetRarity(CueRarity rarity) => _levelBall.picture = new BallMark(CueGoodCardWidget.ColorOf(rarity));

    /// <summary>The cards of one level run out of the bar.</summary>
    public IEnumerator CardsSpendAnimation(Context startContext, float duration)
    {
        // startContext must hold the points from before the upgrade. With 24 cards and 20 to pay,
        // the text reads 14 of 20 halfway with the bar half full; at the end 4 remain and the bar
        // is empty.
        var (start, spent) = (startContext.points, startContext.nextLevelPoints);
        // The tween doesn't touch the badge, so without this the arrow and the ready colour would
        // stay while the cards run out.
        _cueProgressBar.HideReadyToUpgrade();
        // The filling is 1 - t because points over price would run from 1.2 to .2 in that case.
        // Ceiling keeps a card in the count until it is wholly spent.
        return new Tween(Ease.Linear).Play(duration, t => _cueProgressBar.SetPointsAndFillingDirectly((int)MathF.Ceiling(start - spent * t), spent, 1 - t));
    }

    public IEnumerator UpgradeProgressBarAnimationProcess()
        => _upgradeProgressBarAnimationController.PlayAnimationClip(_upgradeProgressBarAnimationController.clip, new CancellationToken());

    protected override Node Build()
    {
        var level = Ball(Palette.azure, height * 1.6f, out _level).As(out _levelBall);
        var content = Row(
            level,
            New(() => new CueProgressBarWidget(height), out _cueProgressBar).Width(0).Flex(),
            Price(Text("CueMaxLevel", SmallNumber)).Height(height).Flex().As(out _maxLevelReachedRoot)).Align(Anchor.Left).Spacing(Space.Small);
        Clickable(content).With<TouchArea>().As(out _toolTipClickRegistrator).WithToolTip(Direction.Up, out _toolTipSetup).As(out _unlockedRoot);
        var root = Stack(content).Stretch().Height(height * 1.6f).As(out _upgradeProgressBarAnimationController);
        // The keys pair a time with a scale: the ball swells to 1.35 at .15 and is back at 1 when
        // the clip ends. The controller comes from the line above, so that has to run first.
        _upgradeProgressBarAnimationController.Clip(.4f).Track(value => level.Scale(value), (0, 1), (.15f, 1.35f), (.4f, 1));
        return root;
    }

    public sealed record Context(bool isStarter, int levelIndex, int points, int nextLevelPoints, bool maxLevelReached)
    {
        public Context(Cue cue) : this(cue.isStarter, cue.levelIndex, cue.points, cue.nextLevelPoints, cue.maxLevelReached) { }
    }
}

public sealed class CueProgressBarWidget(float height) : KelvoBehavior
{
    private Text _value;
    private ProgressBarWidget _progressBar;
    private SceneObject _readyToUpgradeRoot;

    public void SetProgress(long value, int maxValue)
    {
        // A maxValue of 0 gives a full bar and avoids a division by zero. More cards than needed
        // give a filling above 1.
        SetPointsAndFillingDirectly(value, maxValue, maxValue > 0 ? (float)value / maxValue : 1);
        SetReadyToUpgrade(value >= maxValue);
    }

    /// <summary>
    /// Leaves badge and colour as they are, so that an animation can set text and filling apart
    /// from each other.
    /// </summary>
    public void SetPointsAndFillingDirectly(long points, int nextStagePoints, float filling)
    {
        _value.text = NumberHelpers.FormatFractionalNumber(points, nextStagePoints);
        _progressBar.SetFilling(filling);
    }

    public void HideReadyToUpgrade() => SetReadyToUpgrade(false);

    protected override Node Build() => ProgressBar(Palette.azure, height, out _progressBar).On(new Ribbon(Palette.lift, height / 2)).Add(
        BarText(out _value),
        Row(Parts.Sign("up", height * .7f)).On(Art.Theme.Badge.possible).At(Anchor.Right, Space.Small).Size(height * 1.2f, height * 1.2f)
            .With<Popping>().As(out _readyToUpgradeRoot));

    private void SetReadyToUpgrade(bool isReady)
    {
        _readyToUpgradeRoot.SetActive(isReady);
        _progressBar.SetColor((isReady ? Palette.fern : Palette.azure).ToColor());
    }
}

/// <summary>Counts cards into the bar beside it.</summary>
public sealed class CueProgressCounterAnimationWidget : BaseCounterAnimationWidget
{
    private int _nextLevelPoints;

    public void Fill(long valueFrom, long valueTo, int nextLevelPoints)
    {
        PrepareAnimation(valueFrom, valueTo);
        // Has to be set before SetValue, which measures the count against it; otherwise the first
        // value would show with the old limit.
        _nextLevelPoints = nextLevelPoints;
        SetValue(valueFrom);
    }

    public void SetValue(long value) => GetComponentInChildren<CueProgressBarWidget>(true)!.SetProgress(value, _nextLevelPoints);

    protected override void OnValueChanged(long value, float t) => SetValue(value);
}
