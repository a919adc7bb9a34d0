using Orvex;

namespace QuarnMobile.Ui.RectTransformUtilities;

public sealed class ConstantRectTransformProvider(RectTransform rectTransform) : IRectTransformProvider
{
    private readonly RectTransform _rectTransform = rectTransform;

    public bool hasValue => true;
    public RectTransform value => _rectTransform;
}
