/*
 * Shows one assistant's card, where the player can recharge, select or swap the assistant and open
 * its rewards. The base class runs the menu and calls the overrides here: clicks are declared
 * once, while the context is built again at each refresh. A click on change only sets a flag and
 * closes the card, and Process turns the flag into a result after the card has ended.
 */
using System.Collections;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Equipment;
using Common.GameplayProtocols.Player.AssistantsEnergy;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using Menu = Client.Ui.AssistantCardInfoMenu.AssistantCardInfoMenu;

namespace Client.Scenarios.Equipment;

/// <param name="showChangeButton">For the card of the deck's assistant, opened from a match's entry.</param>
public sealed class AssistantCardInfoScenario(LobbyMainFlowScenariosContext lobby, string assistantKey, bool showChangeButton = false)
    : CardScenario<Menu, Menu.Context>(lobby, "AssistantInfoHeader")
{
    /// <summary>
    /// Set by ChangeAssistant while the card is open and read by Process once it has closed.
    /// </summary>
    private bool _isChangeAsked;

    public interface IResult;

    /// <param name="result">Stays empty when the card is merely closed.</param>
    public IEnumerator Process(ScenarioResult<IResult> result, EquipmentTutorial<Menu>? tutorial = null)
    {
        yield return ShowCardProcess(tutorial);
        if (_isChangeAsked)
            result.SetResult(new ChangeAssistantResult());
    }

    protected override Menu.Context CreateMenuContext()
        => new(scenarios.playerAssistantViewModel.GetAssistant(assistantKey), player.assistantsEnergyTokensModel.tokensAmount, showChangeButton);

    protected override void DeclareClicks(Builder clicks)
    {
        // AddTo returns nothing and registers on the builder itself, so the chain below continues
        // with the same builder.
        toolTips.AddTo(clicks, menu.assistantEnergy);
        clicks
            .AddAction(menu.assistantExperience.toolTipClickRegistrator, () => toolTips.Show(
                menu.assistantExperience.toolTip, new AssistantExperienceToolTipContext(scenarios.playerAssistantProgressionDataModel.GetLevel(assistantKey))))
            .AddAction(menu.assistantOpenProgressClickRegistrator, () => new AssistantRewardsProgressScenario(lobby, assistantKey).Process())
            .AddAction(menu.rechargeClickRegistrator, () => AssistantRecharge.BuyProcess(lobby, assistantKey, RechargePlaces.Equipment))
            .AddAction(menu.selectClickRegistrator, () => player.deckController.SelectAssistant(assistantKey).WaitFinishedProcess())
            .AddAction(menu.changeClickRegistrator, ChangeAssistant);
    }

    /// <summary>
    /// Runs at the first showing and again at each refresh, so the check keeps SetWatched from
    /// being called for an assistant already watched.
    /// </summary>
    protected override void OnShown()
    {
        if (!player.assistantsCollectionModel.IsAssistantWatched(assistantKey))
            player.assistantsCollectionController.SetWatched(assistantKey);
    }

    /// <summary>
    /// Runs before the menu gets its new context, so shownValue is still the old energy while the
    /// view model gives the new one. With 1 shown and 3 owned the recharge plays; going from 3 to 2
    /// plays nothing.
    /// </summary>
    protected override IEnumerator BeforeRefreshProcess()
    {
        if (scenarios.playerAssistantViewModel.GetAssistant(assistantKey).baseState is AssistantView.AvailableState owned
            && owned.energyValue > menu.assistantEnergy.shownValue)
            yield return AssistantRecharge.ShowProcess(lobby, menu.assistantEnergy);
    }

    private void ChangeAssistant()
    {
        _isChangeAsked = true;
        Close();
    }

    public sealed record ChangeAssistantResult : IResult;
}
