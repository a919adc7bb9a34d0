namespace QuarnMobile.Ui.GuiElemetns;

public static class Easings
{
    public static float Linear(float t) => t;

    public static float InQuad(float t) => t * t;

    public static float OutQuad(float t) => (2 - t) * t;

    public static float InOutQuad(float t) => t < .5f ? 2 * t * t : 4 * t - 2 * t * t - 1;
}
