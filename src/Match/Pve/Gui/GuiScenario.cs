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
    private readonly CoreScenarioContext _context = context;
    private readonly PveMatch _match = context.match;
    private readonly ComponentsContainer _components = context.components;

    public IEnumerator Process(ICancellationToken cancellationToken)
    {
        PocketViews.Follow(_context);
        return _context.coreMainScreenMenuManager.Run<MainMenu, MainMenu.Context>(GenerateMainMenuContext(), menu => LifeCycle(menu, cancellationToken));
    }

    private IEnumerator LifeCycle(MainMenu menu, ICancellationToken cancellationToken)
    {
        var config = _match.context;
        var dialogsClosed = new CancellationToken();
        var clicks = new ProcessSlot(_context.parallelProcessor);
        var controls = new TableControls(menu, _context.root, _components, _match.inputControllers, new(_context.coreConfiguration.cuesConfig,
            config.tableControlConfig, config.wheelControlAimAngleConfig, config.ballsDragConfig, config.controlSettings.maxDistanceToBallForAimByClick));
        var picks = new TablePointerClickHandler(_match);
        var screen = new ScreenRefresher(menu, _context);
        var messages = new MessagesApplier(menu, _context);
        var table = new TableAnimationsApplier(_context);
        var attempts = new AttemptsChangeAnimationApplier(menu, _context);
        var sounds = new CollisionSoundsApplier(_match.simulator, _match.physics, _context.soundsConfig, _context.soundManager);
        var drops = new BallDropApplier(_context, menu.pocketUiEffects);
        menu.controlTableWidget.onPointerClick += picks.OnPointerClick;
        clicks.Start(new SingleActionsExecutionScenario(menu, screen, _context).Process(dialogsClosed));

        while (!cancellationToken.IsCancellationRequested() || messages.HasMessagesToShow() || table.IsActive() || attempts.IsActive())
        {
            // nothing may be bought or spent once the result is on its way
            if (_context.isOver)
                dialogsClosed.CancelRequest();
            controls.Tick(menu.frame.unscaledDeltaTime);
            messages.Tick();
            table.Tick();
            attempts.Tick();
            screen.Tick();
            yield return null;
        }

        menu.controlTableWidget.onPointerClick -= picks.OnPointerClick;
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
        likesCount = _components.matchMetricsRewardsCalculator.isActive ? _context.views.GetTotalLikes() : null,
        spendableBuffViews = _context.views.GetAvailableViews(),
        matchGoalViews = _context.views.GetMatchGoalViews(),
    };
}
