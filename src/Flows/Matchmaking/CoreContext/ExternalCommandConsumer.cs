/*
 * Feeds the match with commands that arrive over the network stream. The match ticks the stream
 * with its fixed time, then asks for the commands of a state, and each protocol command is
 * translated into the match's own command type. Nothing is buffered here; what is due at a given
 * time is decided by the stream's controller.
 */
using Common.Core.Pool8.Api;
using Common.Matchmaking.Helpers;
using Wire = Common.Matchmaking.Protocols.CommandsStream;

namespace Client.Scenarios.Matchmaking.CoreContext;

public sealed class ExternalCommandConsumer(PvpClubMatch.CommandsStream.IController commandsStream) : IExternalCommandConsumer
{
    public void TickCommandStream(DateTime fixedTimeUtc) => commandsStream.Tick(fixedTimeUtc);

    /// <summary>
    /// The list pattern matches only a non-null array with at least one element, so both null and
    /// empty come out as an empty array. Conversion keeps the order of the stream. It is all or
    /// nothing: one unknown command throws and the caller receives none of that batch.
    /// </summary>
    public BaseCommand[] ConsumeCommands(DateTime fixedUtcNow, int stateId)
        => commandsStream.ConsumeCommands(fixedUtcNow, stateId) is [_, ..] due ? Array.ConvertAll(due, ConvertCommand) : [];

    /// <summary>
    /// The protocol tells reliable from unreliable messages, the match does not, so several wire
    /// types can fold into one command. Start, samples and end of a cue pull become
    /// SetCuePullValueCommand; a rotation keeps its own start, but samples and end become
    /// RotateCueCommand; ball drags and spin moves keep three separate types. Elapsed time is
    /// copied for rotations only. A new protocol command needs an arm here, or the match throws on
    /// receiving it.
    /// </summary>
    private static BaseCommand ConvertCommand(Wire.BaseCommand protocolCommand) => protocolCommand switch
    {
        Wire.HitCommand => new HitCommand(),
        Wire.CallPocketCommand call => new CallPocketCommand { pocketId = call.pocketId },
        Wire.BallAimClickCommand click => new BallAimClickCommand { ballId = click.ballId },
        Wire.StartRotateCueReliableCommand start => new StartRotateCueCommand { angle = new(start.angle) },
        Wire.RotateCueUnreliableCommand sample => new RotateCueCommand { angle = new(sample.angle), elapsedTimeSinceStartRotate = sample.elapsedTime },
        Wire.RotateCueReliableCommand end => new RotateCueCommand { angle = new(end.angle), elapsedTimeSinceStartRotate = end.elapsedTime },
        Wire.StartCuePullReliableCommand start => Pull(start.cuePull, start.forceNorm),
        Wire.SetCuePullValueUnreliableCommand sample => Pull(sample.cuePull, sample.forceNorm),
        Wire.SetCuePullValueReliableCommand end => Pull(end.cuePull, end.forceNorm),
        Wire.DragBallStartReliableCommand start => new DragBallStartCommand { ballId = start.ballId },
        Wire.DragBallUnReliableCommand sample => new DragBallCommand { ballId = sample.ballId, newPosition = sample.newPosition.ToQVector2() },
        Wire.DragBallReliableCommand end => new DragBallEndCommand { ballId = end.ballId, newPosition = end.newPosition.ToQVector2() },
        Wire.StartMoveSpinPositionReliableCommand start => new StartMoveSpinPositionCommand { position = start.position.ToQVector2() },
        Wire.MoveSpinPositionUnreliableCommand sample => new MoveSpinPositionCommand { position = sample.position.ToQVector2() },
        Wire.EndMoveSpinPositionReliableCommand end => new EndMoveSpinPositionCommand { position = end.position.ToQVector2() },
        Wire.ShowReactionUnreliableCommand reaction
            => new ShowReactionCommand { participantIndex = reaction.participantIndex, reactionKey = reaction.reactionKey },
        Wire.RechargeCueCommand => new RechargeCueCommand(),
        Wire.ConsumeCueChargeCommand => new ConsumeCueChargeCommand(),
        Wire.SetAutoChargeEnabledCommand autoCharge => new SetAutoChargeEnabledCommand { value = autoCharge.value },
        Wire.ApplySoftDeltaCommand soft => new ApplySoftDeltaCommand { delta = soft.delta },
        Wire.ApplyHardDeltaCommand hard => new ApplyHardDeltaCommand { delta = hard.delta },
        Wire.SetCoreParametersBoosterEffectActiveCommand effect => new SetCoreParametersBoosterEffectActiveCommand
        {
            effectKey = effect.effectKey,
            isActive = effect.isActive,
            participantIndex = effect.participantIndex,
        },
        Wire.SetCueParameters cue => new SetCueParameters
        {
            rawForce = new(cue.rawForce),
            force = new(cue.force),
            spin = new(cue.spin),
            bounce = new(cue.bounce),
            accuracy = new(cue.accuracy),
            accuracyPredictCoefficient = new(cue.accuracyPredictCoefficient),
            bouncePredictCoefficient = new(cue.bouncePredictCoefficient),
        },
        _ => throw new ArgumentOutOfRangeException(nameof(protocolCommand), protocolCommand, null),
    };

    /// <summary>
    /// Shared by the three stages of a pull, which differ on the wire only in their type as far as
    /// the match is concerned. Pull and force are wrapped from their unsigned wire form, not
    /// rescaled here.
    /// </summary>
    private static SetCuePullValueCommand Pull(uint cuePull, uint forceNorm) => new() { cuePull = new(cuePull), forceNorm = new(forceNorm) };
}
