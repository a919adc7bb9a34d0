/*
 * Shows the rewards menu once and runs section scenarios on it in a loop until one is left by the
 * back button. The chosen section travels through sectionModeRepository: Process writes it before
 * the menu is shown and again after a section ends, and the next pass reads it to create the next
 * scenario.
 */
using System.Collections;
using Client.Scenarios.DailyCheckIn;
using Client.Scenarios.GeneralProgressRoadMap;
using Client.Scenarios.RewardsScreenScenario.CuesCollectionProgression;
using Client.Ui.RewardsScreen;
using Client.Ui.Views.Rewards;
using Common.GameplayProtocols.Player.DailyCheckIn;

namespace Client.Scenarios.RewardsScreenScenario;

/// <summary>One menu, on which the flow of one section runs at a time.</summary>
public sealed class RewardsScreenScenario(LobbyMainFlowScenariosContext lobby)
{
    public enum CallSource
    {
        Forcibly,
        PlayerClick,
    }

    public IEnumerator Process(SectionMode sectionMode = SectionMode.CuesCollection, CallSource callSource = CallSource.PlayerClick)
    {
        var viewModel = lobby.scenariosContext.rewardsScreenViewModel;
        viewModel.sectionModeRepository.SetMode(sectionMode);
        // Not awaited here: the section waits for the showing to finish, which is why
        // showing.result can be read after section.Process.
        var showing = lobby.mainFlowMenuManager.StartShowMenu<RewardsScreenMenu, RewardsScreenMenu.Context>(new(viewModel.GetRewardScreenView()));
        // A section also ends when another tab is selected. Then isLeft stays false, and the loop
        // goes on with that tab's section.
        for (var isLeft = false; !isLeft;)
        {
            var section = CreateSection(viewModel.sectionModeRepository.currentMode, callSource);
            yield return section.Process(showing);
            isLeft = section.isLeft;
            // a screen that was opened from within this one has left its own section there
            viewModel.sectionModeRepository.SetMode(showing.result.menu.navigationWidget.selectedSectionMode);
        }
        lobby.mainFlowMenuManager.StartHideCurrentMenu(showing.result.hideMenuHandler);
    }

    /// <summary>
    /// The call source matters to the daily check-in alone, where it picks the analytics source.
    /// </summary>
    private SectionScenario CreateSection(SectionMode sectionMode, CallSource callSource) => sectionMode switch
    {
        SectionMode.DailyCheckIn => new DailyCheckInScenario(lobby, callSource == CallSource.Forcibly ? AnalyticSource.Popup : AnalyticSource.RewardsScreen),
        SectionMode.GeneralProgress => new GeneralProgressRoadMapScenario(lobby),
        SectionMode.CuesCollection => new CuesCollectionProgressionSectionScenario(lobby),
        _ => throw new ArgumentOutOfRangeException(nameof(sectionMode)),
    };
}
