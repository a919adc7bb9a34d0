using Quelnum;

namespace Common.Core.Components.CueAngle;

public interface IModel
{
    /// <summary>In the table's plane, one unit long.</summary>
    QVector2 direction { get; }

    /// <summary>In degrees, not wrapped into a turn.</summary>
    quelnum angle { get; }
}
