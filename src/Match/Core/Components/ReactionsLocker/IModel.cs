namespace Common.Core.Components.ReactionsLocker;

public interface IModel
{
    /// <summary>The local player doesn't want to see the opponent's reactions.</summary>
    bool reactionsLocked { get; }
}
