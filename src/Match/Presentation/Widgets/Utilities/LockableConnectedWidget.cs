using Orvex;

namespace Common.Core.Common.Ui.Utilities;

/// <summary>Also dark while its player is disconnected.</summary>
public sealed class LockableConnectedWidget : LockableWidget
{
    private SceneObject? _disconnectedGO;
    private Transform[] _exceptTransforms = [];
    private bool _isConnected = true;

    protected override bool isDimmed => base.isDimmed || !_isConnected;

    /// <param name="disconnectedGO">Shows while the player is disconnected.</param>
    /// <param name="exceptTransforms">Keep their colours, with all that stands on them.</param>
    public void SetUp(SceneObject? disconnectedGO, params Transform[] exceptTransforms)
        => (_disconnectedGO, _exceptTransforms) = (disconnectedGO, exceptTransforms);

    public void Prepare(bool isLocked, bool isConnected)
    {
        this.isLocked = isLocked;
        _isConnected = isConnected;
        RefreshViewLockedState();
    }

    public void SetConnected(bool isConnected)
    {
        _isConnected = isConnected;
        SetDirty();
    }

    protected override bool IsDimmable(Graphic graphic) => !Array.Exists(_exceptTransforms, graphic.transform.IsChildOf);

    protected override void RefreshViewLockedState()
    {
        _disconnectedGO?.SetActive(!_isConnected);
        base.RefreshViewLockedState();
    }
}
