using Quelnum;

namespace Common.Core.Components.SpinPosition;

public interface IModel
{
    /// <summary>Where the cue strikes the ball's face.</summary>
    QVector2 spinPosition { get; }
}
