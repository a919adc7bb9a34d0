/*
 * Wheel tile that counts down to the next rotation.
 */
namespace Client.Ui.Views.Promotions;

public class WaitForRotationWheelPromotionView : BaseSpinWheelPromotionView
{
    public IDynamicDataProvider<TimeSpan> nextRotationTimeProvider;
}
