using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.Equipment;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.Equipment;
using Client.Ui.LobbyClientState;
using QuarnMobile.Analytics.Events.Client.Constants;

namespace Client.Scenarios.UpgradeCueTutorial
{
    using static MetaTutorials.UpgradeCue;

    /// <summary>The first upgrade, with the hand alone.</summary>
    public sealed class UpgradeCueTutorialScenario(LobbyMainFlowScenariosContext context, Sender sender)
        : CueTutorial(context, sender.SendStepEvent(OpenEquipmentStep), needRefreshTutorial: true)
    {
        private static readonly TimeSpan _timeForNewValues = TimeSpan.FromSeconds(1.2);

        protected override ContextBuilder cardPanel => new();

        protected override bool IsTarget(string cueKey) => cueDataModel.IsCueAvailableToUpgrade(cueKey);

        protected override IEnumerator CollectionProcess(TutorialAnchors tab, ICollectionCard card)
        {
            yield return PointAt(card, CollectionCueStep);
            overlay.DisableCurtain();
        }

        protected override IEnumerator CueCardProcess(CueCardInfoMenu menu)
        {
            yield return PointAt(menu.upgradeButtonTutorialAnchors, menu.upgradeClickRegistrator, hint: null, UpgradeCueClickStep);
            yield return UpgradeProcess(menu);
            // the card closes by itself, and the new values are what all this was for
            yield return lobby.globalContext.platformTimer.CreateDelay(_timeForNewValues);
        }
    }
}

namespace Client.Scenarios.SelectCueTutorial
{
    using static MetaTutorials.SelectCue;

    /// <summary>How to play with another cue. The game doesn't run it.</summary>
    public sealed class SelectCueTutorialScenario(LobbyMainFlowScenariosContext context, Sender sender)
        : CueTutorial(context, sender.SendStepEvent(OpenEquipmentStep), needRefreshTutorial: false)
    {
        protected override bool IsTarget(string cueKey) => !cueDataModel.IsCueStarted(cueKey) && cueDataModel.IsCueOwned(cueKey);

        protected override IEnumerator CollectionProcess(TutorialAnchors tab, ICollectionCard card)
        {
            yield return Explain(tab, hints.cueSelectTutorialView.cueCollectionHint, CollectionNavigationInfoStep);
            yield return Explain(card, hints.cueSelectTutorialView.selectCueHint, CollectionCueInfoStep);
            yield return PointAt(card, CollectionCueClickStep);
        }

        protected override IEnumerator CueCardProcess(CueCardInfoMenu menu) => SelectProcess(menu, SelectClickStep);
    }
}

namespace Client.Scenarios.SelectWithUpgradeCue
{
    using static MetaTutorials.SelectCueWithUpgrade;

    /// <summary>How to upgrade a cue and play with it. The game doesn't run it.</summary>
    public sealed class SelectWithUpgradeCueTutorialScenario(LobbyMainFlowScenariosContext context, Sender sender)
        : CueTutorial(context, sender.SendStepEvent(OpenEquipmentTabStep), needRefreshTutorial: true)
    {
        protected override bool IsTarget(string cueKey) => cueDataModel.IsCueAvailableToUpgrade(cueKey);

        protected override IEnumerator CollectionProcess(TutorialAnchors tab, ICollectionCard card)
        {
            yield return Explain(tab, hints.cueSelectTutorialView.cueCollectionHint, CollectionNavigationInfoStep);
            overlay.AddFollowingStencilHole(tab.hole);
            yield return Explain(card, hints.cueSelectTutorialView.selectCueHint, CollectionCueStep);
            overlay.AddFollowingStencilHole(tab.hole);
            overlay.AddFollowingOverlayItem(hints.cueUpgradeTutorialView.cueLevelPointsHintLeft, card.tutorialExperienceRightRectTransformProvider);
            yield return PointAt(card, CollectionCueStep);
        }

        protected override IEnumerator CueCardProcess(CueCardInfoMenu menu)
        {
            var view = hints.cueUpgradeTutorialView;
            yield return Explain(menu.parametersTutorialAnchors, view.parametersHint, ParametersInfoClickStep);
            yield return PointAt(menu.upgradeButtonTutorialAnchors, menu.upgradeClickRegistrator, view.upgradeCueEquipmentHint, UpgradeCueClickStep);
            overlay.DisableCurtain();
            yield return UpgradeProcess(menu);
            overlay.EnableCurtain();
            yield return SelectProcess(menu, SelectCueClickStep);
        }
    }
}
