namespace QuarnMobile.Ui.GuiElemetns;

public sealed class EasingFunctionConfig(EasingType easingType)
{
    public float Evaluate(float t) => EasingFunctions.Evaluate(easingType, t);
}
