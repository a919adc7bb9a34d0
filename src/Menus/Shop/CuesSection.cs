/*
 * Shows three cue offers side by side, with a timer that counts down to their refresh. The type of
 * each slot's context decides what is seen: a lock with a club number, or a preview of the cue.
 * The preview in turn ends in a buy button, a sold-out row or a maxed-out row. Data runs one way,
 * from CuesSectionWidget.Prepare through the slot's Fill to the preview, and clicks come back
 * through the registrators.
 */
using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Views;
using Client.Ui.Views.Equipment;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ShopMenu.Cues;

public sealed class CuesSectionWidget : KelvoBehavior
{
    /// <summary>
    /// Three slots made once in Build; unlike a grid, they are not resized to fit the data.
    /// </summary>
    private CuesSectionSlotWidget[] _slots;
    private TimerWidget _timer;

    public IReadOnlyList<CuesSectionSlotWidget> slots => _slots;

    public void Prepare(Context context)
    {
        // Runs over the widgets, not the contexts, so the array must hold at least three entries:
        // with two, the third slot would throw, and a fourth entry would not be shown.
        foreach (var (index, slot) in _slots.Index())
            slot.Fill(context.slots[index]);
        _timer.Launch(context.refreshUtcProvider);
    }

    protected override Node Build() => Box(
        ShopParts.Stalls(Many(3, out _slots)).Fill(0, TabsRoom),
        Column(Text("ShopCuesRefresh", Small), New(static () => new TimerWidget(RowNumber, withRow: true), out _timer)).Align(Anchor.Right).At(Anchor.TopRight).Height(76));

    /// <summary>
    /// The place in the array is the place in the row, whatever slotIndex each context carries.
    /// </summary>
    public sealed record Context(CuesSectionSlotWidget.BaseContext[] slots, IDynamicDataProvider<TimeSpan> refreshUtcProvider) : ShopMenu.IActiveSection;
}

public sealed class CuesSectionSlotWidget : KelvoBehavior
{
    private CuesSectionSlotCuePreviewWidget _cuesSectionSlotCuePreviewWidget;
    private SceneObject _lockGo;
    private TextLocalization _lockText;

    /// <summary>The server's, which is not its place in the row.</summary>
    public int slotIndex { get; private set; }

    /// <summary>
    /// Belongs to the preview, so it is the same object for each context, but it lies in a hidden
    /// part while the slot is locked.
    /// </summary>
    public IClickRegistrator buyClickRegistrator => _cuesSectionSlotCuePreviewWidget.buyClickRegistrator;

    /// <summary>
    /// Can be called again with another kind of context, since both parts are switched each time.
    /// </summary>
    public void Fill(BaseContext context)
    {
        slotIndex = context.slotIndex;
        // The lock and the preview fill the same box, so just one of them may be active. A context
        // that is neither kind would hide both and then fail at the cast below.
        _lockGo.SetActive(context is UnavailableContext);
        _cuesSectionSlotCuePreviewWidget.sceneObject.SetActive(context is AvailableContext);
        if (context is AvailableContext available)
            _cuesSectionSlotCuePreviewWidget.Prepare(available);
        else
            _lockText.Format(((UnavailableContext)context).clubIndex + 1);
    }

    protected override Node Build() => Box(
        New(out _cuesSectionSlotCuePreviewWidget).Fill(),
        Panel(Icon("lock", 160), Pattern("ShopCueLocked", Heading, out _lockText)).Spacing(Space.Cards).Fill().As(out _lockGo)).Width(0).Flex();

    /// <summary>
    /// Base of all slot states. A new state should derive from AvailableContext if it has a cue to
    /// show, as Fill takes everything else for UnavailableContext.
    /// </summary>
    public abstract record BaseContext(int slotIndex);

    public sealed record UnavailableContext(int slotIndex, int clubIndex) : BaseContext(slotIndex);

    /// <summary>
    /// Available means that the slot is open and has a cue, not that the cue can be bought; that
    /// takes InStockCueOfferContext.
    /// </summary>
    public abstract record AvailableContext(int slotIndex, Cue cue, int cardsPerStepCount) : BaseContext(slotIndex);

    public sealed record InStockCueOfferContext(int slotIndex, Cue cue, int cardsPerStepCount, long price) : AvailableContext(slotIndex, cue, cardsPerStepCount);

    /// <summary>
    /// Carries no price. With maxOut the preview shows the maxed-out row, without it the sold-out
    /// row.
    /// </summary>
    public sealed record OutOfStockOfferContext(int slotIndex, Cue cue, int cardsPerStepCount, bool maxOut) : AvailableContext(slotIndex, cue, cardsPerStepCount);
}

public sealed class CuesSectionSlotCuePreviewWidget : KelvoBehavior
{
    private Surface _ground;
    private CueImage _cueImage;
    private Text _title;
    private Text _rarityText;
    private SceneObject _newLabelGo;
    private CueExperienceWidget _cueExperienceWidget;
    private TextLocalization _cardsByStepCountLocalization;
    private HardCurrencyPriceWidget _hardCurrencyPrice;
    private UiInputClickRegistrator _buyClickRegistrator;
    private SceneObject _soldOutGo;
    private SceneObject _maxOutGo;

    public IClickRegistrator buyClickRegistrator => _buyClickRegistrator;

    /// <summary>
    /// Shows the cue, then picks one of three endings. An out-of-stock offer with maxOut true, for
    /// instance, turns on _maxOutGo and turns off the sold-out row and the button.
    /// </summary>
    public void Prepare(CuesSectionSlotWidget.AvailableContext offer)
    {
        ShowCue(offer.cue);
        _cardsByStepCountLocalization.Format(offer.cardsPerStepCount);
        _soldOutGo.SetActive(offer is CuesSectionSlotWidget.OutOfStockOfferContext { maxOut: false });
        _maxOutGo.SetActive(offer is CuesSectionSlotWidget.OutOfStockOfferContext { maxOut: true });
        _buyClickRegistrator.sceneObject.SetActive(offer is CuesSectionSlotWidget.InStockCueOfferContext);
        // Only this context has a price. For the others the button keeps its old text, which is
        // not seen because the button is hidden.
        if (offer is CuesSectionSlotWidget.InStockCueOfferContext inStock)
            _hardCurrencyPrice.SetPriceWithFormat(new() { amount = inStock.price });
    }

    protected override Node Build() => ShopParts.Stall(
        Box(
            New(static () => new CueImage(540), out _cueImage).At(Anchor.Center),
            Row(Pattern("ShopCueCards", RowNumber, out _cardsByStepCountLocalization)).On(new Ribbon(Palette.ink)).Padding(Space.Row, 0)
                .At(Anchor.BottomRight, -Space.Row, Space.Row).Height(56)).As(out _ground),
        Column(Text("", Title).As(out _title), Text("", Body).As(out _rarityText)),
        Row(New(static () => new CueExperienceWidget(), out _cueExperienceWidget).Width(320),
            Tag(Palette.coral, Text("ShopCueNew", SmallNumber)).As(out _newLabelGo)).Height(64),
        BigButton(Pay, "", New(static () => new HardCurrencyPriceWidget(Number), out _hardCurrencyPrice)).As(out _buyClickRegistrator),
        Row(Text("ShopCueSoldOut", Heading)).Style(Well).Height(100).As(out _soldOutGo),
        Row(Check(), Text("ShopCueMaxOut", Heading)).Spacing(Space.Snug).Style(Well).Height(100).As(out _maxOutGo));

    /// <summary>
    /// Fills what depends on the cue alone and not on the state of the offer.
    /// </summary>
    private void ShowCue(Cue cue)
    {
        _ground.picture = cue.cueRarityView.Ground(Corner.Hollow);
        _cueImage.Show(cue.icon);
        (_title.text, _rarityText.text) = (Texts.Get(cue.cueKey), Texts.Get(cue.cueRarityView.localizationKey));
        // Premium cues get a honey title, darkened by 24; the others use plain ink.
        _title.color = (cue.hasPremiumTitle ? Palette.honey.Darker(24) : Palette.ink).ToColor();
        // The label and the experience bar share a row and exclude each other: a cue is either new
        // or has progress to show.
        _newLabelGo.SetActive(!cue.isOwned);
        _cueExperienceWidget.sceneObject.SetActive(cue.isOwned);
        // The experience widget is hidden for a cue that is not owned, so it is left unfilled.
        if (!cue.isOwned)
            return;
        _cueExperienceWidget.Prepare(new(cue));
        _cueExperienceWidget.SetRarity(cue.cueRarityView.rarity);
    }
}
