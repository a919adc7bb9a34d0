/*
 * Draws the wedges of the wheel with their prizes, and the pointer that passing handles bend.
 * Prepare gives a sector its place, pictures and text; after that only its lamps change, through
 * SetLamps. The pointer is given the wheel's angle through Follow and remembers the sector it is
 * hooked in, from which it works out its bend, so it needs Prepare before the first Follow.
 */
using System.Numerics;
using Art.Rewards;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Pve;
using Client.Ui.Views.Goods.Pve.Boosters;
using Client.Ui.Views.SpinWheel;
using Common.Localization;
using Common.Sounds.Assets;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SpinWheel;

/// <summary>A prize on its wedge, with its lamps on the rim and the handle on its border. Sectors follow each other against the clock.</summary>
public sealed class SectorWheelWidget : KelvoBehavior
{
    private const float Radius = RotationRootWidget.Size / 2 * WheelFrame.Inner;
    private const float LampRadius = Radius + 27;

    private Surface _background;
    private Image _icon;
    private Text _amountText;
    private Node _handleArm;
    private Surface _handle;
    private readonly Node[] _lampArms = new Node[2];
    private readonly SceneObject[] _lights = new SceneObject[2];

    public Vector3 vfxPrizePosition => _icon.rect.position;

    /// <summary>
    /// A loot box counts as 1, whatever it holds. A type without an arm throws, and Prepare lets
    /// that through, so a new kind of prize needs an arm here before a wheel can show it.
    /// </summary>
    public static string GetText(BaseGoodView goodView) => goodView switch
    {
        HardCurrencyGoodView good => Shortening.Perform(good.delta),
        SoftCurrencyGoodView good => Shortening.Perform(good.delta),
        LootBoxGoodView => Count(1),
        AssistantsEnergyTokensGoodView good => Count(good.count),
        CoreParametersBoosterGoodView good => Count(good.count),
        RandomCoreParametersBoosterGoodView good => Count(good.count),
        BallRemovalTicketsBoosterGoodView good => Count(good.amount),
        BlastHitTicketsBoosterGoodView good => Count(good.amount),
        DragCueBallTicketsBoosterGoodView good => Count(good.amount),
        ExtraAccuracyTicketsBoosterGoodView good => Count(good.amount),
        ExtraHitsTicketsBoosterGoodView good => Count(good.amount),
        RemoveClosedPocketTicketsBoosterGoodView good => Count(good.amount),
        ReverseStepTicketsBoosterGoodView good => Count(good.amount),
        EnergyTicketsGoodView good => Count(good.amount),
        BallRemovalFreePeriodBoosterGoodView good => Period(good.duration),
        ExtraAccuracyFreePeriodBoosterGoodView good => Period(good.duration),
        ExtraHitsFreePeriodBoosterGoodView good => Period(good.duration),
        EnergyFreePeriodGoodView good => Period(good.duration),
        _ => throw new ArgumentOutOfRangeException(nameof(goodView), $"Missing implementation for type {goodView.GetType().FullName}"),
    };

    public void Prepare(SectorView view, WheelFinish finish)
    {
        var degrees = view.centralAngleDegrees;
        // Sector k is centred k + .5 sectors against the clock: at 45 degrees sector 1 lies at
        // 67.5, and 1.5 / 8 turns of the wheel bring it to the top. This needs sectors of equal
        // angle that make up 360 degrees.
        rect.localEulerAngles = new(0, 0, degrees * (view.indexReward + .5f));
        // The chord of the wedge, at 45 degrees about .77 of the radius.
        _background.rect.SetSize(new(2 * Radius * MathF.Sin(float.DegreesToRadians(degrees / 2)), Radius));
        _background.picture = new WheelSector((SkiaSharp.SKColor)view.colorBackground, finish.metal, degrees);
        _icon.sprite = view.goodSprite;
        _amountText.text = GetText(view.goodView);
        _handle.picture = new WheelStud(finish.metal);
        _handleArm.Turn(-degrees / 2);
        // At 45 degrees the lamps stand 9 degrees to either side of the middle, so they are 18
        // apart within a sector and 27 across a border, where the handle sits.
        _lampArms[0].Turn(-degrees / 5);
        _lampArms[1].Turn(degrees / 5);
    }

    /// <summary>One of its two lamps is on at a time.</summary>
    public void SetLamps(bool isFirstLit)
    {
        _lights[0].SetActive(isFirstLit);
        _lights[1].SetActive(!isFirstLit);
    }

    /// <summary>
    /// Handle and lamps sit off the centre of their arms, so turning an arm in Prepare swings them
    /// along the rim.
    /// </summary>
    protected override Node Build() => Box(
        Box().At(Anchor.Bottom).As(out _background),
        Box().At(Anchor.Center, 0, Radius * .61f).Size(118, 118).With<Image>(image => image.keepsAspect = true).As(out _icon),
        Text("", Number).At(Anchor.Center, 0, Radius * .87f).As(out _amountText).With<Text>(text => text.shadow = Palette.shade.ToColor().WithAlpha(.55f)),
        Lamp(0), Lamp(1),
        Box(Box().At(Anchor.Center, 0, Radius + 20).Size(34, 34).As(out _handle)).As(out _handleArm));

    private static string Count(long count) => NumberHelpers.FormatWithSign(count, TextFormatting.Sign.Multiply, Position.Prefix);

    private static string Period(TimeSpan duration) => Texts.Of(duration);

    /// <summary>
    /// The dark stud always stays; SetLamps switches just the lit one that covers it.
    /// </summary>
    private Node Lamp(int index) => Box(
        Box(Box().Fill().On(new WheelStud(Palette.ivory, isLit: true)).As(out _lights[index]))
            .On(new WheelStud(Palette.honey.Darker(14))).At(Anchor.Center, 0, LampRadius).Size(20, 20)).As(out _lampArms[index]);
}

/// <summary>Is bent by each handle that passes, and snaps back with a knock.</summary>
public sealed class SectorPointerWidget : KelvoBehavior
{
    private Surface _picture;
    private WheelView _wheelView;
    /// <summary>
    /// Lags behind the sector at the top until a handle slips past the pointer.
    /// </summary>
    private int _hookedSector;

    public void Prepare(WheelView view, WheelFinish finish) => (_wheelView, _hookedSector, _picture.picture) = (view, 0, new WheelPointer(finish));

    public void Follow(float normalizedAngle)
    {
        var count = _wheelView.rewardViews.Length;
        // The remainder catches a product that rounds up to count when the angle is just below 1.
        var current = (int)(normalizedAngle * count) % count;
        var inside = normalizedAngle * count % 1;
        var (backward, forward) = (_wheelView.backwardPointerDeviationOffset * count, _wheelView.forwardPointerDeviationOffset * count);
        // The bend in sector widths. With 8 sectors and offsets of .01, both are .08: the pointer
        // hangs straight from .08 to .92 of its sector, is bent by .08 at the border and by .16,
        // the limit, at .08 into the next one. The last case mirrors this for a wheel that turns
        // back.
        var bend = current == _hookedSector ? Math.Min(inside - backward, 0) + Math.Max(inside + backward - 1, 0)
            : current == (_hookedSector + 1) % count ? inside + backward : inside - 1 - backward;
        var deviation = bend / (backward + forward);
        // The pointer goes straight to the current sector, even if a long frame has skipped
        // several, so a frame gives one knock at most.
        if (Math.Abs(deviation) > 1)
        {
            (_hookedSector, deviation) = (current, 0);
            SoundsConfigContainer.Play(static _ => WheelSounds.Knock);
        }
        rect.localEulerAngles = new(0, 0, deviation * _wheelView.maxPointerDeviation);
    }

    protected override Node Build() => Box().As(out _picture).At(Anchor.Top, 0, Space.Small).Pivot(.5f, .69f).Size(110, 110);
}
