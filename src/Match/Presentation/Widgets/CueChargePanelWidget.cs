using Orvex;

namespace Common.Core.Common.Ui;

/// <summary>The charges of a cue, or the news that it needs none.</summary>
public sealed partial class CueChargePanelWidget : KelvoBehavior
{
    private ConsumableCueChargeWidget _consumableCueChargeWidget;
    private SceneObject _unlimitedCharge;

    public ConsumableCueChargeWidget consumableCueChargeWidget => _consumableCueChargeWidget;

    public void Prepare(Context context)
    {
        switch (context.charge)
        {
            case Context.ConsumableCharge consumable:
                SwitchTo(true);
                _consumableCueChargeWidget.Prepare(consumable.consumableChargeWidgetContext);
                break;
            case Context.UnlimitedCharge:
                SwitchTo(false);
                break;
            default:
                throw new Exception("Unhandled Charge Type");
        }
    }

    public void RefreshAutoChargeUp(bool isAutoChargeUp) => _consumableCueChargeWidget.RefreshAutoChargeUp(isAutoChargeUp);

    public void RefreshCharge(ConsumableCueChargeWidget.Context context)
    {
        _consumableCueChargeWidget.RefreshCurrentChargesCount(context.currentChargesCount, context.maxChargesCount);
        _consumableCueChargeWidget.RefreshChargeUpButtonText(context.chargeUpSoftCurrencyPrice, context.isChargeUpButtonInteractable);
    }

    private void SwitchTo(bool isConsumable)
    {
        _unlimitedCharge.SetActive(!isConsumable);
        _consumableCueChargeWidget.sceneObject.SetActive(isConsumable);
    }

    public class Context
    {
        public BaseCharge charge = null!;

        public abstract class BaseCharge;

        public class ConsumableCharge : BaseCharge
        {
            public ConsumableCueChargeWidget.Context consumableChargeWidgetContext = null!;
        }

        public class UnlimitedCharge : BaseCharge;
    }
}
