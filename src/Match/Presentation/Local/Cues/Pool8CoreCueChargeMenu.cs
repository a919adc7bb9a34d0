using Client.Core.Analytics;
using Client.Core.Dialogs;
using Client.Core.Menus;
using Common.Core.Common.Ui;
using Common.Core.Pool8Match.Participant;
using Common.Ui.Buttons;
using Orvex;
using TextFormatting;

namespace Client.Core.Cues;

/// <summary>The player's cue and, when it wears out with use, how to charge it again.</summary>
[Original("Prefabs/Menus/Dialogs/Pool8CoreCueChargeDialog")]
public sealed partial class Pool8CoreCueChargeMenu : KelvoBehavior
{
    private const string SoftExchangePanel = "CoreSoftExchangePanel";

    private SceneObject _topPanel;
    private Text _softAmountText;
    private Text _hardAmountText;
    private CoreCueCardWidget _cueCardWidget;
    private SceneObject _emptyChargeEffectsGo;
    private CueChargePanelWidget _cueChargePanelWidget;
    private Participant _currentParticipant = null!;

    private ConsumableCueChargeWidget chargeWidget => _cueChargePanelWidget.consumableCueChargeWidget;

    protected override void OnEnabled()
    {
        var match = Billiard8Pool.instance;
        _currentParticipant = match.participants[match.playerParticipantIndex];
        RefreshCue();
        var isConsumable = _currentParticipant.cueChargesModel.IsConsumableCharge();
        _topPanel.SetActive(isConsumable);
        if (isConsumable)
        {
            RefreshSoftAmount();
            RefreshHardAmount();
            Subscribe();
        }
        Billiard.instance.analyticsActionList.Add(new OpenEquipmentMatchAction());
        match.AddOpenSelectCueDialogEvent();
    }

    protected override void OnDisabled()
    {
        if (Billiard.instance != null && _currentParticipant.cueChargesModel.IsConsumableCharge())
            Unsubscribe();
    }

    protected override void OnUpdate()
    {
        Take(chargeWidget.chargeUpClickRegistrator, OnChargeUpClicked);
        Take(chargeWidget.autoChargeUpClickRegistrator, OnAutoChargeUpClicked);
    }

    private static void Take(IClickRegistrator click, Action onClicked)
    {
        if (!click.isClicked)
            return;
        onClicked();
        click.ResetClicked();
    }

    private void Subscribe()
    {
        _currentParticipant.cueChargesEvents.onChargeUp += OnChargeUp;
        _currentParticipant.cueChargesEvents.onAutoChargeUpChanged += OnAutoChargeUpChanged;
        _currentParticipant.softCurrencyEvents.onAmountAdded += OnSoftAmountChanged;
        _currentParticipant.softCurrencyEvents.onAmountSubtracted += OnSoftAmountChanged;
        _currentParticipant.hardCurrencyEvents.onAmountAdded += OnHardAmountChanged;
        _currentParticipant.hardCurrencyEvents.onAmountSubtracted += OnHardAmountChanged;
    }

    private void Unsubscribe()
    {
        _currentParticipant.cueChargesEvents.onChargeUp -= OnChargeUp;
        _currentParticipant.cueChargesEvents.onAutoChargeUpChanged -= OnAutoChargeUpChanged;
        _currentParticipant.softCurrencyEvents.onAmountAdded -= OnSoftAmountChanged;
        _currentParticipant.softCurrencyEvents.onAmountSubtracted -= OnSoftAmountChanged;
        _currentParticipant.hardCurrencyEvents.onAmountAdded -= OnHardAmountChanged;
        _currentParticipant.hardCurrencyEvents.onAmountSubtracted -= OnHardAmountChanged;
    }

    private void RefreshCue()
    {
        var charges = _currentParticipant.cueChargesModel;
        _cueCardWidget.Prepare(_currentParticipant.cuesDeckModel.context.cue);
        _emptyChargeEffectsGo.SetActive(charges.IsConsumableCharge() && charges.GetCurrentChargesCount() == 0);
        _cueChargePanelWidget.Prepare(new()
        {
            charge = charges.IsConsumableCharge()
                ? new CueChargePanelWidget.Context.ConsumableCharge
                {
                    consumableChargeWidgetContext = new()
                    {
                        currentChargesCount = charges.GetCurrentChargesCount(),
                        maxChargesCount = charges.GetMaxChargesCount(),
                        chargeUpSoftCurrencyPrice = charges.GetChargeUpSoftCurrencyPrice(),
                        isAutoChargeUp = charges.IsAutoChargeUp(),
                        isChargeUpButtonInteractable = IsChargeUpNeeded(),
                    },
                }
                : new CueChargePanelWidget.Context.UnlimitedCharge(),
        });
    }

    private bool IsChargeUpNeeded() =>
        _currentParticipant.cueChargesModel.GetCurrentChargesCount() < _currentParticipant.cueChargesModel.GetMaxChargesCount();

    private void OnChargeUpClicked()
    {
        if (!IsChargeUpNeeded())
            return;
        var lack = _currentParticipant.cueChargesModel.GetChargeUpSoftCurrencyPrice() - _currentParticipant.softCurrencyModel.amount;
        if (lack <= 0)
        {
            ChargeUp(false);
            return;
        }
        var menuManager = CoreMenuMangerStaticContainer.instance!;
        var hardPrice = _currentParticipant.softCurrencyBuyer.GetPrice(lack);
        menuManager.GetPanelComponent<CoreSoftCurrencyBuyerMenu>(SoftExchangePanel)
            .Fill(new(lack, hardPrice, _currentParticipant.hardCurrencyModel.amount >= hardPrice, () => ChargeUp(true)));
        menuManager.ShowPanel(SoftExchangePanel);
    }

    private void ChargeUp(bool exchangeEnabled)
    {
        Billiard.instance.analyticsActionList.Add(new RechargeCueMatchAction
        {
            cueKey = _currentParticipant.cuesDeckModel.context.cue.cueKey,
        });
        Billiard.instance.inputCueChargeController!.ChargeUp(exchangeEnabled, Billiard8Pool.instance.playerParticipantIndex);
    }

    private void OnAutoChargeUpClicked() => Billiard.instance.inputCueChargeController!.SetAutoChargeUp(
        !_currentParticipant.cueChargesModel.IsAutoChargeUp(), Billiard8Pool.instance.playerParticipantIndex);

    private void OnChargeUp()
    {
        var charges = _currentParticipant.cueChargesModel;
        _emptyChargeEffectsGo.SetActive(charges.GetCurrentChargesCount() == 0);
        chargeWidget.RefreshCurrentChargesCount(charges.GetCurrentChargesCount(), charges.GetMaxChargesCount());
        RefreshChargeUpButton();
    }

    private void OnAutoChargeUpChanged() => chargeWidget.RefreshAutoChargeUp(_currentParticipant.cueChargesModel.IsAutoChargeUp());

    private void OnSoftAmountChanged(long change) => RefreshChargeUpButton();

    private void OnHardAmountChanged(long change) => RefreshHardAmount();

    private void RefreshChargeUpButton()
    {
        RefreshSoftAmount();
        chargeWidget.RefreshChargeUpButtonText(_currentParticipant.cueChargesModel.GetChargeUpSoftCurrencyPrice(), IsChargeUpNeeded());
    }

    private void RefreshSoftAmount() => _softAmountText.text = Shortening.Perform(_currentParticipant.softCurrencyModel.amount);

    private void RefreshHardAmount() => _hardAmountText.text = Shortening.Perform(_currentParticipant.hardCurrencyModel.amount);
}
