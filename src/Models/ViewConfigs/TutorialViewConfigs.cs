/*
 * Groups the settings of several tutorials into records that are filled through their
 * constructors. TutorialOverlayConfigRoot collects the overlay ones, with one record for each
 * tutorial and the general prefabs beside them. These hold Hint references, apart from
 * FirstMatchTutorialView, which takes a dialog prefab.
 */
using Hint = QuarnMobile.Ui.Widgets.SelfPositionActualize.PreparableSelfPositionActualizeWidget;

namespace Client.ViewConfigs
{
    public sealed record IntroTutorialConfig(string sceneName, string tableVisualizationPrefabPath, float skipCutSceneButtonShowDelay, long skipCutSceneFrame);

    /// <param name="finishClubIndex">From this club on, the player isn't pointed to the next match any more.</param>
    public sealed record PlayMatchMotivationTutorialConfig(int finishClubIndex, float mainMenuShowDelaySeconds, float clubSelectionMenuShowDelaySeconds);
}

namespace Client.ViewConfigs.TutorialOverlay
{
    /// <summary>
    /// The parameter types all differ, so two views passed in the wrong order don't compile.
    /// </summary>
    public sealed record TutorialOverlayConfigRoot(
        GeneralPrefabs generalPrefabs,
        CueSelectTutorialView cueSelectTutorialView,
        CueUpgradeTutorialView cueUpgradeTutorialView,
        AssistantSelectTutorialView assistantSelectTutorialView,
        FirstOpenSlotLootBoxTutorialView firstOpenSlotLootBoxTutorialView,
        CoreParametersBoosterSelectTutorialView coreParametersBoosterSelectTutorialView,
        FirstMatchTutorialView firstMatchTutorialView);

    public sealed record GeneralPrefabs(Hint helperHand);

    public sealed record CueSelectTutorialView(Hint cueCollectionHint, Hint selectCueHint, Hint selectCueButtonHint);

    /// <summary>
    /// The parameters share the type Hint, so two swapped arguments still compile and would only
    /// show as hints in the wrong places. Keep the order in step with the callers, or pass them by
    /// name.
    /// </summary>
    public sealed record CueUpgradeTutorialView(
        Hint cueLevelPointsHintLeft, Hint parametersHint, Hint currentValueHint, Hint upgradeValueHint,
        Hint maxValueHint, Hint upgradeButtonHint, Hint upgradeCueEquipmentHint);

    public sealed record AssistantSelectTutorialView(
        Hint collectionSelectCardHint, Hint assistantsCollectionHint, Hint abilityHint, Hint energyHint, Hint experienceHint, Hint selectHint);

    public sealed record FirstOpenSlotLootBoxTutorialView(Hint openCase, Hint startUnlock);

    public sealed record CoreParametersBoosterSelectTutorialView(
        Hint navigationHint, Hint collectionCardHint, Hint countHint, Hint parametersHint, Hint levelsHint, Hint selectButtonHint);

    public sealed record FirstMatchTutorialView(Ui.MainMenu.FirstMatchDialogWidget firstMatchDialogWidgetPrefab);
}
