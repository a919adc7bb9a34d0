using System.Collections;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.Equipment;
using Client.Ui.TutorialOverlay;
using Client.ViewConfigs.TutorialOverlay;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.Ui.Buttons;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using Hint = QuarnMobile.Ui.Widgets.SelfPositionActualize.PreparableSelfPositionActualizeWidget;

namespace Client.Scenarios.Equipment;

/// <summary>Leads over a menu that its caller shows. Each step ends with a click, is reported by its number and leaves the overlay empty.</summary>
public abstract class EquipmentTutorial<TMenu>(LobbyMainFlowScenariosContext lobby, Sender analytics) where TMenu : BaseMenu
{
    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected Sender analytics { get; } = analytics;
    protected ScenariosContext scenarios => lobby.scenariosContext;
    protected TutorialOverlayConfigRoot hints => scenarios.configuration.tutorialOverlayConfig;
    protected TutorialOverlayMenu overlay { get; private set; }

    /// <summary>The curtain falls at once, while the menu is still on its way.</summary>
    public virtual IEnumerator Process(IAsyncOperation<StartShowAsyncOperationResult<TMenu>> showMenuOperation)
    {
        return lobby.RunWithOverlay(CurtainProcess);

        IEnumerator CurtainProcess(TutorialOverlayMenu shown)
        {
            overlay = shown;
            overlay.EnableCurtain();
            yield return showMenuOperation.WaitFinishedProcess();
            yield return LeadProcess(showMenuOperation.result.menu);
        }
    }

    protected abstract IEnumerator LeadProcess(TMenu menu);

    /// <summary>Any click leads on.</summary>
    protected IEnumerator Explain(TutorialAnchors part, Hint hint, int step)
    {
        overlay.AddFollowingStencilHole(part.hole);
        overlay.AddFollowingOverlayItem(hint, part.hint);
        return AnyClickProcess(step);
    }

    protected IEnumerator Explain(ICollectionCard card, Hint hint, int step)
    {
        overlay.AddFollowingStencilHole(card.tutorialRectOutlineRectTransformProvider);
        overlay.AddFollowingOverlayItem(hint, card.tutorialRectOutlineRectTransformProvider);
        return AnyClickProcess(step);
    }

    /// <summary>Only a click on the thing itself leads on.</summary>
    protected IEnumerator PointAt(TutorialAnchors button, IClickRegistrator click, Hint? hint, int step)
    {
        overlay.AddFollowingStencilHole(button.hole);
        overlay.AddFollowingOverlayItem(hints.generalPrefabs.helperHand, button.hand);
        if (hint != null)
            overlay.AddFollowingOverlayItem(hint, button.hint);
        return WaitForClickProcess(click, step);
    }

    protected IEnumerator PointAt(ICollectionCard card, int step)
    {
        overlay.AddFollowingStencilHole(card.tutorialRectOutlineRectTransformProvider);
        overlay.AddFollowingOverlayItem(hints.generalPrefabs.helperHand, card.tutorialCenterRectTransformProvider);
        return WaitForClickProcess(card.clickRegistrator, step);
    }

    /// <summary>The last word on a card: whether to press its button is left to the player. A press on it counts at once.</summary>
    protected IEnumerator Suggest(TutorialAnchors button, Func<IAsyncOperation> select, Hint hint, int step)
    {
        overlay.DisableCurtain();
        overlay.AddFollowingOverlayItem(hint, button.hint);
        yield return AnyClickProcess(step);
        if (overlay.IsClickMeantFor(button.hole))
            yield return select().WaitFinishedProcess();
    }

    private IEnumerator AnyClickProcess(int step)
    {
        overlay.EnableFullScreenButton();
        yield return WaitForClickProcess(overlay.fullScreenClickRegistrator, step);
        overlay.DisableFullScreenButton();
    }

    private IEnumerator WaitForClickProcess(IClickRegistrator click, int step)
    {
        yield return click.WaitProcess();
        analytics.SendStepEvent(step);
        overlay.Clear();
    }
}
