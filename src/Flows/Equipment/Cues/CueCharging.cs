using System.Collections;
using Client.Scenarios.Exchange;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using Common.GameplayProtocols.Player.CuesCharge;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Equipment;

/// <summary>The button and the switch of a cue's charge panel.</summary>
public sealed class CueCharging(LobbyMainFlowScenariosContext lobby, string cueKey, RechargePlaces place)
{
    private Cue cue => lobby.scenariosContext.cueViewModel.GetCue(cueKey);

    public Builder AddTo(Builder clicks, CueChargePanelWidget panel) => clicks
        .AddAction(panel.autoChargeUpSwitchWidget, ToggleAutoChargeUpProcess)
        .AddAction(panel.chargeUpClickRegistrator, ChargeUpProcess);

    private IEnumerator ToggleAutoChargeUpProcess()
    {
        if (cue.canChargeItself)
            yield return lobby.player.cueChargesController.SetAutoChargeUp(cueKey, !lobby.player.cueChargesModel.IsAutoChargeUp(cueKey), place).WaitFinishedProcess();
    }

    private IEnumerator ChargeUpProcess()
    {
        if (cue is { canBeCharged: true, charge: Cue.ConsumableCharge charge })
            yield return new SoftBuyScenario(lobby).Process(() => lobby.player.cueChargeUpBuyer.Buy(cueKey), new(), charge.chargeUpPrice);
    }
}
