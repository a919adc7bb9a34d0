/*
 * Lets a caller choose what to follow, as a transform or a provider; a later Prepare replaces the
 * target.
 */
using Orvex;
using QuarnMobile.Ui.RectTransformUtilities;

namespace QuarnMobile.Ui.Widgets.SelfPositionActualize;

public class PreparableSelfPositionActualizeWidget : BaseSelfPositionActualizeWidget
{
    public void Prepare(RectTransform target) => Prepare(target.ToRectTransformProvider());

    public void Prepare(IRectTransformProvider provider) => SetTarget(provider);
}
