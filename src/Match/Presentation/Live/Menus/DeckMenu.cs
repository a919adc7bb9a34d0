using Common.Core.Common.Ui;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;

namespace Common.Core.Pool8.UI;

/// <summary>The player's cue with its charges, and what there is to pay for more of them.</summary>
public sealed partial class DeckMenu : BaseMenu, IMenu<DeckMenu.Context>, IClosable
{
    private Text _softAmount;
    private Text _hardAmount;
    private CueCardSelectorWidget _cueCardSelectorWidget;
    private CueChargePanelWidget _cueChargePanelWidget;
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _closeBackgroundClickRegistrator;

    public IUiInputClickRegistrator chargeUpClickRegistrator => _cueChargePanelWidget.consumableCueChargeWidget.chargeUpClickRegistrator;
    public IUiInputClickRegistrator autoChargeUpClickRegistrator => _cueChargePanelWidget.consumableCueChargeWidget.autoChargeUpClickRegistrator;
    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator closeBackgroundClickRegistrator => _closeBackgroundClickRegistrator;

    public void Prepare(Context context)
    {
        RefreshSoft(context.softCurrencyAmount);
        RefreshHard(context.hardCurrencyAmount);
        _cueCardSelectorWidget.Prepare(context.cueCardSelectorWidgetContext);
        _cueChargePanelWidget.Prepare(context.cueChargePanelWidgetContext);
    }

    public void RefreshSoft(long amount) => _softAmount.text = Shortening.Perform(amount);

    public void RefreshHard(long amount) => _hardAmount.text = Shortening.Perform(amount);

    public void RefreshEmptyCueChargeEffects(bool hasCharge) => _cueCardSelectorWidget.RefreshEmptyChargeEffectsGo(hasCharge);

    public void RefreshAutoChargeUp(bool isAutoChargeUp) => _cueChargePanelWidget.RefreshAutoChargeUp(isAutoChargeUp);

    public void RefreshCharge(ConsumableCueChargeWidget.Context context) => _cueChargePanelWidget.RefreshCharge(context);

    public override void ShowExample()
    {
        Prepare(new Context
        {
            softCurrencyAmount = 12450,
            hardCurrencyAmount = 85,
            cueCardSelectorWidgetContext = new CueCardSelectorWidget.Context
            {
                chargeContext = new CueCardSelectorWidget.Context.ChargeContext { hasCharges = true },
                cueCardWidgetContext = Examples.cueCard,
            },
            cueChargePanelWidgetContext = new CueChargePanelWidget.Context
            {
                charge = new CueChargePanelWidget.Context.ConsumableCharge
                {
                    consumableChargeWidgetContext = new ConsumableCueChargeWidget.Context
                    {
                        currentChargesCount = 3, maxChargesCount = 10, chargeUpSoftCurrencyPrice = 250, isChargeUpButtonInteractable = true,
                    },
                },
            },
        });
        base.ShowExample();
    }

    public class Context
    {
        public long softCurrencyAmount;
        public long hardCurrencyAmount;
        public CueCardSelectorWidget.Context cueCardSelectorWidgetContext = null!;
        public CueChargePanelWidget.Context cueChargePanelWidgetContext = null!;
    }
}
