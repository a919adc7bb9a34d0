namespace QuarnMobile.Ui.GuiElemetns;

public sealed class EasingFunctionConfig(EasingType easingType)
{
    private readonly EasingType _easingType = easingType;

    public float Evaluate(float t) => EasingFunctions.Evaluate(_easingType, t);
}
