using Common.DataTypes;

namespace Common.Core.Components.FallReasonToShow;

public interface IModel
{
    FallReason? fallReason { get; }

    /// <summary>False when the opponent has it; none when the foul has ended the match.</summary>
    bool? hasPlayerBallInHand { get; }
}

public interface IController
{
    void Set(FallReason? fallReason, bool? hasPlayerBallInHand = null);
}

public sealed class Component : IModel, IController
{
    public FallReason? fallReason { get; private set; }
    public bool? hasPlayerBallInHand { get; private set; }

    public void Set(FallReason? fallReason, bool? hasPlayerBallInHand = null)
        => (this.fallReason, this.hasPlayerBallInHand) = (fallReason, hasPlayerBallInHand);
}
