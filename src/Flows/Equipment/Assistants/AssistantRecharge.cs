/*
 * Sells an assistant's recharge for energy tokens and plays the recharge on its energy cells, as
 * two separate steps, since the show belongs to the caller's own refresh.
 */
using System.Collections;
using Client.Scenarios.Exchange;
using Client.Ui.Equipment;
using Common.GameplayProtocols.Player.AssistantsEnergy;
using Common.Helpers;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Equipment;

/// <summary>The same on an assistant's card and at a match's entry.</summary>
internal static class AssistantRecharge
{
    public static IEnumerator BuyProcess(LobbyMainFlowScenariosContext lobby, string assistantKey, RechargePlaces place)
    {
        var (player, energy) = (lobby.player, lobby.player.assistantsEnergyModel);
        // With full energy the process ends at once, with no purchase started.
        if (!lobby.scenariosContext.playerAssistantDataModel.IsAssistantEnergyFull(assistantKey))
            yield return new AssistantsEnergyTokensBuyScenario(lobby, player.assistantsEnergyTokensModel.tokensAmount, energy.oneEnergyTokenHardCurrencyPrice.amount)
                .Process(() => player.assistantsEnergyRechargeTokensBuyer.Buy(assistantKey, place), new(), energy.rechargeTokenPrice);
    }

    public static IEnumerator ShowProcess(LobbyMainFlowScenariosContext lobby, AssistantEnergyWidget cells)
    {
        // The cells may be covered by another menu, such as that of the purchase, so sound and
        // animation wait until they can be seen.
        yield return cells.WaitUntilUncovered();
        lobby.PlaySound(sounds => sounds.assistantEnergyRechargeSoundName);
        yield return cells.PlayRechargeAnimation().WaitFinishedProcess();
    }
}
