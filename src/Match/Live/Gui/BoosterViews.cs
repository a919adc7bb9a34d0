/*
 * Builds the context factories for both players' boosters once, and ties them to a menu's widgets
 * through Bind. The constructor makes a frame and a collection of prediction impacts for each
 * player, and one force impact for the table. Bind returns a Refresher that pairs each factory
 * with its widget. From then on the Refresher's Tick drives the updates, until Deinitialize is
 * called on it.
 */
using Common.Core.Camera;
using Common.Core.Pool8.UI;
using Common.Pool.Core.Processes.CoreParametersBoosters;

namespace Common.Core.Pool8.Scenarios;

/// <summary>What the two players' boosters show on and around the table.</summary>
internal sealed class BoosterViews
{
    private readonly CoreScenarioContext _context;

    public BoosterViews(CoreScenarioContext context)
    {
        _context = context;
        var components = context.components;
        // One calculator serves both players' impacts, so they are worked out from the same last
        // shown prediction and the same cue deck.
        var calculator = new CoreParametersBoosterBuffImpactCalculator(components.lastShownNicePredict, components.cueDeck);
        playerFrame = new(components.localPlayer.booster);
        opponentFrame = new(components.opponent.booster);
        // There is one force impact for both players, so it gets the boosters of all participants
        // together with the component that tells whose turn it is.
        forceImpact = new(components.controllingParticipant, [.. components.participants.Select(participant => participant.booster)],
            components.draggingBall, components.controlState);
        playerImpacts = CreateImpacts(components.localPlayer);
        opponentImpacts = CreateImpacts(components.opponent);

        // Captures the calculator, so it can be called only after that has been assigned. The
        // index tells a factory which participant it stands for when the turn changes.
        PredictBuffsImpactCollectionContextFactory CreateImpacts(Participant participant) => new(participant.index,
            components.controllingParticipant, participant.booster, components.cueBall, context.stage.billiardCamera, calculator, context.stage.table);
    }

    public ForceControlBoosterFrameContextFactory playerFrame { get; }
    public ForceControlBoosterFrameContextFactory opponentFrame { get; }
    public ForceBuffImpactContextFactory forceImpact { get; }
    public PredictBuffsImpactCollectionContextFactory playerImpacts { get; }
    public PredictBuffsImpactCollectionContextFactory opponentImpacts { get; }

    /// <summary>
    /// A further call gives a new Refresher over the same factories, so these outlive a single
    /// menu.
    /// </summary>
    public Refresher Bind(MainMenu menu) => new(this, menu, _context.components, _context.stage.billiardCamera);

    public sealed class Refresher(BoosterViews views, MainMenu menu, ComponentsContainer components, IBilliardCamera camera)
    {
        /// <summary>
        /// Widget, booster and factory must belong to the same side, here and in the fields below;
        /// a mix would show one player's booster in the other's place.
        /// </summary>
        private readonly ForceControlBoosterFrameRefresher _playerFrame
            = new(menu.localParticipantForceControlBoosterFrameWidget, components.localPlayer.booster, views.playerFrame);
        private readonly ForceControlBoosterFrameRefresher _opponentFrame
            = new(menu.opponentParticipantForceControlBoosterFrameWidget, components.opponent.booster, views.opponentFrame);
        private readonly ForceBuffImpactRefresher _forceImpact = new(menu.forceBuffImpactWidget,
            [.. components.participants.Select(participant => participant.booster)], components.draggingBall, components.controlState,
            components.controllingParticipant, components.cueBall, views.forceImpact, camera);
        private readonly PredictBuffsImpactCollectionRefresher _playerImpacts
            = new(menu.localParticipantBuffsImpactCollectionWidget, components.localPlayer.booster, views.playerImpacts);
        private readonly PredictBuffsImpactCollectionRefresher _opponentImpacts
            = new(menu.opponentParticipantBuffsImpactCollectionWidget, components.opponent.booster, views.opponentImpacts);

        public void Tick()
        {
            _playerFrame.Tick();
            _opponentFrame.Tick();
            _forceImpact.Tick();
            _playerImpacts.Tick();
            _opponentImpacts.Tick();
        }

        public void Deinitialize()
        {
            _playerFrame.Deinitialize();
            _opponentFrame.Deinitialize();
            _forceImpact.Deinitialize();
        }
    }
}
