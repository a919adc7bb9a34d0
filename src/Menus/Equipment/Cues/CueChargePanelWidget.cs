using System.Collections;
using Art.Icons;
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views.Equipment;
using Common.Core.Common.Ui.Utilities;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.GraphicColorModifier;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>How many shots are left in a cue, what it costs to fill it, and whether that is done unasked.</summary>
public sealed class CueChargePanelWidget : KelvoBehavior, IExplained
{
    private readonly AwaitedAnimation _rechargeAnimation = new("Operation is already running", "Recharge chalk animation operation not finished yet");
    private ProgressBarCounterAnimationWidget _progressBarCounterAnimationWidget;
    private SoftCurrencyPriceWidget _chargeUpSoftCurrencyPriceWidgeturrency;
    private SwitchWidget _autoChargeUpSwitchWidget;
    private UiInputClickRegistrator _toolTipClickRegistrator;
    private UiInputClickRegistrator _chargeUpClickRegistrator;
    private SceneObject _freePriceTextGo;
    private GraphicColorModifier _chargeUpButtonGraphicColorModifier;
    private SimpleAnimationController _simpleAnimationController;
    private CueChargeIconWidget _cueChargeIconWidget;
    private SceneObject _unlimitedCueChargeGo;

    public SwitchWidget autoChargeUpSwitchWidget => _autoChargeUpSwitchWidget;
    public IClickRegistrator chargeUpClickRegistrator => _chargeUpClickRegistrator;
    public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;
    public TitledToolTipWithIconSetup toolTipSetup { get; private set; }
    public int shownValue { get; private set; }

    public void Prepare(Cue cue, bool isTutorial)
    {
        var charge = cue.charge switch
        {
            Cue.ConsumableCharge consumable => consumable,
            Cue.UnlimitedCharge => null,
            _ => throw new Exception("Unhandled Cue Charge State"),
        };
        _unlimitedCueChargeGo.SetActive(charge == null);
        _progressBarCounterAnimationWidget.sceneObject.SetActive(charge != null);
        _freePriceTextGo.SetActive(charge is { chargeUpPrice: 0 });
        _chargeUpSoftCurrencyPriceWidgeturrency.sceneObject.SetActive(charge is { chargeUpPrice: not 0 });
        _chargeUpButtonGraphicColorModifier.SetValue(cue.canBeCharged && !isTutorial ? 0 : 1);
        _autoChargeUpSwitchWidget.Prepare(charge?.isAutoChargeUp ?? true, isTutorial || !cue.canChargeItself);
        _cueChargeIconWidget.Fill(charge?.chargeState switch
        {
            null => new CueChargeIconWidget.InfiniteState(),
            Cue.ConsumableCharge.ChargeState.Exhausted => new CueChargeIconWidget.ExhaustedState(),
            _ => new CueChargeIconWidget.FullyState(),
        });
        if (charge == null)
            return;
        _progressBarCounterAnimationWidget.Fill(shownValue = charge.currentValue, charge.currentValue, charge.maxValue);
        _chargeUpSoftCurrencyPriceWidgeturrency.SetPriceWithFormat(new() { amount = charge.chargeUpPrice });
    }

    /// <summary>From the charge that was shown last to this one.</summary>
    public IAsyncOperation PlayRechargeCueAnimation(Cue.ConsumableCharge charge) => _rechargeAnimation.Start(this, RechargeProcess(charge));

    protected override void OnDisabled() => _rechargeAnimation.Interrupt();

    protected override Node Build()
    {
        var icon = New(out _cueChargeIconWidget);
        var gauge = Row(
            icon,
            ProgressBar(Palette.fern, 36, out ProgressBarWidget _).On(new Ribbon(Palette.lift, 18)).Add(BarText(out _)).Flex().As(out _progressBarCounterAnimationWidget),
            Text("CueUnlimitedCharge", Strong).Flex().As(out _unlimitedCueChargeGo)).Spacing(Space.Snug);
        toolTipSetup = new(gauge.rect, Direction.Up, Icons.Sprite("energy"), "CueCharges", "CueChargesInfo");
        var panel = Column(
            Clickable(gauge).With<TouchArea>().As(out _toolTipClickRegistrator),
            Row(Text("CueAutoChargeUp", Strong).Flex(), New(out _autoChargeUpSwitchWidget)),
            Button(Quiet, "CueChargeUp", New(out _chargeUpSoftCurrencyPriceWidgeturrency), Text("FreePrice", ButtonNumber).As(out _freePriceTextGo))
                .As(out _chargeUpClickRegistrator).As(out _chargeUpButtonGraphicColorModifier)).As(out _simpleAnimationController);
        _simpleAnimationController.Clip(.9f).Track(value => icon.Scale(value), (0, 1), (.6f, 1), (.75f, 1.3f), (.9f, 1));
        return panel.Stretch().Spacing(Space.Row).Padding(Space.Cards).Style(Well);
    }

    private IEnumerator RechargeProcess(Cue.ConsumableCharge charge)
    {
        _progressBarCounterAnimationWidget.Fill(shownValue, charge.currentValue, charge.maxValue);
        _chargeUpButtonGraphicColorModifier.SetValue(1);
        _simpleAnimationController.Play(1);
        while (_simpleAnimationController.normalizedTime < 1)
        {
            yield return null;
            _progressBarCounterAnimationWidget.SetProgress(Ease.Out(_simpleAnimationController.normalizedTime));
        }
        _simpleAnimationController.SetNormalizedTimeWithStop(0);
    }
}
