using Common.Core.Pool8;
using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.CommandsStream;

namespace Client.PvpClubMatch.CommandsStream;

/// <summary>Commands by their server time. One of another state holds back all behind it.</summary>
internal sealed class CommandsQueue(MatchState.IModel gameStateModel)
{
    private readonly List<BaseCommand> _commands = [];
    private readonly InputsIndexValidator _inputsIndexValidator = new();
    private DateTime _cutoff;

    /// <summary>Of commands with the same time the later one comes out first.</summary>
    public void Enqueue(BaseCommand command)
    {
        if (command.stateId < gameStateModel.stateId)
        {
            PvpLogger.Warning($"Drop {Describe(command)} on Enqueue by invalid state\n"
                + $"current stateId {gameStateModel.stateId}\ncommand stateId {command.stateId}");
            return;
        }
        if (command is BaseUnreliableCommand && command.timestamp < _cutoff)
        {
            PvpLogger.Warning($"Drop {Describe(command)} on Enqueue by timestamp\n"
                + $"current _cutoff {_cutoff}\ncommand timestamp {command.timestamp}");
            return;
        }

        var index = _commands.Count;
        while (index > 0 && _commands[index - 1].timestamp >= command.timestamp)
            index--;
        _commands.Insert(index, command);
    }

    public BaseCommand[] Consume(DateTime cutoff, int stateId)
    {
        _cutoff = cutoff;
        var count = 0;
        while (count < _commands.Count && _commands[count].timestamp <= cutoff && (_commands[count].stateId ?? stateId) == stateId)
            count++;
        if (count == 0)
            return [];

        // all are judged by the indexes from before this call
        var accepted = _commands.GetRange(0, count).FindAll(_inputsIndexValidator.Validate);
        accepted.ForEach(_inputsIndexValidator.TrySetLastIndex);
        _commands.RemoveRange(0, count);
        return [.. accepted];
    }

    private static string Describe(BaseCommand command)
        => $"{(command is BaseReliableCommand ? "Reliable" : "Unreliable")} command {command.GetType().Name}";
}

/// <summary>Refuses the commands of a gesture that a newer one has overtaken.</summary>
internal sealed class InputsIndexValidator
{
    private readonly Dictionary<Gesture, InputIndex> _lastIndexes = [];

    private enum Gesture { BallDrag, CueRotate, CuePull, SpinPosition }

    public bool Validate(BaseCommand command)
    {
        if (GetGesture(command) is not { } gesture)
            return true;
        var (last, index) = (_lastIndexes.GetValueOrDefault(gesture), command.inputIndex);
        var isValid = command is BaseUnreliableCommand ? index.IsContinuation(last)
            : gesture == Gesture.SpinPosition ? index.IsNewerThan(last)
            : !last.IsNewerThan(index);
        if (!isValid)
        {
            PvpLogger.Warning($"Drop {command.GetType().Name}\ncurrent input: index {last.index}, initialIndex {last.initialIndex}\n"
                + $"command input: index {index.index}, initialIndex {index.initialIndex}");
        }
        return isValid;
    }

    /// <summary>For an accepted command. A sample that is newer belongs to the last index's gesture.</summary>
    public void TrySetLastIndex(BaseCommand command)
    {
        if (GetGesture(command) is { } gesture && command.inputIndex.IsNewerThan(_lastIndexes.GetValueOrDefault(gesture)))
            _lastIndexes[gesture] = command.inputIndex;
    }

    private static Gesture? GetGesture(BaseCommand command) => command switch
    {
        DragBallStartReliableCommand or DragBallUnReliableCommand or DragBallReliableCommand => Gesture.BallDrag,
        StartRotateCueReliableCommand or RotateCueUnreliableCommand or RotateCueReliableCommand => Gesture.CueRotate,
        StartCuePullReliableCommand or SetCuePullValueUnreliableCommand or SetCuePullValueReliableCommand => Gesture.CuePull,
        StartMoveSpinPositionReliableCommand or MoveSpinPositionUnreliableCommand or EndMoveSpinPositionReliableCommand
            => Gesture.SpinPosition,
        _ => null,
    };
}
