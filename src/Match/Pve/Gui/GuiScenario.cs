using System.Collections;
using System.Numerics;
using Client.Core;
using Common.CancellationToken;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pve.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>The screen of a level. Told to end, it first lets its messages and animations play.</summary>
internal sealed class GuiScenario(CoreScenarioContext context)
{
    private readonly PveMatch _match = context.match;
    private readonly ComponentsContainer _components = context.components;

    public IEnumerator Process(ICancellationToken cancellationToken)
    {
        PocketViews.Follow(context);
        return context.coreMainScreenMenuManager.Run<MainMenu, MainMenu.Context>(GenerateMainMenuContext(), menu => LifeCycle(menu, cancellationToken));
    }

    private IEnumerator LifeCycle(MainMenu menu, ICancellationToken cancellationToken)
    {
        var config = _match.context;
        var dialogsClosed = new CancellationToken();
        var clicks = new ProcessSlot(context.parallelProcessor);
        var controls = new TableControls(menu, context.root, _components, _match.inputControllers, new(context.coreConfiguration.cuesConfig,
            config.tableControlConfig, config.wheelControlAimAngleConfig, config.ballsDragConfig, config.controlSettings.maxDistanceToBallForAimByClick));
        var picks = new TablePointerClickHandler(_match);
        var screen = new ScreenRefresher(menu, context);
        var attempts = new AttemptsChangeAnimationApplier(menu, context);
        var messages = new MessagesApplier(menu, context, attempts);
        var table = new TableAnimationsApplier(context);
        var sounds = new CollisionSoundsApplier(_match.simulator, _match.physics, context.soundsConfig, context.soundManager);
        var drops = new BallDropApplier(context, menu.pocketUiEffects);
        menu.controlTableWidget.onPointerClick += picks.OnPointerClick;
        menu.controlTableWidget.isChoice = picks.IsObstacle;
        clicks.Start(new SingleActionsExecutionScenario(menu, screen, context).Process(dialogsClosed));

        while (!cancellationToken.IsCancellationRequested() || messages.HasMessagesToShow() || table.IsActive() || attempts.IsActive())
        {
            // nothing may be bought or spent once the result is on its way
            if (context.isOver)
                dialogsClosed.CancelRequest();
            controls.Tick(menu.frame.unscaledDeltaTime);
            attempts.Tick();
            messages.Tick();
            table.Tick();
            screen.Tick();
            yield return null;
        }

        menu.controlTableWidget.onPointerClick -= picks.OnPointerClick;
        menu.controlTableWidget.isChoice = null;
        controls.Deinitialize();
        screen.Deinitialize();
        messages.Deinitialize();
        sounds.Deinitialize();
        drops.Deinitialize();
        dialogsClosed.CancelRequest();
        while (clicks.isActive)
            yield return null;
    }

    private MainMenu.Context GenerateMainMenuContext() => new()
    {
        needShowEmptyCueChargesEffect = !_components.cueCharge.hasCharge,
        cuePreview = _match.cue.config.viewConfig.cuePreviewPrefab,
        showCueAimWheel = _components.aimWheelAvailability.isAvailable,
        leftHanded = _components.leftHanded.isLeftHanded,
        spinPosition = (Vector2)_components.spinPosition.spinPosition,
        attemptsAmount = _components.leftAttemptsCounter.leftCount,
        isDevelopersMode = _match.context.isDeveloperMode,
        likesCount = _components.matchMetricsRewardsCalculator.isActive ? context.views.GetTotalLikes() : null,
        spendableBuffViews = context.views.GetAvailableViews(),
        matchGoalViews = context.views.GetMatchGoalViews(),
    };
}
