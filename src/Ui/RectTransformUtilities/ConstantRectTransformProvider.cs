/*
 * Wraps one transform fixed at construction, so a value is always reported.
 */
using Orvex;

namespace QuarnMobile.Ui.RectTransformUtilities;

public sealed class ConstantRectTransformProvider(RectTransform rectTransform) : IRectTransformProvider
{
    public bool hasValue => true;
    public RectTransform value => rectTransform;
}
