using System.Collections;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Scenarios.UpgradeCueTutorial;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using Common.Scenarios.Result;
using QuarnMobile.Analytics.Events.Client.Constants;

namespace Client.Scenarios.Equipment;

/// <summary>One menu, on which the flow of one section runs at a time.</summary>
public sealed class EquipmentScenario(LobbyMainFlowScenariosContext lobby)
{
    public interface IResult;

    public IEnumerator Process(ScenarioResult<IResult> result, SectionMode initialSection = SectionMode.CuesCollection)
    {
        var (viewModel, tutorials) = (lobby.scenariosContext.equipmentViewModel, lobby.scenariosContext.tutorialsDataModel);
        var sections = viewModel.sectionModeRepository;
        sections.SetMode(initialSection);
        var showing = lobby.mainFlowMenuManager.StartShowMenu<EquipmentMenu, EquipmentMenu.Context>(new(viewModel.GetEquipmentView()));
        for (var isRedirected = false; !result.hasResult; isRedirected = true)
        {
            if (sections.currentMode == SectionMode.CuesCollection && tutorials.IsUpgradeCueTutorialAvailable())
            {
                var type = tutorials.IsCueUpgradeHardModeRequired() ? Sender.TutorialType.Hard : Sender.TutorialType.Soft;
                yield return new UpgradeCueTutorialScenario(lobby, new(lobby.globalContext, MetaTutorials.UpgradeCue.Name, type)).Process(showing);
                result.SetResult(new QuitResult());
                break;
            }
            yield return CreateSection(sections.currentMode).Process(showing, result, needsRefill: isRedirected);
            sections.SetMode(showing.result.menu.navigationWidget.selectedSectionMode);
        }
        lobby.mainFlowMenuManager.StartHideCurrentMenu(showing.result.hideMenuHandler);
    }

    private SectionScenario CreateSection(SectionMode sectionMode) => sectionMode switch
    {
        SectionMode.CuesCollection => new CuesCollectionSectionScenario(lobby),
        SectionMode.Assistants => new AssistantsCollectionSectionScenario(lobby),
        SectionMode.Boosters => new CoreParametersBoostersSectionScenario(lobby),
        SectionMode.Reactions => new ReactionsCollectionSectionScenario(lobby),
        _ => throw new Exception("Unhandled Section type"),
    };

    public sealed record QuitResult : IResult;

    /// <summary>The season's pass was bought from a cue's card.</summary>
    public sealed record GoToSeasonResult : IResult;
}
