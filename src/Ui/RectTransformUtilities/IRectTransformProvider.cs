using Orvex;

namespace QuarnMobile.Ui.RectTransformUtilities;

/// <summary>Something on the screen that may change or not be there yet.</summary>
public interface IRectTransformProvider
{
    bool hasValue { get; }
    RectTransform value { get; }
}
