using Common.DataTypes.CommandInputIndex;

namespace Client.PvpClubMatch.InputIndexHolder;

/// <summary>Numbers the local player's commands of one kind of gesture.</summary>
public interface IController
{
    /// <summary>For a sample within a gesture.</summary>
    InputIndex Next();

    /// <summary>For its start, and for its end, which thereby outdates all samples that are still on their way.</summary>
    InputIndex NextInitial();
}

internal sealed class Component(InputIndex lastIndex) : IController
{
    private InputIndex _inputIndex = lastIndex;

    public InputIndex Next() => _inputIndex = _inputIndex.NextIndex();

    public InputIndex NextInitial() => _inputIndex = _inputIndex.NextInitialIndex();
}
