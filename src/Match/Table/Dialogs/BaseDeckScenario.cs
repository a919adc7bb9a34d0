using System.Collections;
using Common.CancellationToken;
using Common.Core.Common.Ui;
using Common.Core.Pool8.UI;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Core.Configs.Cues;
using QuarnMobile.Ui.MenuSystem;
using Components = Common.Core.Components;

namespace Client.Core.Dialogs;

/// <summary>The cue's charge, and what the player has to pay for more.</summary>
public interface IPurse
{
    Components.CueCharge.Component cueCharge { get; }
    Components.SoftCurrency.Component softCurrency { get; }
    Components.HardCurrency.Component hardCurrency { get; }
    Components.CurrencyExchange.Component currencyExchange { get; }
}

/// <summary>The player's cue and its charge.</summary>
public abstract class BaseDeckScenario(IMenuManager menuManager, IPurse purse, Components.Cue.IModel cue, CueConfig cueConfig)
{
    private readonly Components.CueCharge.Component _charge = purse.cueCharge;

    public IEnumerator Process(ICancellationToken cancellationToken) => menuManager.Run<DeckMenu, DeckMenu.Context>(
        GenerateMenuContext(), menu => LifeCycle(menu, new CancellationToken(cancellationToken)), waitsForHiding: false);

    public static CueCardWidget.Context CreateCueCard(Components.Cue.IModel cue, CueConfig config) => new()
    {
        titleLocalizationKey = config.viewConfig.localizationKey,
        level = cue.levelIndex + 1,
        hasPremiumTitle = cue.hasPremiumTitle,
        bodyBackgroundGradient = cue.bodyBackgroundGradient,
        levelBackgroundGradient = cue.levelBackgroundGradient,
        cueTemplate = config.viewConfig.cuePreviewPrefab,
    };

    /// <summary>If chips are lacking, the player has agreed to pay them in gems.</summary>
    protected abstract IEnumerator RechargeProcess();

    protected abstract IEnumerator ToggleAutoChargeProcess();

    private IEnumerator LifeCycle(DeckMenu menu, CancellationToken closed)
    {
        _charge.onChargeValueChanged += Refresh;
        _charge.onAutoChargeUpChanged += Refresh;
        purse.softCurrency.onChanged += Refresh;
        purse.hardCurrency.onChanged += Refresh;
        Refresh();
        yield return new Builder()
            .AddClosing(menu, closed.CancelRequest)
            .AddAction(menu.chargeUpClickRegistrator, () => ChargeUpProcess(closed))
            .AddAction(menu.autoChargeUpClickRegistrator, ToggleAutoChargeProcess)
            .Build().LoopProcess(closed);
        _charge.onChargeValueChanged -= Refresh;
        _charge.onAutoChargeUpChanged -= Refresh;
        purse.softCurrency.onChanged -= Refresh;
        purse.hardCurrency.onChanged -= Refresh;

        void Refresh()
        {
            menu.RefreshSoft(purse.softCurrency.amount);
            menu.RefreshHard(purse.hardCurrency.amount);
            if (!_charge.isChargeable)
                return;
            menu.RefreshAutoChargeUp(_charge.autoChargeEnabled);
            menu.RefreshEmptyCueChargeEffects(_charge.hasCharge);
            menu.RefreshCharge(GetConsumableCueChargeContext());
        }
    }

    private IEnumerator ChargeUpProcess(ICancellationToken closed)
    {
        if (_charge.fullCharge)
            yield break;
        if (purse.softCurrency.amount < _charge.softCurrencyPriceAmount)
        {
            var answer = new ScenarioResult<SoftExchangeConfirmationScenario.Result>();
            yield return new SoftExchangeConfirmationScenario(menuManager, purse.softCurrency, purse.hardCurrency, purse.currencyExchange)
                .Process(_charge.softCurrencyPriceAmount, answer, closed);
            if (answer.GetValue() == SoftExchangeConfirmationScenario.Result.Rejected)
                yield break;
        }
        yield return RechargeProcess();
    }

    private DeckMenu.Context GenerateMenuContext() => new()
    {
        softCurrencyAmount = purse.softCurrency.amount,
        hardCurrencyAmount = purse.hardCurrency.amount,
        cueCardSelectorWidgetContext = new()
        {
            chargeContext = new() { hasCharges = _charge.hasCharge },
            cueCardWidgetContext = CreateCueCard(cue, cueConfig),
        },
        cueChargePanelWidgetContext = new()
        {
            charge = _charge.isChargeable
                ? new CueChargePanelWidget.Context.ConsumableCharge { consumableChargeWidgetContext = GetConsumableCueChargeContext() }
                : new CueChargePanelWidget.Context.UnlimitedCharge(),
        },
    };

    private ConsumableCueChargeWidget.Context GetConsumableCueChargeContext() => new()
    {
        currentChargesCount = _charge.currentChargeValue,
        maxChargesCount = _charge.maxChargeValue,
        chargeUpSoftCurrencyPrice = _charge.softCurrencyPriceAmount,
        isAutoChargeUp = _charge.autoChargeEnabled,
        isChargeUpButtonInteractable = _charge.currentChargeValue < _charge.maxChargeValue,
    };
}
