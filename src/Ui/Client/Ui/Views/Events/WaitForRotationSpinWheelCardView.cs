/*
 * Spin wheel counterpart of WaitForRotationCardView, with the same time provider.
 */
namespace Client.Ui.Views.Events;

public class WaitForRotationSpinWheelCardView : SpinWheelEventCardView
{
    public IDynamicDataProvider<TimeSpan> nextRotationTimeProvider;
}
