/*
 * Follows a transform that is given once, in the object initializer. OnEnabled hands it to
 * SetTarget, so it has to be set before the widget is enabled.
 */
using Orvex;
using QuarnMobile.Ui.RectTransformUtilities;

namespace QuarnMobile.Ui.Widgets.SelfPositionActualize;

/// <summary>Follows a part of its own template.</summary>
public sealed class SerializableSelfPositionActualizeWidget : BaseSelfPositionActualizeWidget
{
    private RectTransform _targetTransform = null!;

    public RectTransform targetTransform { init => _targetTransform = value; }

    protected override void OnEnabled() => SetTarget(_targetTransform.ToRectTransformProvider());
}
