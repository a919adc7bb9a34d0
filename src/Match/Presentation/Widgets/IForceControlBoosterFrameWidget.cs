namespace Common.Core.Common.Ui;

/// <summary>The frame around a force control.</summary>
public interface IForceControlBoosterFrameWidget
{
    void Prepare(ForceControlBoosterFrameWidget.Context context);
}
