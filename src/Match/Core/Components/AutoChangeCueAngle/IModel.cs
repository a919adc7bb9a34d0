using Quelnum;

namespace Common.Core.Components.AutoChangeCueAngle;

public interface IModel
{
    bool isActive { get; }

    /// <summary>Degrees still to turn.</summary>
    quelnum angleDiff { get; }

    /// <summary>Degrees a second.</summary>
    quelnum angleSpeed { get; }
}
