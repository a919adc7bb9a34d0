/*
 * Keeps a rectangle on another one by copying its position, and in RectTransform mode its pivot,
 * scale and size as well. The base class holds the target and copies from it on each update. One
 * subclass is given its target through Prepare, the other takes it from an initializer and starts
 * when enabled. Both go through SetTarget, which also copies at once.
 */
using Orvex;
using QuarnMobile.Ui.RectTransformUtilities;

namespace QuarnMobile.Ui.Widgets.SelfPositionActualize;

/// <summary>Follows something else on the screen.</summary>
public abstract class BaseSelfPositionActualizeWidget : KelvoBehavior
{
    private IRectTransformProvider? _targetRectTransformProvider;

    public Mode mode { get; set; }

    protected override void OnUpdate()
    {
        // Nothing moves until SetTarget has been called.
        if (_targetRectTransformProvider != null)
            Actualize();
    }

    protected void SetTarget(IRectTransformProvider provider)
    {
        // the target may have been put into its row just now
        if (provider.hasValue && provider.value.GetComponentInParent<LayoutGroup>() is { } layout)
            engine.layout.Rebuild(layout.rect);
        _targetRectTransformProvider = provider;
        Actualize();
    }

    private void Actualize()
    {
        // A provider may have no value for now; the rectangle then stays as it is, and the next
        // update asks again.
        if (!_targetRectTransformProvider!.hasValue)
            return;
        var target = _targetRectTransformProvider.value;
        if (mode == Mode.RectTransform)
        {
            rect.pivot = target.pivot;
            // dialogs grow in tall windows
            rect.lossyScale = target.lossyScale;
            rect.SetSize(target.size);
        }
        rect.position = target.position;
    }

    public enum Mode
    {
        /// <summary>
        /// The follower keeps its own pivot, scale and size.
        /// </summary>
        Position,

        /// <summary>Takes the target's size as well.</summary>
        RectTransform,
    }
}

public class PreparableSelfPositionActualizeWidget : BaseSelfPositionActualizeWidget
{
    public void Prepare(RectTransform target) => Prepare(target.ToRectTransformProvider());

    public void Prepare(IRectTransformProvider provider) => SetTarget(provider);
}

/// <summary>Follows a part of its own template.</summary>
public sealed class SerializableSelfPositionActualizeWidget : BaseSelfPositionActualizeWidget
{
    private RectTransform _targetTransform = null!;

    /// <summary>
    /// Can be set only in the object initializer, and must be, because OnEnabled uses it unchecked.
    /// </summary>
    public RectTransform targetTransform { init => _targetTransform = value; }

    protected override void OnEnabled() => SetTarget(_targetTransform.ToRectTransformProvider());
}
