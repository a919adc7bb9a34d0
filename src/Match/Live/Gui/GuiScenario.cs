using System.Collections;
using Client.Core;
using Common.CancellationToken;
using Common.Core.Configuration;
using Common.Core.Pool8.UI;
using Common.Core.Processes.BallAimHintHighlighting;
using Common.Core.Processes.PocketsHighlighting;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pool8.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>The screen of a live match. Told to end, it first lets the last messages play.</summary>
public sealed class GuiScenario(CoreScenarioContext context)
{
    private readonly BoosterViews _boosters = new(context);

    public IEnumerator Process(ICancellationToken cancellationToken)
        => context.coreScreenMenuManager.Run<MainMenu, MainMenu.BaseContext>(
            new MainMenuContextFactory(context, _boosters).GenerateMainMenuContext(), menu => LifeCycle(menu, cancellationToken));

    private IEnumerator LifeCycle(MainMenu menu, ICancellationToken cancellationToken)
    {
        var (components, stage) = (context.components, context.stage);
        var dialogsClosed = new CancellationToken();
        var clicks = new ProcessSlot(context.parallelProcessor);
        clicks.Start(new SingleActionsExecutionScenario(menu, context).Process(dialogsClosed));
        var controls = new Controls(menu, context);
        var plates = new ParticipantsRefresher(menu, context);
        var boosters = _boosters.Bind(menu);
        var pockets = new PocketsHighlighting(components.controllingParticipant, components.calledPocket, components.controlState,
            components.controlState, stage.table.pockets.pockets, context.pocketsHighlightConfig);
        var aimHelp = CreateAimHelp();
        var messages = new MessagesApplier(menu.messagesWidget, menu.tutorialHintsView, context);
        var smallMessages = new SmallMessagesApplier(menu.messagesWidget, context);
        var playerReactions = new ReactionsApplier(menu.playerReactionShowerWidget, components.localPlayer, context.parallelProcessor);
        var opponentReactions = new ReactionsApplier(menu.opponentReactionShowerWidget, components.opponent, context.parallelProcessor);
        var sounds = new CollisionSoundsApplier(context.simulator, context.physics, context.soundsConfig, context.soundManager);
        var effects = new EffectsApplier(context, menu.pocketUiEffects);

        while (!cancellationToken.IsCancellationRequested() || messages.HasMessagesToShow())
        {
            // nothing lies over the end of a match
            if (components.winnerToShow.winnerContext != null)
                dialogsClosed.CancelRequest();
            if (cancellationToken.IsCancellationRequested())
            {
                messages.ResetFinalOptionalMessages();
                messages.ForcedStop();
            }
            controls.Tick(menu.frame.unscaledDeltaTime);
            playerReactions.Tick();
            opponentReactions.Tick();
            messages.Tick();
            smallMessages.Tick();
            plates.Tick();
            boosters.Tick();
            pockets.Tick();
            aimHelp.Tick();
            yield return null;
        }

        controls.Deinitialize();
        plates.Deinitialize();
        boosters.Deinitialize();
        pockets.Deinitialize();
        aimHelp.Deinitialize();
        smallMessages.Deinitialize();
        playerReactions.Deinitialize();
        opponentReactions.Deinitialize();
        sounds.Deinitialize();
        effects.Deinitialize();
        dialogsClosed.CancelRequest();
        while (clicks.isActive)
            yield return null;
    }

    private AimHelp CreateAimHelp()
    {
        var (match, components) = (context.matchContext, context.components);
        var times = new BallAimHintsConfig
        {
            showingTime = match.ballAimHintsConfigShowingTime,
            aimGainTime = match.aimGainTime,
            aimLoseTime = match.aimLoseTime,
            idlingTime = match.idlingTime,
            noAimingTime = match.noAimingTime,
        };
        var target = components.localPlayer.ballsTarget;
        return new AimHelp(times, match.ballAimHintsConfig, components, context.stage, new BallsProvider(target, components.balls), target,
            components.controllingParticipant, context.externalTimer);
    }
}
