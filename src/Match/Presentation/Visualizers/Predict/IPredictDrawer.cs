/*
 * Lets NicePredictDrawer handle its line and ring drawers alike: Prepare once, then draw between
 * StartDrawing and FinishDrawing, or dim what is still shown with Fade.
 */
namespace Common.Core.Visualizers.Predict;

internal interface IPredictDrawer
{
    void Prepare(int expectedCount);
    void StartDrawing();
    void FinishDrawing();
    void Fade(float share);
}
