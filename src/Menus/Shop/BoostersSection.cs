/*
 * Shows the boosters on sale in the shop and the dialog in which the size of a pack is chosen. The
 * section makes one slot for each BoosterSaleView, and the dialog splits such a view between the
 * booster's card and a row of pack buttons. Build has to run before any Fill or Prepare, as it
 * sets the fields they write to. Clicks are only exposed as registrators; nothing here makes the
 * purchase.
 */
using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Equipment.CoreParametersBoosters;
using Client.Ui.Views.Shop.CoreParametersBoosters;
using Common.DataTypes;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ShopMenu.CoreParametersBoosters;

public sealed class CoreParametersBoostersSectionWidget : KelvoBehavior
{
    /// <summary>
    /// Set by Build and handed to ResizeGrid in Prepare as the pattern for each slot.
    /// </summary>
    private CoreParametersBoosterSlotWidget _boosterSlotPrefab;

    /// <summary>
    /// Empty until the first Prepare and assigned again by each one, so read it after that call and
    /// not before.
    /// </summary>
    public CoreParametersBoosterSlotWidget[] slotWidgets { get; private set; } = [];

    /// <summary>
    /// The length of the array sets the number of slots: with four views the grid is asked for
    /// four, and slot i is filled from view i. An empty array asks for none.
    /// </summary>
    public void Prepare(Context context) =>
        slotWidgets = rect.ResizeGrid(_boosterSlotPrefab, context.boosterSaleViews.Length, (slot, i) => slot.Fill(context.boosterSaleViews[i]));

    /// <summary>
    /// Leaves the stalls empty, because the number of boosters is known only in Prepare.
    /// </summary>
    protected override Node Build()
    {
        Original(out _boosterSlotPrefab);
        return ShopParts.Stalls();
    }

    public sealed record Context(BoosterSaleView[] boosterSaleViews) : ShopMenu.IActiveSection;
}

public sealed class CoreParametersBoosterSlotWidget : KelvoBehavior
{
    private Surface _ground;
    private Image _boosterIcon;
    private Text _titleText;
    private RectTransform _buffsRoot;
    private CoreParametersBuffShortWidget _buffPrefab;
    private UiInputClickRegistrator _buyClickRegistrator;

    public IClickRegistrator buyClickRegistrator => _buyClickRegistrator;

    /// <summary>
    /// Writes the icon, name, ground and buffs anew each time, so a slot can be given another
    /// booster. The booster view and its buffs array must not be null.
    /// </summary>
    public void Fill(BoosterSaleView saleView)
    {
        var booster = saleView.boosterView;
        // The ground takes one colour, the middle of the gradient; rays are kept for epic
        // boosters.
        _ground.picture = new PictureField(saleView.shopSlotBackgroundGradient.Middle(), rays: booster.boosterRarity == BoosterRarity.Epic);
        (_boosterIcon.sprite, _titleText.text) = (booster.boosterIcon, booster.boosterName);
        // Boosters may differ in their number of buffs, so the row is resized on each fill: two
        // buffs ask for two widgets.
        _buffsRoot.ResizeGrid(_buffPrefab, booster.buffs.Length, (widget, i) => widget.Prepare(booster.buffs[i]));
    }

    /// <summary>
    /// The button has a fixed caption and no price, since the price depends on the pack, which is
    /// chosen in CoreParametersBoosterSaleMenu.
    /// </summary>
    protected override Node Build()
    {
        Original(out _buffPrefab);
        return ShopParts.Stall(
            ShopParts.Ware(.8f, out _boosterIcon, out _ground),
            Text("", Title).Style(Centered).As(out _titleText),
            Row().Spacing(Space.Row).As(out _buffsRoot),
            BigButton(Pay, "ShopChoosePack").As(out _buyClickRegistrator));
    }
}

/// <summary>A button for each size of pack, in a row that takes the width it is given.</summary>
public sealed class CoreParametersBoostersBuyPackButtonsWidget : KelvoBehavior
{
    private CoreParametersBoostersBuyPackButtonWidget _buyPackButtonPrefab;

    public CoreParametersBoostersBuyPackButtonWidget[] buyPackWidgets { get; private set; } = [];

    /// <summary>
    /// Button i stands for packViews[i], so the order of the array is the order of the packs for
    /// whoever listens to the clicks.
    /// </summary>
    public void Fill(BoosterPackView[] packViews) => buyPackWidgets = rect.ResizeGrid(_buyPackButtonPrefab, packViews.Length, (button, i) => button.Fill(packViews[i]));

    protected override Node Build()
    {
        Original(out _buyPackButtonPrefab);
        return Row().Spacing(Space.Row).Flex();
    }
}

public sealed class CoreParametersBoostersBuyPackButtonWidget : KelvoBehavior
{
    private Text _countLabel;
    private HardCurrencyPriceWidget _hardCurrencyPriceWidget;
    private UiInputClickRegistrator _buyClickRegistrator;

    public IClickRegistrator buyClickRegistrator => _buyClickRegistrator;

    public void Fill(BoosterPackView packView)
    {
        // The caption arrives ready to show, such as "x10"; it is neither formatted nor translated
        // here.
        _countLabel.text = packView.boostersCountText;
        _hardCurrencyPriceWidget.SetPriceWithFormat(packView.hardCurrencyPriceView);
    }

    protected override Node Build() => Row(
        Text("", CardNumber).Style(Centered).Width(88).As(out _countLabel),
        Button(Pay, "", New(out _hardCurrencyPriceWidget)).Flex().As(out _buyClickRegistrator))
        .Style(Well).Padding(Space.Small).Spacing(Space.Small).Width(0).Flex();
}

/// <summary>
/// The dialog for one booster. It reads boosterView and packViews but not the gradient, which
/// belongs to the shop slot alone.
/// </summary>
[Original("Prefabs/Menus/CoreParametersBoosterSaleMenu")]
public sealed class CoreParametersBoosterSaleMenu : BaseClosableMenu, IMenu<BoosterSaleView>
{
    private CoreParametersBoosterCardInfoWidget _coreParametersBoosterCardInfoWidget;
    private CoreParametersBoostersBuyPackButtonsWidget _coreParametersBoostersBuyPackButtonsWidget;

    /// <summary>
    /// Gives access to the pack buttons, whose widgets are there only after Prepare has filled the
    /// row.
    /// </summary>
    public CoreParametersBoostersBuyPackButtonsWidget coreParametersBoostersBuyPackButtonsWidget => _coreParametersBoostersBuyPackButtonsWidget;

    public void Prepare(BoosterSaleView boosterSaleView)
    {
        _coreParametersBoosterCardInfoWidget.Fill(boosterSaleView.boosterView);
        _coreParametersBoostersBuyPackButtonsWidget.Fill(boosterSaleView.packViews);
    }

    /// <summary>
    /// Fills the dialog before the base shows it. The sample view leaves the gradient unset, which
    /// works because Prepare does not touch it.
    /// </summary>
    public override void ShowExample()
    {
        BoosterPackView[] packs = [Pack(3, 20), Pack(10, 60), Pack(30, 160)];
        Prepare(new() { boosterView = EquipmentExamples.booster, packViews = packs });
        base.ShowExample();

        // Pack(3, 20) gives the caption "x3" and a price of 20 gems.
        static BoosterPackView Pack(int count, long gems) => new() { boostersCountText = $"x{count}", hardCurrencyPriceView = new() { amount = gems } };
    }

    protected override Node Build() => Dialog(1200,
        New(out _coreParametersBoosterCardInfoWidget), New(out _coreParametersBoostersBuyPackButtonsWidget));
}
