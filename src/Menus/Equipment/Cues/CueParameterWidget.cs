/*
 * Draws one cue parameter as a row of icon, title, stacked bars and numbers, and offers an
 * explanation on a click. Prepare reads the values of the present, next and last level and stores
 * them; SetupCurrentValue then draws the number and the two bars that move.
 * AnimateParameterUpgrade runs that same method over the stored values, so Prepare has to come
 * first. The bars share one scale, cue.cueParametersViewMax, which must be above zero.
 */
using System.Collections;
using Art.Icons;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.AppliedGoods;
using Client.Ui.ToolTips;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.GuiElemetns;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>The row of one parameter; a click asks what the parameter means.</summary>
public abstract class CueParameterRow(CueParameter parameter) : KelvoBehavior, IExplained
{
    private UiInputClickRegistrator _toolTipClickRegistrator;

    public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;
    public TitledToolTipWithIconSetup toolTipSetup { get; private set; }

    protected CueParameter parameter { get; } = parameter;

    /// <summary>
    /// Build of a derived row has to pass its node through here, or the click registrator and the
    /// tool tip setup stay unset. The second text key is derived from the title, as CueForce gives
    /// CueForceInfo.
    /// </summary>
    protected Node Explained(Node row)
    {
        toolTipSetup = new(row.rect, Direction.Up, Icons.Sprite(parameter.icon), parameter.titleKey, parameter.titleKey + "Info");
        return Clickable(row).With<TouchArea>().As(out _toolTipClickRegistrator);
    }
}

/// <summary>Four bars over one another: the value, with the bonus, after the upgrade, and at the last level.</summary>
public sealed class CueParameterWidget(CueParameter parameter, bool showsUpgrade) : CueParameterRow(parameter)
{
    private const float ParameterUpgradeDuration = .6f;
    private const float BarHeight = 24;

    private ProgressBarWidget _currentProgressBar;
    private ProgressBarWidget _bonusProgressBar;
    private ProgressBarWidget _upgradeProgressBar;
    private ProgressBarWidget _maxProgressBar;
    private Text _currentValue;
    private Text _upgradeDiffValue;
    private ParticleSystem _upgradeEffect;
    private RectTransform _upgradePlace;
    private SceneObject _tutorialMarkers;
    private Text _currentMarker;
    private Text _upgradeMarker;
    private Text _maxMarker;
    private float _value;
    private float _upgradeValue;
    private float _bonusValue;
    private float _maxProgressBarValue;

    /// <summary>
    /// Compares unrounded values, so a rise from 60.1 to 60.3 counts although its shown difference
    /// is blank.
    /// </summary>
    public bool isRaisedByUpgrade => _upgradeValue != _value;

    public void Prepare(Cue cue, RankBonusesView rankBonuses)
    {
        _value = parameter.Of(cue, cue.levelIndex);
        // The next level is read only when the cue can be upgraded, as levelIndex + 1 needs an
        // entry of its own. Otherwise both values are equal and the row shows no gain.
        _upgradeValue = showsUpgrade && cue.isReadyToUpgrade ? parameter.Of(cue, cue.levelIndex + 1) : _value;
        (_bonusValue, _maxProgressBarValue) = (parameter.bonusOf(rankBonuses), cue.cueParametersViewMax);
        var (upgraded, last) = (_upgradeValue + _bonusValue, parameter.Of(cue, ^1) + _bonusValue);

        SetupCurrentValue(_value);
        // Each bar is filled from zero, not from where another ends. On a scale of 100, a value of
        // 61, a bonus of 4 and an upgrade to 65 give .61, .65 and .69.
        _upgradeProgressBar.SetFilling(upgraded / _maxProgressBarValue);
        _maxProgressBar.SetFilling(last / _maxProgressBarValue);
        // Rounds before subtracting, so 60.4 to 61.6 shows +2; the last section of the format
        // leaves a zero blank.
        _upgradeDiffValue.text = $"{MathF.Round(_upgradeValue) - MathF.Round(_value):+0;-0;''}";
        // Puts the sparks midway between the ends of the current and the upgraded bar, at .65 in
        // the case above; the clamp keeps them on the bar.
        _upgradePlace.anchorMin = _upgradePlace.anchorMax = new(Math.Clamp((_value + upgraded) / 2 / _maxProgressBarValue, 0, 1), .5f);
        (_currentMarker.text, _upgradeMarker.text, _maxMarker.text) = ($"{MathF.Round(_value + _bonusValue)}", $"{MathF.Round(upgraded)}", $"{MathF.Round(last)}");
    }

    /// <summary>Tells above the bar what its three colours stand for.</summary>
    public void ShowTutorialMarkers(bool areShown) => _tutorialMarkers.SetActive(areShown);

    public IEnumerator AnimateParameterUpgrade()
    {
        _upgradeEffect.Play();
        _upgradeDiffValue.text = "";
        SoundsConfigContainer.Play(static sounds => sounds.cueUpgradeParameterSoundName);
        // The number and both moving bars follow the tween, and the bonus bar ends level with the
        // upgrade bar. _value itself keeps the old level until the next Prepare.
        yield return new Tween(Ease.Linear).Play(ParameterUpgradeDuration, t => SetupCurrentValue(float.Lerp(_value, _upgradeValue, t)));
    }

    protected override Node Build() => Explained(Row(
        Icon(parameter.icon, showsUpgrade ? 52 : 44),
        Text(parameter.titleKey, Strong).Width(140),
        ProgressBar(Palette.honey.Fade(.35f), BarHeight, out _maxProgressBar).Flex().Add(
            Over(Palette.fern.Lighter(20), out _upgradeProgressBar), Over(Palette.fern, out _bonusProgressBar), Over(Palette.honey, out _currentProgressBar),
            Row(Mark(Palette.honey, "CueValueNow", out _currentMarker), Mark(Palette.fern.Lighter(20), "CueValueUpgraded", out _upgradeMarker),
                    Mark(Palette.honey.Mix(Palette.sand, .55f), "CueValueMax", out _maxMarker))
                .Spacing(Space.Cards).At(Anchor.Center, 0, 40).Active(false).As(out _tutorialMarkers),
            Box(RevealEffects.Sparks(.5f, out _upgradeEffect)).At(Anchor.Left).Size(0, 0).As(out _upgradePlace)),
        Text("", RowNumber).With<Text>(text => text.alignment = Anchor.Right).Width(56).As(out _currentValue),
        Text("", RowNumber).Style(Gain).Width(56).Active(showsUpgrade).As(out _upgradeDiffValue))).Spacing(Space.Snug);

    /// <summary>
    /// The groove of an upper bar is turned off, as it would cover the bars beneath.
    /// </summary>
    private static Node Over(SKColor color, out ProgressBarWidget bar) => ProgressBar(color, BarHeight, out bar).Fill().With<Surface>(groove => groove.enabled = false);

    private static Node Mark(SKColor color, string key, out Text number) =>
        Row(Box().On(new Art.Theme.Ribbon(color, 10)).Size(20, 20), Text(key, Small), Text("", SmallNumber).As(out number)).Spacing(Space.Small);

    /// <summary>
    /// With a bonus of 3.3, a rise from 60.4 to 61.6 takes the number from 63 to 65, matching the
    /// +2; rounding the sums would give 64 and 65.
    /// </summary>
    private void SetupCurrentValue(float value)
    {
        // beside an upgrade the parts are rounded one by one, so that the number grows by just the difference that was shown
        var number = showsUpgrade
            ? Math.Clamp(MathF.Round(value) + MathF.Round(_bonusValue), 0, MathF.Round(_maxProgressBarValue))
            : MathF.Round(value + _bonusValue);
        _currentValue.text = $"{number}";
        _currentProgressBar.SetFilling(value / _maxProgressBarValue);
        _bonusProgressBar.SetFilling((value + _bonusValue) / _maxProgressBarValue);
    }
}
