using System.Collections;
using Client.Core.Dialogs;
using Common.CancellationToken;
using Common.Core.Common.Ui;
using Common.Core.Pool8.Api;
using Common.Core.Pool8.UI;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pool8.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>The player's cue and its charge. Nothing changes here: the server is asked, and its commands do it.</summary>
internal sealed class DeckScenario(CoreScenarioContext context)
{
    private readonly CoreScenarioContext _context = context;
    private readonly ComponentsContainer _components = context.components;
    private readonly Components.CueCharge.Component _charge = context.components.cueCharge;

    public IEnumerator Process(ICancellationToken cancellationToken) => _context.coreMenuManager.Run<DeckMenu, DeckMenu.Context>(
        GenerateMenuContext(), menu => LifeCycle(menu, new CancellationToken(cancellationToken)), waitsForHiding: false);

    public static CueCardWidget.Context CreateCueCard(CoreScenarioContext context, Participant participant)
    {
        var (cue, view) = (participant.cue, context.GetCueConfig(participant).viewConfig);
        return new()
        {
            titleLocalizationKey = view.localizationKey,
            level = cue.levelIndex + 1,
            hasPremiumTitle = cue.hasPremiumTitle,
            bodyBackgroundGradient = cue.bodyBackgroundGradient,
            levelBackgroundGradient = cue.levelBackgroundGradient,
            cueTemplate = view.cuePreviewPrefab,
        };
    }

    private IEnumerator LifeCycle(DeckMenu menu, CancellationToken closed)
    {
        _charge.onChargeValueChanged += Refresh;
        _charge.onAutoChargeUpChanged += Refresh;
        _components.softCurrency.onChanged += Refresh;
        _components.hardCurrency.onChanged += Refresh;
        Refresh();
        yield return new Builder()
            .AddAction(menu.closeClickRegistrator, closed.CancelRequest)
            .AddAction(menu.chargeUpClickRegistrator, ChargeUpProcess)
            .AddAction(menu.autoChargeUpClickRegistrator, () => Send(new SetAutoChargeEnabledCommand { value = !_charge.autoChargeEnabled }))
            .Build().LoopProcess(closed);
        _charge.onChargeValueChanged -= Refresh;
        _charge.onAutoChargeUpChanged -= Refresh;
        _components.softCurrency.onChanged -= Refresh;
        _components.hardCurrency.onChanged -= Refresh;

        void Refresh()
        {
            menu.RefreshSoft(_components.softCurrency.amount);
            menu.RefreshHard(_components.hardCurrency.amount);
            if (!_charge.isChargeable)
                return;
            menu.RefreshAutoChargeUp(_charge.autoChargeEnabled);
            menu.RefreshEmptyCueChargeEffects(_charge.hasCharge);
            menu.RefreshCharge(GetConsumableCueChargeContext());
        }
    }

    /// <summary>Where chips are lacking, the server exchanges by itself.</summary>
    private IEnumerator ChargeUpProcess()
    {
        if (_charge.fullCharge)
            yield break;
        if (_components.softCurrency.amount < _charge.softCurrencyPriceAmount)
        {
            var answer = new ScenarioResult<SoftExchangeConfirmationScenario.Result>();
            yield return new SoftExchangeConfirmationScenario(
                    _context.coreMenuManager, _components.softCurrency, _components.hardCurrency, _components.currencyExchange)
                .Process(_charge.softCurrencyPriceAmount, answer);
            if (answer.GetValue() == SoftExchangeConfirmationScenario.Result.Rejected)
                yield break;
        }
        yield return Send(new RechargeCueCommand());
    }

    private IEnumerator Send(BaseCommand command) => _context.externalCommandsSender.SendCommandAsync(command);

    private DeckMenu.Context GenerateMenuContext() => new()
    {
        softCurrencyAmount = _components.softCurrency.amount,
        hardCurrencyAmount = _components.hardCurrency.amount,
        cueCardSelectorWidgetContext = new()
        {
            chargeContext = new() { hasCharges = _charge.hasCharge },
            cueCardWidgetContext = CreateCueCard(_context, _components.localPlayer),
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
