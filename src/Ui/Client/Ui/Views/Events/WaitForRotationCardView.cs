/*
 * Gives the time until the bull's-eye rotation through a provider.
 */
namespace Client.Ui.Views.Events;

public class WaitForRotationCardView : BullsEyeEventCardView
{
    public IDynamicDataProvider<TimeSpan> nextRotationTimeProvider;
}
