/*
 * Fills an offer card with a row of booster bundles, each with its buffs, an optional loot box and
 * a price. Data runs downwards: Prepare hands each bundle's context to BundleWidget.Fill, which
 * passes the buff states to two BuffsWidgets, and these fill one BuffWidget per state. The card
 * and the buff rows size themselves from a prefab that their Build fetches, so Build must run
 * before anything is filled. Clicks go the other way, through the registrators that each bundle
 * exposes.
 */
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Views.Goods;
using Common.Core.Common.Ui;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using Quarn;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.AnimationController;
using SkiaSharp;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Offers.CoreParametersBoostersOffer;

public sealed class OfferCardWidget(SKColor color) : BaseOfferWidget(color), IOfferCard<OfferCardWidget.Context>, IExample
{
    private RectTransform _bundlesRoot;
    private BundleWidget _bundlePrefab;

    /// <summary>
    /// Starts empty, so entries can be listed before Prepare. Each Prepare assigns a new result, so
    /// read it again afterwards instead of keeping the old array.
    /// </summary>
    public BundleWidget[] bundlesWidgets { get; private set; } = [];
    public override IEnumerable<IOfferEntry> entries => bundlesWidgets;

    public void Prepare(Context context)
    {
        Show(context.countdownTimerContext, context.firstPurchaseGiftLabelActive);
        // The widget at index i gets the bundle at index i, so the order in the context is the
        // order in bundlesWidgets.
        bundlesWidgets = _bundlesRoot.ResizeGrid(_bundlePrefab, context.bundles.Length, (bundle, i) => bundle.Fill(context.bundles[i]));
    }

    /// <summary>
    /// Covers three cases side by side: a bundle without a box, one with a box, and one with a box
    /// and an extra buff at its maximum. The last borrows the look of buffs[0], so the sample
    /// boosters must have at least one buff that is not extra.
    /// </summary>
    public void ShowExample()
    {
        var (boosters, box) = (OfferExamples.Good<CoreParametersBoosterGoodView>(), GoodExamples.lootBox);
        var buffs = BuffsWidget.GetStates(boosters, isExtra: false);
        var bundle = new BundleWidget.Context("", "Bundle", OfferExamples.terms.iapPriceTextProvider, boosters, box, buffs, []);
        var maxed = new BuffWidget.MaxReachedParametersState(buffs[0].icon, buffs[0].backgroundGradient);
        Prepare(new([bundle with { lootBoxGoodView = null }, bundle, bundle with { extraBuffs = [maxed] }], OfferExamples.terms.countdownTimerContext, true));
    }

    protected override Node Build()
    {
        Original(out _bundlePrefab);
        return Shelf("BoostersOfferSlogan", Row().As(out _bundlesRoot));
    }

    public sealed record Context(BundleWidget.Context[] bundles, CountdownTimerContext? countdownTimerContext, bool firstPurchaseGiftLabelActive);
}

/// <summary>Many boosters of one kind, with a box on top.</summary>
public sealed class BundleWidget : KelvoBehavior, IOfferEntry
{
    private Surface _ground;
    private Image _boosterIcon;
    private Text _titleText;
    private Text _bundlePrimeGoodAmountText;
    private BuffsWidget _buffsWidget;
    private BuffsWidget _extraBuffsWidget;
    /// <summary>
    /// Holds the plus sign together with the extra buffs, so one switch hides both.
    /// </summary>
    private SceneObject _extraContentGo;
    private SceneObject _bonusBadgeGo;
    private Image _bonusLootBoxImage;
    private IapPriceWidget _iapPriceWidget;
    private UiInputClickRegistrator _buyClickRegistrator;
    private UiInputClickRegistrator _infoClickRegistrator;
    private PingPongAnimationController _pingPongAnimationController;

    /// <summary>
    /// Null until Fill has run.
    /// </summary>
    public string entryKey { get; private set; }
    public IClickRegistrator buyClickRegistrator => _buyClickRegistrator;
    public IClickRegistrator infoClickRegistrator => _infoClickRegistrator;

    /// <summary>
    /// Sets every part on each call, also those it hides, so a widget filled again shows nothing of
    /// its previous bundle.
    /// </summary>
    public void Fill(Context context)
    {
        var boosters = context.primeGoodView;
        (entryKey, _titleText.text, _boosterIcon.sprite) = (context.bundleKey, context.titleLocalizationText, boosters.boosterIcon);
        // The ground takes its single colour from the middle of the boosters' gradient.
        _ground.picture = new PictureField(boosters.cardBackgroundGradient.Middle(), rays: false);
        _bundlePrimeGoodAmountText.text = NumberHelpers.FormatWithSign(boosters.count, TextFormatting.Sign.Multiply, Position.Prefix);
        _buffsWidget.Fill(context.buffs);
        _extraBuffsWidget.Fill(context.extraBuffs);
        // With no extra buffs the plus sign must go too, or it would point at nothing.
        _extraContentGo.SetActive(context.extraBuffs.Length > 0);
        // A null box hides the badge, and the next line then clears its sprite.
        _bonusBadgeGo.SetActive(context.lootBoxGoodView != null);
        _bonusLootBoxImage.sprite = context.lootBoxGoodView?.icon;
        _iapPriceWidget.SetPrice(new() { priceTextProvider = context.iapPriceTextProvider });
    }

    /// <summary>
    /// The controller comes from OfferParts.Entry in Build, so this needs a built widget.
    /// </summary>
    public void StepForward(bool isForward) => _pingPongAnimationController.Lead(isForward);

    protected override Node Build()
    {
        // Used twice below: as a child of the ground, and as the node given to OfferParts.Entry
        // along with the controller.
        var thing = Box().At(Anchor.Center, -20, 10).Size(220, 220).As(out _boosterIcon);
        // The box's picture and its tag share one parent, which becomes _bonusBadgeGo, so they
        // appear and vanish together.
        var bonus = Box(Box().Fill().As(out _bonusLootBoxImage), Tag(Palette.coral, Text("OfferBonus", SmallNumber)).At(Anchor.Bottom, 0, -Space.Small).Height(36));
        // between the icons, not between them and their levels
        var plus = Row(Sign("plus", 18)).Padding(0, 0, 0, BuffWidget.LevelHeight);
        return OfferParts.Entry(
            Box(
                thing,
                bonus.At(Anchor.BottomRight, -Space.Snug, Space.Cards).Size(116, 116).As(out _bonusBadgeGo),
                RoundButton(Other, "info", 48).At(Anchor.TopRight, -Space.Snug, -Space.Snug).As(out _infoClickRegistrator)).As(out _ground),
            thing, out _pingPongAnimationController,
            Row(Text("", Heading).As(out _titleText), Text("", Heading).As(out _bundlePrimeGoodAmountText)).Spacing(Space.Snug),
            Row(New(out _buffsWidget), Row(plus, New(out _extraBuffsWidget)).Spacing(Space.Tiny).As(out _extraContentGo)).Spacing(Space.Tiny),
            Button(Pay, "", New(out _iapPriceWidget)).As(out _buyClickRegistrator));
    }

    /// <param name="titleLocalizationText">In the player's language.</param>
    public sealed record Context(
        string bundleKey, string titleLocalizationText, IIapPriceTextProvider iapPriceTextProvider, CoreParametersBoosterGoodView primeGoodView,
        LootBoxGoodView? lootBoxGoodView, BuffWidget.StateBase[] buffs, BuffWidget.StateBase[] extraBuffs);
}

/// <summary>
/// A row with one BuffWidget per state; a bundle uses one for its own buffs and another for the
/// extra ones.
/// </summary>
public sealed class BuffsWidget : KelvoBehavior
{
    private BuffWidget _buffWidgetPrefab;

    /// <summary>
    /// Picks either the extra or the ordinary buffs and keeps their order. It makes only states
    /// with a level; a state for a reached maximum has to be added by the caller, as the card's
    /// example does.
    /// </summary>
    public static BuffWidget.StateBase[] GetStates(CoreParametersBoosterGoodView boosters, bool isExtra) =>
        [.. boosters.details.buffs.Where(buff => buff.isExtra == isExtra).Select(buff => new BuffWidget.BuffState(buff.buffIcon, buff.backgroundGradient, buff.level))];

    /// <summary>
    /// Resizes the grid on its own rect, to no widgets at all for an empty array.
    /// </summary>
    public void Fill(BuffWidget.StateBase[] buffs) => rect.ResizeGrid(_buffWidgetPrefab, buffs.Length, (widget, i) => widget.Fill(buffs[i]));

    protected override Node Build()
    {
        Original(out _buffWidgetPrefab);
        return Row().Spacing(Space.Tiny);
    }
}

/// <summary>A buff's icon on the colour of its level.</summary>
public sealed class BuffWidget : KelvoBehavior
{
    /// <summary>
    /// BundleWidget pads its plus sign by the same height to keep it level with the icons, so both
    /// follow a change here.
    /// </summary>
    public const float LevelHeight = 30;

    private Image _icon;
    private VertexGradient _iconGradient;
    private Text _levelValue;
    private SceneObject _maxGo;

    /// <summary>
    /// Level and maximum label exclude each other. A BuffState of level 4 writes "4" and hides the
    /// label; for a reached maximum the cast gives null, which is written as empty text, and the
    /// label shows.
    /// </summary>
    public void Fill(StateBase state)
    {
        _icon.sprite = state.icon;
        _iconGradient.SetGradient(state.backgroundGradient, horizontal: false);
        _levelValue.text = $"{(state as BuffState)?.level}";
        _maxGo.SetActive(state is MaxReachedParametersState);
    }

    /// <summary>
    /// Both texts share one place of fixed height, so a buff is equally tall with either.
    /// </summary>
    protected override Node Build() => Column(
        Stack(Box().Size(42, 42).As(out _icon)).Tinted(out _iconGradient, Corner.Ribbon).Size(54, 54),
        Stack(Text("", SmallNumber).As(out _levelValue), Text("OfferBuffMax", Small).As(out _maxGo)).Height(LevelHeight));

    /// <summary>
    /// A further kind of state would show its icon but neither level nor label until Fill learns of
    /// it.
    /// </summary>
    public abstract record StateBase(Sprite icon, Gradient backgroundGradient);

    public sealed record BuffState(Sprite icon, Gradient backgroundGradient, int level) : StateBase(icon, backgroundGradient);

    public sealed record MaxReachedParametersState(Sprite icon, Gradient backgroundGradient) : StateBase(icon, backgroundGradient);
}
