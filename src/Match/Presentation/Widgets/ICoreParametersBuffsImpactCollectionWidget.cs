using System.Numerics;

namespace Common.Core.Common.Ui;

/// <summary>A row of badges.</summary>
public interface ICoreParametersBuffsImpactCollectionWidget
{
    /// <summary>In the order of the contexts.</summary>
    IReadOnlyList<ICoreParametersBuffImpactWidget> buffImpactWidgets { get; }
    void Prepare(CoreParametersBuffsImpactCollectionWidget.Context context);

    /// <param name="positionOnTable">In screen pixels.</param>
    void SetPosition(Vector2 positionOnTable);
}
