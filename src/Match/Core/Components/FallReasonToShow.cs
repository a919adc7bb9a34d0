using Common.DataTypes;

namespace Common.Core.Components.FallReasonToShow;

public interface IModel
{
    FallReason? fallReason { get; }
}

public interface IController
{
    void Set(FallReason? fallReason);
}

public sealed class Component : IModel, IController
{
    public FallReason? fallReason { get; private set; }

    public void Set(FallReason? fallReason) => this.fallReason = fallReason;
}
